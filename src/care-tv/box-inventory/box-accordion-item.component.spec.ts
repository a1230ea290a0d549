/*
 * Drives the box accordion together with its cards over a mocked back end: the count and help
 * links, a failed list and its reload, and the contest between the last known and a fresh box
 * status. A test answers the list first, because the cards, and with them the status requests,
 * exist only once the boxes are known.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { refreshed } from '@care-core';
import { failure, openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { setUpTv } from '../testing';
import { BoxAccordionItemComponent } from './box-accordion-item.component';

const list = '/qox/rir/tv/boxes/v1/91';
const status = '/qox/rir/tv/boxes/heartbeat/v1/91/s0';

describe('care-box-accordion-item', () => {
  let http: HttpTestingController;

  // Answers the list with one box for each model and numbers their ids from s0, which is the box
  // that the status address above belongs to. UHD is the only capability they get.
  function open(...models: string[]) {
    http = setUpTv();
    const section = openCard(BoxAccordionItemComponent, { bavn: '91' });
    http
      .expectOne(list)
      .flush(models.map((model, index) => ({ stbId: `s${index}`, model, hardwareCapabilities: { uhd: true } })));
    section.find('*');
    return section;
  }

  // Gives the real clock back even when a test fails halfway, so that fake timers don't leak into
  // the next one.
  afterEach(() => vi.useRealTimers());

  // Two VX3100 share one model and get its page and tab 2. VX3300 with VX4000 is a mix and an
  // empty list has no model, so both get the general page and tab 0.
  it.each([
    [['VX3300'], 'You have one TV-Box', 'tarvelo-tv/tarvelo-tv-uhd-20.html', 1],
    [['VX3100', 'VX3100'], 'You have 2 TV Boxes', 'tarvelo-tv/tarvelo-tv-box-20.html', 2],
    [['VX3300', 'VX4000'], 'You have 2 TV Boxes', 'tarvelo-tv.html', 0],
    [[], 'You have 0 TV Boxes', 'tarvelo-tv.html', 0],
  ])('counts %j and picks their help pages', (models, count, page, tab) => {
    const section = open(...models);
    const href = (selector: string) => section.find(`${selector} a`)?.getAttribute('href');

    expect(section.text('.subtitle')).toContain(count);
    expect(href('care-link')).toBe(`/en/residential/help/device/${page}`);
    expect(href('care-link + care-link')).toMatch(`fernbedienung.html#tab=${tab}`);
  });

  it('offers another box only when the boxes are known or have failed, and then loads them again', () => {
    http = setUpTv();
    const section = openCard(BoxAccordionItemComponent, { bavn: '91' });
    expect(section.text()).not.toContain('Order TV-Box');
    http.expectOne(list).flush(...failure());
    expect([section.text('.subtitle'), section.text('care-additional-box')]).toEqual([
      '',
      expect.stringContaining('Order'),
    ]);

    // Closing the error has to send a new list request; without one the next expectOne would fail.
    section.press('Close error message');
    http.expectOne(list).flush([]);

    expect(section.text('.subtitle')).toContain('You have 0');
  });

  it('takes a fresh status over a last known one that comes later', () => {
    vi.useFakeTimers();
    const section = open('VX9');
    // Left unanswered, so that the fresh status arrives while this read is still running.
    const lastKnown = http.expectOne(status);
    section.press('Further information');
    section.press('Update status');
    http.expectOne({ method: 'PUT', url: status }).flush({ timestamp: 5 });
    // The PUT answers with timestamp 5, and the read that carries it as ts=5 follows after a
    // delay, which the fake clock skips.
    vi.advanceTimersByTime(900);
    http.expectOne(`${status}?ts=5`).flush({ active: true, elapsedTimeSinceRequestInMs: 0 });
    expect(lastKnown.cancelled).toBe(true);

    expect(section.text('dl')).toBe('Box status Reachable TV device Unknown');
    expect(section.icons('dl .icon')).toEqual(['icon-check-mark']);
    expect(section.text()).not.toContain('Update status');
    expect(section.events()).toContain('link tile-tv-box-VX9 box-inventory state-refresh,tv-box:1');
  });

  it('has no signal when the heartbeat fails, until the customer is back', () => {
    const section = open('VX4000');
    expect(section.text('dl')).not.toContain('signal');
    http.expectOne(status).flush(...failure());
    expect(section.text('dl')).toBe('Box status No signal');

    // Stands for the customer's return, on which the card reads the status again.
    TestBed.inject(Store).dispatch(refreshed());
    http.expectOne(status).flush({ active: false, tvModel: 'Panel' });
    expect(section.text('dl')).toBe('Box status Not reachable TV device Panel');

    section.press('Further information');
    const off = 'icon-close';
    // The first icon is the status, the other four are the features in the card's order; only UHD
    // was set in the list.
    expect(section.icons('dl .icon, .check-list .icon')).toEqual([off, 'icon-check-mark', off, off, off]);
    section.press('Update status');
    // This is the request for a fresh status. Its failure replaces the known "Not reachable" with
    // "No signal".
    http.expectOne(status).flush(...failure());

    expect(section.text('dl')).toBe('Box status No signal');
  });
});
