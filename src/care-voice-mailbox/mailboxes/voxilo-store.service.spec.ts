import { TestBed } from '@angular/core/testing';
import { logIn, now } from '@care-core/testing';
import { SessionChannel } from '@front-end-library';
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
  const loadCustomer = (user = {}) => logIn({ vcn: '100' }, user);

  it('loads once for all who ask, and finds a mailbox by its hash in any case', () => {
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

    loadCustomer();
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

    loadCustomer({ sessionChannel: SessionChannel.VEKO });
    backEnd.answerList([proVoxilo]);
    expect(list()).toEqual([proVoxilo]);
  });
});
