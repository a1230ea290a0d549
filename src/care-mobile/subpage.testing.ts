import { HttpTestingController } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Params, provideRouter } from '@angular/router';
import {
  buildEmptyItemModel,
  HubNavigationService,
  ItemModel,
  ProductType,
  provideWhitelistStore,
  refreshed,
} from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { WindowRef } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { of } from 'rxjs';
import { provideWirelessContractStore } from './contract/wireless-contract.store';
import { provideDeviceSimStore } from './devices/sims/device-sim.store';
import texts from './texts/en.json';

interface Visit {
  /** How the customer's only line, "MB1", differs from an ordinary one. */
  line?: Partial<ItemModel>;
  path?: Params;
  query?: Params;
  providers?: unknown[];
}

/** A page of a mobile line, opened by customer "0100". */
export function openSubpage(component: Type<unknown>, { line, path, query = {}, providers = [] }: Visit = {}) {
  const route = {
    paramMap: of(convertToParamMap({ bundleIntegrationId: 'MB1', ...path })),
    queryParamMap: of(convertToParamMap(query)),
  };
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(sharedTexts, texts),
      provideRouter([]),
      provideWhitelistStore(),
      provideWirelessContractStore(),
      provideDeviceSimStore(),
      { provide: ActivatedRoute, useValue: route },
      { provide: HubNavigationService, useValue: {} },
      providers,
    ],
  });
  const secureOpen = vi.spyOn(TestBed.inject(WindowRef), 'secureOpen').mockReturnValue(undefined);
  logIn({ vcn: '0100' });
  loadProducts({ mobileSubscriptions: [{ ...ordinaryLine, ...line }] });

  const page = openCard(component);
  return {
    ...page,
    secureOpen,
    /** The addresses of the requests that wait for an answer. */
    waiting: () =>
      TestBed.inject(HttpTestingController)
        .match(() => true)
        .map(({ request }) => request.urlWithParams),
    comeBack(): void {
      TestBed.inject(Store).dispatch(refreshed());
      TestBed.tick();
    },
  };
}

const sharedTexts = {
  PRICEANDBENEFIT: { BENEFIT: { MONTH: '.–/month' }, MONTH: { BENEFIT: '/month' } },
  COMMON: { FURTHER_INFORMATION: 'Further information' },
  COMPONENT_STATUS_VISUALIZER: {
    LOADING: 'The contents are being loaded…',
    ERROR: 'The contents could not be loaded.',
  },
};

const ordinaryLine: ItemModel = {
  ...buildEmptyItemModel(),
  id: 'MA1',
  integrationId: 'MI1',
  bundleIntegrationId: 'MB1',
  name: '41790000001',
  productType: ProductType.MOBILE_VOICE,
};
