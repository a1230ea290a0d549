/*
 * Checks with a real store and its effects that a search stays within its own listing, and that
 * the log-out action clears it.
 */
import { TestBed } from '@angular/core/testing';
import { loggedOut } from '@care-core';
import { provideEffects } from '@ngrx/effects';
import { provideStore, Store } from '@ngrx/store';
import { ListingTableStateService } from './listing-table-state.service';

it('keeps each listing as it was left, until the log-out', () => {
  TestBed.configureTestingModule({ providers: [provideStore(), provideEffects()] });
  const states = TestBed.inject(ListingTableStateService);
  states.mobileVoiceListingTableState.searchInput = '079';
  expect(states.mobileDataListingTableState.searchInput).toBeUndefined();

  TestBed.inject(Store).dispatch(loggedOut());
  // Read through the service again, since the log-out puts new objects in place of the old ones.
  expect(states.mobileVoiceListingTableState.searchInput).toBeUndefined();
});
