import { TestBed } from '@angular/core/testing';
import { customerLoaded, CustomerProfileModel } from '@care-core';
import { now } from '@care-core/testing';
import { SessionContext } from '@front-end-library';
import { Store } from '@ngrx/store';
import { basicVoxilo, proVoxilo, setUpVoiceMailbox } from '../testing';
import { VoxiloStoreService } from './voxilo-store.service';

describe('VoxiloStoreService', () => {
  let backEnd: ReturnType<typeof setUpVoiceMailbox>;
  let store: VoxiloStoreService;

  beforeEach(() => {
    backEnd = setUpVoiceMailbox();
    store = TestBed.inject(VoxiloStoreService);
  });

  const list = () => now(store.checkAndLoadVoxiloes());
  const refresh = () =>
    TestBed.inject(Store).dispatch(customerLoaded({ customerScenario: {} as CustomerProfileModel }));

  it('loads once for all who ask, and finds a mailbox by its hash in any case', () => {
    refresh();
    expect(backEnd.listRequests).toHaveLength(0);
    expect([list(), list()]).toEqual([undefined, undefined]);
    backEnd.answerList([proVoxilo, basicVoxilo]);

    expect(now(store.getVoxiloByHash('B2'))).toEqual(basicVoxilo);
    expect(now(store.getVoxiloByHash('c3'))).toBeNull();
    expect(backEnd.listRequests).toHaveLength(1);
  });

  it('keeps a failure until the customer tries again', () => {
    list();
    backEnd.answerList(null);
    expect([list(), backEnd.listRequests.length]).toEqual([undefined, 1]);
    expect(now(store.getVoxiloLoadingError())).toBeTruthy();

    refresh();
    expect(now(store.getVoxiloLoadingError())).toBeNull();
    backEnd.answerList([]);
    expect(list()).toEqual([]);
  });

  it('takes the answer of the newest load, and loads for another user', () => {
    list();
    store.loadVoxilo();
    backEnd.answerList([basicVoxilo]);
    backEnd.answerList([proVoxilo, basicVoxilo], 0);
    expect(list()).toEqual([basicVoxilo]);

    backEnd.sessionContext.next(SessionContext.POLD);
    backEnd.answerList([proVoxilo]);
    expect(list()).toEqual([proVoxilo]);
  });
});
