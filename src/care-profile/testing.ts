import { Type } from '@angular/core';
import { DeferBlockState, TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Params } from '@angular/router';
import { CustomerModel, CustomerStoreService, UserStoreService, WhitelistStoreService } from '@care-core';
import { SessionContext, WindowRef } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { BehaviorSubject, of, Subject } from 'rxjs';
import texts from './texts/en.json';

export const anna: CustomerModel = {
  vcn: '100',
  integrationId: 'CI/100',
  fullName: 'Anna Muster',
  givenName: 'Anna',
  familyName: 'Muster',
  email: 'anna@mail.example',
  emailStatus: 'Confirmed',
  phoneNumber: '+41790000001',
  nationality: 'Switzerland',
  address: { street: 'Musterweg', houseNumber: '1', houseName: '', postCode: '3000', city: 'Bern', locationCity: '' },
};

export interface Visitor {
  isAgent?: boolean;
  isCompany?: boolean;
  isWhitelisted?: boolean;
  query?: Params;
}

/** The surroundings of a profile card. Gives what the customer store says and hears, and the opened addresses. */
export function setUpProfile({ isAgent, isCompany, isWhitelisted, query = {} }: Visitor = {}) {
  const customers = new BehaviorSubject(anna);
  const customerErrors = new Subject<Error>();
  const dispatchUpdateCustomer = vi.fn();
  const secureOpen = vi.fn();
  const queryParamMap = convertToParamMap(query);

  TestBed.configureTestingModule({
    providers: [
      provideCardSurroundings(texts),
      { provide: ActivatedRoute, useValue: { queryParamMap: of(queryParamMap), snapshot: { queryParamMap } } },
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: WhitelistStoreService, useValue: { isVavavezirWhitelistedAgent: () => of(!!isWhitelisted) } },
      {
        provide: UserStoreService,
        useValue: {
          isAgent: () => of(!!isAgent),
          selectLegacySessionContext: () => of(isAgent ? SessionContext.POLD : SessionContext.ONLINE),
        },
      },
      {
        provide: CustomerStoreService,
        useValue: {
          selectCustomer: () => customers,
          selectCustomerVcn: () => of(anna.vcn),
          selectCustomerError: () => customerErrors,
          isCompany: () => of(!!isCompany),
          dispatchUpdateCustomer,
        },
      },
    ],
  });
  return { customers, customerErrors, dispatchUpdateCustomer, secureOpen };
}

/** For a card whose steps are loaded after its overview. */
export async function openCardWithSteps(component: Type<unknown>, inputs: Record<string, unknown>) {
  const card = openCard(component, inputs);
  const [steps] = await card.fixture.getDeferBlocks();
  await steps.render(DeferBlockState.Complete);
  return card;
}
