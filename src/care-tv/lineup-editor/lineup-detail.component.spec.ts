/*
 * Plays visits to the page that edits a line-up, with a fake clock and requests that are answered
 * by hand. open() sets up the page and answers its first two requests; the tests then type, press
 * and let time pass. answerLineUps returns the body of the request it answers, so comparing its
 * result checks what the page has sent. Because each answer is given explicitly, a test can place
 * an edit between a request and its answer.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Router } from '@angular/router';
import { CareTrackingService, refreshed } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { of } from 'rxjs';
import { answerLineUps, channels, family, lineUpRequests, setUpTv, sport } from '../testing';
import { LineupDetailComponent } from './lineup-detail.component';

const bar = 'care-lineup-save-bar';
const remove = 'Remove channel from channel list';
/**
 * The button's full label as the pool item builds it. The quality is in capitals because the
 * channel details convert it.
 */
const add = (name: string) => `${name}, Language de, fr, Quality HD, Add channel`;

describe('care-lineup-detail', () => {
  const navigateByUrl = vi.fn(() => Promise.resolve(true));

  // The fixed time appears in the text about the last save. Built from local parts, it reads
  // 14:05:09 in any time zone.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 0, 1, 14, 5, 9) }));
  afterEach(() => vi.useRealTimers());

  // A number in place of the list stands for a failed request with that status, as in open(…,
  // 500).
  function open(parameters: object, list: object | number = [family, sport]) {
    const paramMap = of(convertToParamMap({ tvDetailsId: 'T1', ...parameters }));
    // The mock is shared by all tests, so calls from an earlier one would otherwise be counted.
    navigateByUrl.mockClear();
    setUpTv(
      { provide: Router, useValue: { navigateByUrl, events: of(), url: '', currentNavigation: () => null } },
      { provide: ActivatedRoute, useValue: { paramMap } },
      { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
    );
    const page = openCard(LineupDetailComponent);
    // Checked before any answer is given, as the loading text is gone afterwards.
    expect(page.text('care-subpage')).toBe('The channel list is just being loaded.');
    answerLineUps('GET', channels, '/default');
    answerLineUps('GET', list);

    /** The panel draws its rows a few frames late. */
    async function search(text: string): Promise<string[]> {
      page.type('#channel-search', text);
      // Exactly the debounce of the search field; with less, the filter would still have its old
      // value.
      await vi.advanceTimersByTimeAsync(300);
      page.find('*');
      await vi.advanceTimersByTimeAsync(100);
      return [...(page.find('#channel-pool')?.querySelectorAll('.row__title') ?? [])].map((name) => name.textContent);
    }
    return { ...page, search };
  }

  it.each([
    ['TELE', ['Télé Lac']],
    ['à', ['Alpina', 'Télé Lac', 'Città']],
    [' ', ['Télé Lac', 'Kino Süd']],
    ['\u0301', ['Alpina', 'Télé Lac', 'Città', 'Kino Süd']],
    ['zdx', []],
  ])('finds for "%s": %j', async (text, names) => {
    // A new line-up has no channels yet, so the whole pool can be found.
    const page = open({ lineupId: 'new' });
    expect(await page.search(text)).toEqual(names);
    const hint = names.length === 1 ? '1 channel available:' : `Choose from ${names.length} channels:`;
    expect(page.text('care-channel-pool-filter [aria-live]')).toBe(hint);
  });

  it('puts a burst of channels on top with one save, and a removed one back into its place in the pool', async () => {
    const page = open({ lineupId: '8' });
    await page.search('');
    page.press(add('Kino Süd'));
    // One millisecond before the first channel would be handed over. The second starts the 150 ms
    // again, so both go out in one request.
    await vi.advanceTimersByTimeAsync(149);
    page.press(add('Alpina'));
    await vi.advanceTimersByTimeAsync(150);
    // The batch keeps the order of the presses and goes before the existing channel: d, a, then b.
    expect(answerLineUps('PUT', {})).toEqual({ ...sport, channelIds: ['d', 'a', 'b'] });

    page.press('[data-index="1"] button:last-of-type');

    expect(answerLineUps('PUT', {})).toEqual({ ...sport, channelIds: ['d', 'b'] });
    // Alpina is offered again, ahead of Città. “Kino Süd” has an i as well but is still in the
    // line-up.
    expect(await page.search('i')).toEqual(['Alpina', 'Città']);
  });

  it('saves a channel that is added just before the customer leaves', async () => {
    const page = open({ lineupId: '8' });
    await page.search('');
    page.press(add('Alpina'));

    // No time passes after the press, so the debounce can't have fired. The channel is sent
    // because destroying the filter hands over its batch.
    page.leave();

    expect(answerLineUps('PUT', {})).toEqual({ ...sport, channelIds: ['a', 'b'] });
  });

  it('edits on from what another device has changed, and gives back nothing that was removed meanwhile', () => {
    const withChannels = (...channelIds: string[]) => ({ ...family, channelIds });
    const page = open({ lineupId: '7' }, [withChannels('a', 'b', 'c', 'd')]);
    page.press(remove);
    answerLineUps('PUT', {});
    // The second removal happens while the list requested after the first save is still
    // unanswered.
    page.press(remove);
    // This answer still contains b, whose removal is under way. The page has to keep it out, which
    // the count of 2 for c and d confirms.
    answerLineUps('GET', [withChannels('b', 'c', 'd')]);
    answerLineUps('PUT', {});
    expect(page.text('strong')).toBe('2 channels');
    answerLineUps('GET', [withChannels('c', 'd')]);

    TestBed.inject(Store).dispatch(refreshed());
    // Meanwhile c has been removed elsewhere, and b is back behind d. Removing the first row now
    // takes d away, and only b may be sent: neither a nor c returns.
    answerLineUps('GET', [withChannels('d', 'b')]);
    page.press(remove);

    expect(answerLineUps('PUT', {})).toEqual(withChannels('b'));
  });

  it('does not save a line-up without channels, and leaves it so when another one is news', () => {
    const page = open({ lineupId: '8' });
    page.press(remove);
    TestBed.inject(Store).dispatch(refreshed());
    // The other line-up has a new name, while this one comes back unchanged with its channel. The
    // local, empty state must survive that.
    answerLineUps('GET', [{ ...family, name: 'We' }, { ...sport }]);

    expect(page.text('.status-box')).toMatch(/still empty\. It is only saved once it contains/);
    expect(lineUpRequests('PUT')).toEqual([]);
    expect(page.find<HTMLButtonElement>(`${bar} button`)?.disabled).toBe(true);
  });

  it('shows the success of the Save button for five seconds, then its time', () => {
    const page = open({ lineupId: '7' });
    page.press('Save');
    expect(page.text(bar)).toBe('Please wait...');
    answerLineUps('PUT', {});
    // One millisecond short of the five seconds, so the next step pins down the exact limit.
    vi.advanceTimersByTime(4999);
    expect(page.text(bar)).toBe('Saving successful');

    vi.advanceTimersByTime(1);

    // The clock has moved on to 14:05:14 by now, but the text names the moment of the save.
    expect(page.text(bar)).toBe('saved at 14:05:09 a.m./p.m. Save');
  });

  it('keeps saying that an edit failed: past an earlier success, and on the next visit', () => {
    const page = open({ lineupId: '7' });
    page.press('Save');
    answerLineUps('PUT', {});
    page.press(remove);
    answerLineUps('PUT', 500);
    // Longer than a success is shown, so the end of that display can't wipe out the failure.
    vi.advanceTimersByTime(6000);
    expect(page.text(bar)).toBe('Saving failed');

    page.leave();
    // No list is answered between the two visits. The message and the edited ids therefore come
    // from state that outlives the component.
    const again = openCard(LineupDetailComponent);
    expect(again.text(bar)).toBe('Saving failed');
    again.press(`${bar} button`);
    again.press('Save');

    expect(answerLineUps('PUT', {})).toEqual({ ...family, channelIds: ['x', 'a'] });
  });

  it('creates a new line-up once, however fast the edits follow', async () => {
    const page = open({ lineupId: 'new', lineUpName: '100%' }, []);
    await page.search('');
    page.press(add('Alpina'));
    await vi.advanceTimersByTimeAsync(150);
    // The request that creates the line-up is still open, so there is no id yet to save this
    // channel under.
    page.press(add('Città'));
    page.leave();

    expect(answerLineUps('POST', {})).toEqual({ name: '100%', channelIds: ['a'] });
    answerLineUps('GET', [{ id: '9', name: '100%', channelIds: ['a'] }]);
    // The second channel waits until the list has supplied the id 9 and then goes out as a change.
    // A second POST would have created the line-up twice.
    expect(answerLineUps('PUT', {})).toEqual({ id: '9', name: '100%', channelIds: ['c', 'a'] });
  });

  it('leads to the overview when the list lacks the line-up that was created', async () => {
    const page = open({ lineupId: 'new' }, []);
    await page.search('');
    page.press(add('Alpina'));
    await vi.advanceTimersByTimeAsync(150);

    answerLineUps('POST', {});
    answerLineUps('GET', []);
    // One list without the new line-up isn't taken as final: the page keeps waiting and asks
    // again. Only the second such answer leads away.
    expect(page.text(bar)).toBe('Please wait...');
    answerLineUps('GET', []);

    expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('dashboard/tv/lineups/T1', { replaceUrl: true });
  });

  it('offers nothing to edit when the list has failed', () => {
    expect(open({ lineupId: '7' }, 500).text('care-subpage')).toMatch(/^Edit channel list .* unavailable/);
    // A failed list doesn't prove that the line-up is missing, so the customer stays on the page.
    expect(navigateByUrl).not.toHaveBeenCalled();
  });

  it('leads from a line-up that does not exist to the overview, in its place', () => {
    open({ lineupId: '7' }, [sport]).find('*');

    // With replaceUrl the address of the missing line-up leaves the history, so going back doesn't
    // lead to it again.
    expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('dashboard/tv/lineups/T1', { replaceUrl: true });
  });
});
