/*
 * Opens the table with lines named by single letters and reads the reference column back as one
 * string, so that the order of the rows can be compared as a word.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { buildEmptyItemModel, createListingFilterSettings } from '@care-core';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { MobileListingTableComponent } from './mobile-listing-table.component';

const lines = (references: string) =>
  [...references].map((reference) => ({ ...buildEmptyItemModel(), id: reference, reference }));

it('keeps its order when the lines are loaded anew, and leaves a search result its own', () => {
  TestBed.configureTestingModule({ providers: [provideCardSurroundings(), provideRouter([])] });
  const listingTableState = createListingFilterSettings();
  const table = openCard(MobileListingTableComponent, {
    stackedMobiles: lines('bca'),
    stackedHub: 'stackedMobileVoice',
    showReference: true,
    listingTableState,
  });
  const references = () =>
    [...table.fixture.nativeElement.querySelectorAll('.td.reference')].map((cell) => cell.textContent);
  expect(references().join('')).toBe('abc');

  // The fresh settings have already put 'bca' into 'abc', so a press on that same column turns the
  // order round, and the lines loaded next must follow it.
  table.press('.th.reference');
  table.setInputs({ stackedMobiles: lines('bcad') });
  expect(references().join('')).toBe('dcba');

  // With a search stored, new lines stay as given: sorting them in descending order would yield
  // 'db'.
  listingTableState.searchInput = 'b';
  table.setInputs({ stackedMobiles: lines('bd') });
  expect(references().join('')).toBe('bd');
});
