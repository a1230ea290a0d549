import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Router } from '@angular/router';
import { HubNavigationService, ScrollService, ViewStateStoreService } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { basicVoxilo, proVoxilo, setUpVoiceMailbox } from '../testing';
import { VoxiloListingTableComponent } from './listing-table.component';

function open(stackedHub: string) {
  const { answerList, openedUrls } = setUpVoiceMailbox({
    providers: [
      { provide: ActivatedRoute, useValue: { snapshot: { queryParamMap: convertToParamMap({ stackedHub }) } } },
      { provide: ScrollService, useValue: { animate: vi.fn() } },
      [HubNavigationService, ViewStateStoreService].map((provide) => ({ provide, useValue: {} })),
    ],
  });
  const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
  const listing = openCard(VoxiloListingTableComponent);
  answerList([proVoxilo, basicVoxilo]);
  return { ...listing, navigate, openedUrls };
}

const selectedRow = '[aria-expanded="true"]';

describe('care-voxilo-listing-table', () => {
  it('marks the row that the address names, and closes it when it is pressed', () => {
    const listing = open('b2');
    expect(listing.text(`${selectedRow} .sr-only`)).toBe('079 000 00 02 - VOXILO basic');

    listing.press(selectedRow);

    expect(listing.find(selectedRow)).toBeNull();
    expect(listing.navigate.mock.calls).toMatchObject([[['./'], { queryParams: { hub: 'stackedVoxilo' } }]]);
    expect(listing.events()).toEqual(['close voxilo-hub product-listing voxilo-VOXILO.TYPE.BASIC']);
  });

  it('marks no row for a hash in another case, and leads to a hub and to the portal', () => {
    const listing = open('A1');
    expect(listing.find(selectedRow)).toBeNull();

    listing.press('button');
    listing.press('Add VOXILO');

    expect(listing.navigate).toHaveBeenCalledExactlyOnceWith(['/products', 'voxilo-listing', 'voxilo-hub', 'a1']);
    expect(listing.openedUrls).toEqual([expect.stringContaining('backlink=')]);
    expect(listing.events()).toEqual([
      'open voxilo-hub product-listing voxilo-VOXILO.TYPE.PRO',
      'link voxilo-hub product-listing add-voxilo',
    ]);
  });
});
