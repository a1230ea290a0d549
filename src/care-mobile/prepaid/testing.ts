/*
 * Prepares what the prepaid tests share: a test bed with a logged-in customer and two prepaid
 * lines, and builders for the answers of the back end. `setUpPrepaid` has to run before a
 * component is opened. The builders nest: units go into `aPackage`, and packages go into
 * `packagesAnswer`.
 */
import { Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import {
  buildEmptyItemModel,
  HelmdeckUrlFactoryService,
  HubNavigationService,
  ItemModel,
  PresentationStyle,
  ProductType,
  provideWhitelistStore,
  ResponsiveService,
} from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionChannel, WindowRef } from '@front-end-library';
import { provideCardSurroundings } from '@front-end-library/testing';
import { EMPTY, of } from 'rxjs';
import texts from '../texts/en.json';
import { providePrepaidBalanceStore } from './prepaid-balance.store';
import { providePrepaidUsageStore } from './prepaid-usage.store';

/**
 * The number runs through all the ids: 1 gives A1, B1 and +41790000001. Use a single digit, or the
 * phone number gets too long.
 */
export const prepaidLine = (n: number): ItemModel => ({
  ...buildEmptyItemModel(),
  id: `A${n}`,
  bundleIntegrationId: `B${n}`,
  name: `+4179000000${n}`,
  productType: ProductType.MOBILE_PREPAID,
});

/** A customer with the lines B1 and B2, on a page about the first. Gives the addresses that get opened. */
export function setUpPrepaid({ isPhone = false, isAgent = false } = {}): string[] {
  // The test receives this very array before anything is pressed, and `open` fills it later. A
  // copy would stay empty.
  const opened: string[] = [];
  const open = (address: string) => void opened.push(address);
  const standIn = (provide: unknown, useValue: object): Provider => ({ provide, useValue });

  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      providePrepaidBalanceStore(),
      providePrepaidUsageStore(),
      provideWhitelistStore(),
      standIn(ActivatedRoute, {
        paramMap: of(convertToParamMap({ bundleIntegrationId: 'B1' })),
        queryParamMap: EMPTY,
        queryParams: EMPTY,
      }),
      standIn(ResponsiveService, {
        onPresentationStyleChange: () => of(isPhone ? PresentationStyle.PHONE : PresentationStyle.DESKTOP),
      }),
      standIn(HubNavigationService, { navigateByUrl: open }),
      standIn(HelmdeckUrlFactoryService, { buildHelmdeckUrl: String, returnHelmdeckBaseUrl: () => '/portal' }),
    ],
  });
  // Replaces one method on the shared instance and leaves the rest of it alone. The first `inject`
  // also closes the configuration of the test bed, so providers can't be added after it.
  TestBed.inject(WindowRef).secureOpen = open;
  logIn({ vcn: '100' }, { sessionChannel: isAgent ? SessionChannel.VEKO : SessionChannel.SELFCARE });
  loadProducts({ mobileSubscriptions: [1, 2].map(prepaidLine) });
  return opened;
}

/**
 * Called without arguments, it answers for a line that has no packages.
 */
export const packagesAnswer = (...freeunitGroups: object[]) => ({ freeunitTypes: [{ freeunitGroups }] });

export const aPackage = (title: string, ...freeunits: object[]) => ({
  title,
  renewalText: `${title} renews`,
  freeunitAreas: [{ countryTitle: 'Switzerland', freeunits }],
});

/**
 * By default exactly half is left, which is not low yet; 499 is the highest whole number that is.
 */
export const data = (remainingQuantity = 500) => ({
  titleKey: 'DATA',
  usageTitle: 'Data',
  initialQuantity: 1000,
  remainingQuantity,
});

/**
 * Meant to be spread over `data()`: it replaces the title key and the usage title but leaves the
 * quantities in place.
 */
export const calls = { titleKey: 'VOICE', usageTitle: 'Calls', unlimitedTitle: 'Unlimited', optionTitle: 'All calls' };
