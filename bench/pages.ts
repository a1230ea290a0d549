/*
 * Lists the pages that can be timed, each with an address and a selector whose first visible match
 * ends the timing. A selector must therefore miss what the app draws while it still loads, or the
 * page counts as ready too early. bench/start.ts filters the list by name and puts the server and
 * /www before the address.
 */
import { mailboxHub, mailboxPage } from '../e2e/voice-mailbox.ts';

export interface BenchPage {
  name: string;
  /** Below /www, for demo customer 100. */
  address: string;
  /** What the customer came for: never the header, a skeleton or a spinner. */
  content: string;
}

/** The framework alone, drawing one word. */
export const emptyPage: BenchPage = { name: 'empty page', address: '/', content: 'p' };

/**
 * While the spinner is inside the link, the :has() part keeps that link from matching.
 */
const billsStatus = 'kiv-bills-widget a:not(:has(vyn-loading-spinner))';
/**
 * A card without any data-state matches too. A narrower place keeps some other card, loaded
 * earlier, from ending the timing.
 */
const loadedCard = (place = 'main') => `${place} qox-card:not([data-state^="INITIAL"])`;

/**
 * Names are searched by piece and by case: "mail" picks four of these pages, "tv" none.
 */
export const pages: BenchPage[] = [
  { name: 'home', address: '/preworld', content: billsStatus },
  { name: 'products', address: '/products', content: 'care-tile' },

  {
    name: 'postpaid hub',
    address: '/products/mobile-hub?hub=MA100-1',
    content: loadedCard('care-postpaid-hub-usage'),
  },
  { name: 'prepaid hub', address: '/products/mobile-hub?hub=MA100-4', content: loadedCard() },
  { name: 'internet hub', address: '/products/internet-n-hub?hub=I100-1', content: loadedCard() },
  {
    name: 'telephony hub',
    address: '/products/voip-n-hub?bundleId=MusterstadtMusterweg 1&productType=VoIP-N',
    content: loadedCard('care-telephony-call-forwarding'),
  },
  { name: 'TV hub', address: '/products/tv-n-hub?hub=T100-1', content: loadedCard('care-tv-abo-info') },
  { name: 'voice mailbox hub', address: mailboxHub(), content: loadedCard() },
  { name: 'mail hub', address: '/products/mail', content: loadedCard('care-mail-addresses') },

  // The subpages that bring the most script.
  { name: 'line-up editor', address: '/dashboard/tv/lineups/T100-1/LU100-1-1', content: '.cdk-drag' },
  {
    name: 'voice mailbox settings',
    address: mailboxPage('settings'),
    content: loadedCard('care-voxilo-menu'),
  },
  { name: 'mail settings', address: '/dashboard/mail/settings/MSG100', content: loadedCard('care-mail-addresses') },
  { name: 'WLAN', address: '/dashboard/internet/wlan-router/9100000001', content: 'care-wlan-accordion-item' },
  { name: 'mobile forwarding', address: '/dashboard/mobile/voxilo/MB100-1', content: loadedCard() },
  { name: 'mobile devices', address: '/dashboard/mobile/devices/MB100-1', content: loadedCard() },
];
