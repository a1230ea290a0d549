/*
 * Opens the WLAN page with different routers and checks where its links and buttons lead. Opened
 * addresses and tracked events are compared, so no real page is needed.
 */
import { SessionChannel } from '@front-end-library';
import { answer } from '@front-end-library/testing';
import { createBundle } from '../../testing';
import { homeRouter, openWlanPage } from '../testing';

describe('care-router-accordion-item', () => {
  // The feature decides between the login page, which gets the router's address as a parameter,
  // and the router's own address.
  it.each([
    [['SSO_LOGIN_CAPABLE'], 'https://login.tarvelo.example/login?SNA=routelia&RURL=http://routelia.home.arpa/ssologin'],
    [[], 'http://routelia.home.arpa'],
  ])('leads a router with %j to %s', (features, address) => {
    const page = openWlanPage({ router: { ...homeRouter, features } });
    page.press('To the router');

    expect(page.opened).toEqual([address]);
    expect(page.events().at(-1)).toBe('button tile-router-settings:accordion-router wlan-router to-router-settings');
  });

  // A device type without a page of its own, here ROUTELIA_9, leads to the general help and has no
  // backup link.
  it.each([
    ['ROUTELIA_3', true, SessionChannel.SELFCARE, [/device\/internet-router\/routelia3.html$/, /RouterBackup/]],
    ['DUNMIRA_BUSINESS_2', false, SessionChannel.VEKO, [/device\/dunmira-business-einrichten.html#tab=1$/, /Backup/]],
    ['ROUTELIA_9', false, SessionChannel.SELFCARE, [/device\/internet-router.html$/]],
  ])('links help and backup for %s, at home %s, channel %s', (deviceType, atHome, channel, addresses) => {
    const page = openWlanPage({ router: { ...homeRouter, deviceType }, atHome, channel });
    page
      .find('care-related-topics')
      ?.querySelectorAll('a')
      .forEach((link) => link.click());

    expect(page.opened).toEqual(addresses.map((address) => expect.stringMatching(address)));
  });

  it('asks for the order of a new router with what the bundle has, and takes no address for a failure', () => {
    const bundle = createBundle();
    // The empty id must be missing from the parameters below.
    bundle.items[0].selectedAccessId = '';
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    const page = openWlanPage({ bundle });
    page.press('Buy new router');
    // An answer without a link counts as a failure, so the later check finds a single opened
    // address, that of the second try.
    const { params } = answer('/BI1/new-router-link', {});
    expect(params.keys()).toEqual(['vcn', 'returnUrl', 'accessTechnology', 'uniqueAddressId']);

    page.press('Close error message');
    page.press('Buy new router');
    answer('/new-router-link', { newRouterLink: 'https://order.example' });

    expect(open.mock.calls).toEqual([['https://order.example', '_self']]);
  });
});
