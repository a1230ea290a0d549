/*
 * Checks what three tiles of the TV hub show: the channel texts, the options and the box status.
 * setUp fixes the screen style, the support address and the heartbeat, and logs in a customer or
 * an agent. It has to run before openCard, because the test module can't be configured once a
 * component has been created.
 */
import { TestBed } from '@angular/core/testing';
import { PresentationStyle, ResponsiveService, TechSupportUrlFactoryService } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionChannel } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { Observable, of, throwError } from 'rxjs';
import texts from '../texts/en.json';
import { TvStatusService } from '../tv-status.service';
import { TvAboInfoComponent } from './tv-abo-info.component';
import { TvOptionsComponent } from './tv-options.component';
import { TvStatusComponent } from './tv-status.component';

const { PHONE, TABLET } = PresentationStyle;

/**
 * The heartbeat is typed loosely so that cases can pass a list, null or an error. The stubs stand
 * last because a later provider replaces an earlier one for the same token.
 */
function setUp(style: PresentationStyle, { isAgent = false, heartbeat = of(null) as Observable<unknown> } = {}): void {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
      { provide: TechSupportUrlFactoryService, useValue: { getTechnicalSupportUrlWithService: () => '/support' } },
      { provide: TvStatusService, useValue: { getNewHeartBeat: () => heartbeat } },
    ],
  });
  // The session channel alone makes the difference between an agent and a customer here.
  logIn({ vcn: '100' }, { sessionChannel: isAgent ? SessionChannel.VEKO : SessionChannel.SELFCARE });
}

describe('care-tv-abo-info', () => {
  // The text is split at the comma: "300+ channels" is the total and the rest goes below, unless
  // Netflix is included and takes that line. With nothing before the comma, the text stays whole
  // and the line below is empty.
  it.each([
    ['300+ channels, 110+ in HD', false, '300+ channels', '110+ in HD'],
    ['300+ channels, 110+ in HD', true, '300+ channels', 'Netflix standard subscription'],
    [', 110 in HD', false, ', 110 in HD', ''],
  ])('splits "%s" on a phone (Netflix: %s)', (channelsText, isNetflixIncluded, total, below) => {
    setUp(PHONE);
    const tile = openCard(TvAboInfoComponent, { channelsText, isNetflixIncluded });

    expect([tile.text('.total'), tile.text('.total + p')]).toEqual([total, below]);
  });

  it('spells signs out for screen readers', () => {
    setUp(TABLET);
    // Both plus signs become words, but only the first "h" does: "500h or 20h each" is read as
    // "500 Hours or 20h each".
    const inputs = { channelsText: '300+, 110+ in HD', replayText: '7 days', recordingText: '500h or 20h each' };

    expect(openCard(TvAboInfoComponent, inputs).text('.sr-only')).toBe(
      '300 plus, 110 plus in HD. 7 days. 500 Hours or 20h each.',
    );
  });
});

describe('care-tv-options', () => {
  // A tablet has five places and a phone three. One option too many gives the last place to the
  // total: six on a tablet show four and the count, four on a phone show two, dots and the count.
  it.each([
    [TABLET, 'ABCDE', 'A B C D E'],
    [TABLET, 'ABCDEF', 'A B C D You have a total of 6 options.'],
    [PHONE, 'ABC', 'A B C'],
    [PHONE, 'ABCD', 'A B ... You have a total of 4 options.'],
  ])('shows on a %s of %s: %s', (style, options, text) => {
    setUp(style);

    // Spreading the string makes each letter an option.
    expect(openCard(TvOptionsComponent, { options: [...options] }).text()).toBe(text);
  });

  // The link is passed in both cases, so its absence on the tablet comes from the screen style.
  it.each([
    [TABLET, false],
    [PHONE, true],
  ])('has for an agent on a %s a link: %s', (style, hasLink) => {
    setUp(style, { isAgent: true });

    expect(!!openCard(TvOptionsComponent, { options: ['A'], adjustOptionsLink: '/options' }).find('a')).toBe(hasLink);
  });
});

describe('care-tv-status', () => {
  const [on, off] = [{ active: true }, { active: false }];

  // An empty list counts as fine while null means no signal, so the two can't stand in for each
  // other. One silent box out of two already gives the warning, worded for several boxes. An error
  // has a text and icon of its own.
  it.each([
    [of([]), /^TV status Tarvelo TV ok$/, 'icon-check-mark-2-circle'],
    [of([on, on]), /^TV status Tarvelo TV ok$/, 'icon-check-mark-2-circle'],
    [of([off]), /No signal Your TV Box .* Support page$/, 'icon-question-mark-circle'],
    [of(null), /No signal Your TV Box .* Support page$/, 'icon-question-mark-circle'],
    [of([on, off]), /No signal You have several .* Support page$/, 'icon-question-mark-circle'],
    [throwError(() => ({ status: 500 })), /unavailable at the moment\.$/, 'icon-exclamation-mark-circle'],
  ])('words the heartbeat of case %#', (heartbeat, text, icon) => {
    setUp(TABLET, { heartbeat });
    const tile = openCard(TvStatusComponent, { bavn: '91' });

    expect(tile.text('qox-card')).toMatch(text);
    expect(tile.icons()[0]).toBe(icon);
  });
});
