import { toSignal } from '@angular/core/rxjs-interop';
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { loggedOut, ordered, refreshed } from '@care-core';
import { now } from '@care-core/testing';
import { failure } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { answerLineUps, channels, family, lineUpRequests, setUpTv, sport } from '../../testing';
import { LineupStoreService } from './lineup-store.service';
import { Lineup } from './lineup.service';
import { lineupsSlice } from './lineup.store';

describe('LineupStoreService', () => {
  let http: HttpTestingController;
  let store: LineupStoreService;

  beforeEach(() => {
    http = setUpTv();
    store = TestBed.inject(LineupStoreService);
  });

  function load(...lineups: Lineup[]): () => Lineup[] | undefined {
    const list = toSignal(store.getLineUpList('91'), { manualCleanup: true });
    answerLineUps('GET', lineups);
    return list;
  }

  function watch(outcome: Observable<unknown>) {
    const seen: unknown[] = [];
    outcome.subscribe({ next: (value) => seen.push(value), error: () => seen.push('failed') });
    return seen;
  }

  const withChannels = (...channelIds: string[]) => ({ ...family, channelIds });

  it('loads a list once, and orders numbered line-ups before the others', () => {
    load(...['a7', 12, 3].map((id) => ({ ...family, id })));

    expect(now(store.getLineUpList('91'))?.map(({ id }) => id)).toEqual([3, 12, 'a7']);
    http.verify();
  });

  it('renews a list behind, keeps it when that fails, and a deleted line-up in its place until its news is closed', () => {
    const [first, last] = [
      { ...family, id: 'a' },
      { ...sport, id: 'b' },
    ];
    const list = load(first, last);
    const renew = (answer: object | number, occasion: typeof refreshed | typeof ordered = refreshed) => {
      TestBed.inject(Store).dispatch(occasion());
      answerLineUps('GET', answer);
      return list()?.map(({ name }) => name);
    };
    expect(renew(500)).toEqual([first.name, last.name]);
    expect(renew([{ ...first, name: 'We' }, last])).toEqual(['We', last.name]);

    store.deleteLineUp('91', first, 'T1');
    answerLineUps('DELETE', {}, `/${first.id}`);
    expect(renew([last], ordered)).toEqual([first.name, last.name]);
    store.confirmLineUpDeletion(first);
    expect(renew([first])).toEqual([first.name]);
  });

  it('picks channels in the order of their ids, each with its logo', () => {
    const picked = store.getDefaultChannels('91', ['b', 'x', 'a']);
    answerLineUps('GET', channels, '/default');

    expect(now(picked)?.map(({ name, channelLogoUrl }) => [name, channelLogoUrl])).toEqual([
      ['Télé Lac', '/content/images/tv/channel/g1_image_5_W90.png'],
      ['Alpina', '/content/images/tv/channel/g0_image_5_W90.png'],
    ]);
  });

  it.each([500, {}])('takes the answer %j for a failure, and loads again only when it is asked', (failure) => {
    const first = watch(store.followLineUpList('91'));
    answerLineUps('GET', failure);
    http.verify();

    expect([first, load(family)()]).toEqual([['failed'], [family]]);
  });

  it.each([
    ['in turn', [0, 1], 0],
    ['the newest first', [1, 0], 1],
  ])('ends with the newest of two saves that are answered %s', (_, order, repeats) => {
    const list = load(family);
    store.updateLineUp('91', withChannels('a'));
    const outcome = watch(store.updateLineUp('91', withChannels('b')));
    const saves = lineUpRequests('PUT');
    saves[order[0]].flush({});
    expect([outcome, now(store.isLineUpProcessing('7'))]).toEqual([[], true]);

    saves[order[1]].flush({});
    const again = lineUpRequests('PUT');
    again.forEach((save) => save.flush({}));

    expect(again.map(({ request }) => request.body)).toEqual(Array(repeats).fill(withChannels('b')));
    expect([outcome, list()]).toEqual([[withChannels('b')], [withChannels('b')]]);
  });

  it('saves two line-ups side by side, and keeps the channels whose save failed, but not the name', () => {
    const list = load(family, sport);
    const outcomes = [{ ...withChannels('a'), name: 'Refused' }, sport].map((lineUp) =>
      watch(store.updateLineUp('91', lineUp)),
    );
    const [first, second] = lineUpRequests('PUT');
    second.flush({});
    first.flush(...failure());

    expect(outcomes).toEqual([['failed'], [sport]]);
    expect([list(), now(store.getLineUpError('7'))?.status]).toEqual([[withChannels('a'), sport], 500]);
  });

  it('keeps a change that was under way when the list was answered, and asks again for one that it has overtaken', () => {
    const list = load(family);
    const reload = () => TestBed.inject(Store).dispatch(lineupsSlice.actions.load({ accountNumber: '91' }));
    const save = (channelId: string) => store.updateLineUp('91', withChannels(channelId));
    reload();
    save('a');
    answerLineUps('GET', [family, sport]);
    answerLineUps('PUT', {});
    expect(list()).toEqual([withChannels('a'), sport]);

    reload();
    save('b');
    answerLineUps('PUT', {});
    expect(lineUpRequests('GET').map(({ cancelled }) => cancelled)).toEqual([true, false]);
  });

  it('keeps what was saved and deleted over lists that lack it, until one has it', () => {
    const list = load(family, sport);
    const renamed = { ...family, name: 'We' };
    const reload = (...lineups: Lineup[]) => {
      TestBed.inject(Store).dispatch(lineupsSlice.actions.load({ accountNumber: '91' }));
      answerLineUps('GET', lineups);
      return list();
    };
    store.updateLineUp('91', renamed);
    answerLineUps('PUT', {});
    store.deleteLineUp('91', sport, 'T1');
    answerLineUps('DELETE', {}, `/${sport.id}`);
    store.confirmLineUpDeletion(sport);

    expect(reload(family, sport)).toEqual([renamed]);
    reload(renamed);
    expect(reload(withChannels('c'))).toEqual([withChannels('c')]);
  });

  it('ends a creation with the line-up that the list has more than before', () => {
    load(family);
    const created = watch(store.createLineUp('91', { name: 'Sport', channelIds: ['b'] }, 'T1'));
    answerLineUps('POST', {});
    answerLineUps('GET', [family, { ...sport, id: '6', name: 'From elsewhere' }, sport]);

    expect(created).toEqual([sport]);
  });

  it('keeps unsaved channels, but no unsaved name, over the next lists', () => {
    const list = load(family, sport);
    for (const lineUp of [withChannels('a'), { ...sport, name: 'Races' }]) {
      store.updateLineUp('91', lineUp);
      answerLineUps('PUT', 500);
    }
    for (const answer of [500, [{ ...family, name: 'We' }, sport]]) {
      TestBed.inject(Store).dispatch(lineupsSlice.actions.load({ accountNumber: '91' }));
      answerLineUps('GET', answer);
    }

    expect(list()).toEqual([{ ...withChannels('a'), name: 'We' }, sport]);
    expect(['7', '8'].map((id) => now(store.getLineUpError(id))?.status)).toEqual([500, undefined]);
  });

  it('sends no line-up without channels, and lists none that could not be created', () => {
    const list = load(family);
    const outcomes = [withChannels(), { name: 'Empty', channelIds: [] }, { name: 'New', channelIds: ['a'] }].map(
      (lineUp) => watch(store.createOrUpdateLineUp('91', lineUp, 'T1')),
    );
    answerLineUps('POST', 409);

    expect([outcomes.flat(), list()]).toEqual([['failed', 'failed', 'failed'], [family]]);
    expect(now(store.getLineUpError())?.status).toBe(409);
    http.verify();
  });

  it('notes a deletion among the activities', () => {
    store.deleteLineUp('91', family, 'T1');
    answerLineUps('DELETE', {}, '/7');

    const { commonAttributes, specificAttributes } = http.expectOne({ method: 'POST' }).request.body;
    expect(commonAttributes.interactionContext).toEqual({ type: 'Lineup', subtype: 'TV Lineup Deleted' });
    expect(JSON.parse(specificAttributes.activityDetail.content).map(({ value }: { value: object }) => value)).toEqual([
      { label: 'tv.lineup.connectionaddress', value: 'Bergdorf, Dorfstrasse 3' },
      { label: 'tv.lineup.type', value: 'tv.lineup.typetv' },
      { label: 'tv.lineup.name', value: 'Family' },
      { label: 'tv.lineup.changetype', value: 'tv.lineup.changetype.deleted' },
      { label: 'tv.lineup.activity.button', value: '/vavavezir/dashboard/tv/lineups/T1', type: 'button' },
    ]);
  });

  it('ends a save with the log-out, and saves for the next customer', () => {
    const list = load(family);
    const outcome = watch(store.updateLineUp('91', family));
    TestBed.inject(Store).dispatch(loggedOut());
    expect([outcome, list(), lineUpRequests('PUT')[0].cancelled]).toEqual([['failed'], [], true]);
    http.verify();

    const next = watch(store.updateLineUp('91', family));
    answerLineUps('PUT', {});
    expect(next).toEqual([family]);
  });
});
