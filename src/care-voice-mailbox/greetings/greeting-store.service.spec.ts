import { TestBed } from '@angular/core/testing';
import { refreshed } from '@care-core';
import { now } from '@care-core/testing';
import { Store } from '@ngrx/store';
import { setUpVoiceMailbox } from '../testing';
import { GreetingStoreService } from './greeting-store.service';

describe('GreetingStoreService', () => {
  it('has one entry for a number in any form, and renews it while it shows', () => {
    const { request } = setUpVoiceMailbox();
    const store = TestBed.inject(GreetingStoreService);
    const activeType = () => now(store.checkAndLoadGreetings('+41790000001'))?.getActiveGreetingType();

    store.checkAndLoadGreetings('+41790000001').subscribe();
    expect(now(store.getGreetingsLoadingState('41790000001'))).toBe(true);
    request('greetings').flush({ defaultGreeting: { active: true } });
    expect(activeType()).toBe('DEFAULT');

    TestBed.inject(Store).dispatch(refreshed());
    expect(activeType()).toBe('DEFAULT');
    request('greetings').flush({ defaultGreeting: { active: false }, primaryGreeting: { active: true } });
    expect(activeType()).toBe('PRIMARY');
  });
});
