import { EnvironmentProviders, Provider, Type } from '@angular/core';
import { DeferBlockState, TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Params } from '@angular/router';
import { CustomerModel, CustomerStoreService, CustomerType, WhitelistStoreService } from '@care-core';
import { logIn, now, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionChannel, WindowRef } from '@front-end-library';
import { answer, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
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
  /** How the customer differs from Anna. */
  customer?: Partial<CustomerModel>;
  isAgent?: boolean;
  isCompany?: boolean;
  isWhitelisted?: boolean;
  query?: Params;
}

/** Logs the customer in: the stores are the real ones, over a back end that the test answers for. */
export function setUpProfile(
  { customer, isAgent, isCompany, isWhitelisted, query = {} }: Visitor = {},
  ...providers: (EnvironmentProviders | Provider)[]
) {
  const secureOpen = vi.fn();
  const queryParamMap = convertToParamMap(query);
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      { provide: ActivatedRoute, useValue: { queryParamMap: of(queryParamMap), snapshot: { queryParamMap } } },
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: WhitelistStoreService, useValue: { isVavavezirWhitelistedAgent: () => of(!!isWhitelisted) } },
      providers,
    ],
  });
  logIn(
    { ...anna, ...customer },
    { sessionChannel: isAgent ? SessionChannel.VEKO : SessionChannel.SELFCARE },
    { type: isCompany ? CustomerType.Company : CustomerType.Person },
  );
  return { secureOpen };
}

/** A card as its page places it: it follows the customer. Its steps are loaded after its overview. */
export async function openCardWithSteps(component: Type<unknown>, inputs: Record<string, unknown> = {}) {
  const customers = TestBed.inject(CustomerStoreService).selectCustomer();
  const card = openCard(component, { customer: now(customers), ...inputs });
  const { componentRef } = card.fixture;
  const following = customers.subscribe((customer) => componentRef.setInput('customer', customer));
  componentRef.onDestroy(() => following.unsubscribe());

  const [steps] = await card.fixture.getDeferBlocks();
  await steps.render(DeferBlockState.Complete);
  return card;
}

/** The back end tells how the customer is by now. */
export function answerCustomer(details: object): void {
  const account = { vcn: '100', segment: 'RES', type: 'Person', customerDetails: [{ vcn: '100', ...details }] };
  answer('/customers/v2', { scenario: 'ONE_CMA_RES_PERSON', customers: [account] });
}
