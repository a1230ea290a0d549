import { inject } from '@angular/core';
import { answerKey, CustomerSegment, isSame, keepFresh, keepSame, Written } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import {
  createAction,
  createFeature,
  createReducer,
  createSelector,
  on,
  props,
  provideState,
  Store,
} from '@ngrx/store';
import { map, retry, skip, switchMap, take, tap, withLatestFrom } from 'rxjs';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { refreshed } from '../store/refreshed';
import { UserStoreService } from '../user/user-store.service';
import { loadUser } from '../user/user.store';
import { CustomerProfileService } from './customer-profile.service';
import { CustomerUpdateFieldType } from './customer-update-field-type';
import { CustomerModel, CustomerProfileModel } from './customer.model';

/** A change that the back end has taken and may show a little later. */
export interface CustomerUpdate {
  vcn: string;
  fieldType: CustomerUpdateFieldType;
  newValue: string;
}

export const CUSTOMERS = answerKey<CustomerModel[]>('customers');

export const loadCustomer = createAction('[Customer] Load Customer');
export const customerLoaded = createAction(
  '[Customer] Customer load success',
  props<{ customerScenario: CustomerProfileModel }>(),
);
const customerFailed = createAction('[Customer] Customer load fail', props<{ error: LoadError }>());
const customerRenewed = createAction(
  '[Customer] Customer renewed',
  props<{ customerScenario: CustomerProfileModel }>(),
);
/** Behind the page. */
export const renewCustomer = createAction('[Customer] Renew Customer');
export const updateCustomer = createAction('[Customer] Update Customer', props<CustomerUpdate>());
export const customerUpdated = createAction(
  '[Customer] Customer update success',
  props<{ customerScenario: CustomerProfileModel }>(),
);
export const customerUpdateFailed = createAction('[Customer] Update Customer Error', props<{ error: LoadError }>());
export const customerSelected = createAction('[Customer] Select customer VCN', props<{ selectedVcn: string }>());
export const customerPreselected = createAction(
  '[Customer] Pre select customer when no customer set ignore otherwise',
  props<{ preSelectedVcn?: string }>(),
);
export const removeCustomer = createAction('[Customer] Remove Customer');

interface CustomerState {
  loading: boolean;
  error: LoadError | undefined;
  updateError: LoadError | undefined;
  customers: CustomerModel[];
  scenario: string | undefined;
  segment: CustomerSegment | undefined;
  type: string | undefined;
  selectedCustomerVcn: string | undefined;
}

const initialState: CustomerState = {
  loading: false,
  error: undefined,
  updateError: undefined,
  customers: [],
  scenario: undefined,
  segment: undefined,
  type: undefined,
  selectedCustomerVcn: undefined,
};

const noErrors = { error: undefined, updateError: undefined };

export const customerFeature = createFeature({
  name: 'customer',
  reducer: createReducer(
    initialState,
    on(loadUser, loadCustomer, (state): CustomerState => ({ ...state, ...noErrors, loading: true })),
    on(updateCustomer, (state, update): CustomerState => ({
      ...state,
      loading: true,
      updateError: undefined,
      customers: withUpdate(state.customers, update),
    })),
    on(customerLoaded, customerUpdated, (state, { customerScenario }): CustomerState => ({
      ...withProfile(state, customerScenario),
      loading: false,
    })),
    on(customerRenewed, (state, { customerScenario }) => withProfile(state, customerScenario)),
    on(customerFailed, (state, { error }): CustomerState => ({ ...state, loading: false, error })),
    on(customerUpdateFailed, (state, { error }): CustomerState => ({ ...state, loading: false, updateError: error })),
    on(customerSelected, (state, { selectedVcn }): CustomerState => ({ ...state, selectedCustomerVcn: selectedVcn })),
    on(customerPreselected, (state, { preSelectedVcn }): CustomerState => ({
      ...state,
      selectedCustomerVcn: state.selectedCustomerVcn ?? preSelectedVcn,
    })),
    on(removeCustomer, (state): CustomerState => ({ ...state, selectedCustomerVcn: undefined })),
  ),
  extraSelectors: ({ selectCustomers, selectSelectedCustomerVcn }) => ({
    /** Without a selection it is the customer that has no number: the user with a low registration level. */
    selectSelectedCustomer: createSelector(selectCustomers, selectSelectedCustomerVcn, (customers, selectedVcn) =>
      customers.find(({ vcn }) => vcn === selectedVcn),
    ),
  }),
});

function withProfile(state: CustomerState, profile: CustomerProfileModel): CustomerState {
  const { customers, scenario, segment, type } = profile;
  return { ...state, error: undefined, customers: keepSame(state.customers, customers), scenario, segment, type };
}

/** Only a code that went there changes a number or an address, so the address is confirmed with it. */
export function withUpdate(customers: CustomerModel[], { vcn, fieldType, newValue }: CustomerUpdate): CustomerModel[] {
  const changes = fieldType === 'MAIL' ? { email: newValue, emailStatus: 'Confirmed' } : { phoneNumber: newValue };
  return customers.map((customer) => (customer.vcn === vcn ? { ...customer, ...changes } : customer));
}

const effects = {
  /** The customers come with the user, and are renewed behind the page: a failed load leads to the error page. */
  load: createEffect(
    (
      actions = inject(Actions),
      store = inject(Store),
      userStoreService = inject(UserStoreService),
      customerProfileService = inject(CustomerProfileService),
      written = inject(Written),
    ) =>
      actions.pipe(
        ofType(loadUser, loadCustomer),
        switchMap(() => {
          const users = userStoreService.selectUser();
          return users.pipe(
            take(1),
            switchMap((user) => customerProfileService.getCustomerProfile(user)),
            map((profile) => ({ customerScenario: withWritten(profile, written) })),
            keepFresh(
              actions.pipe(ofType(refreshed, renewCustomer)),
              (error: LoadError) => ({ error }),
              users.pipe(skip(1)),
            ),
            withLatestFrom(store.select(customerFeature.selectCustomerState)),
            map(([answer, { loading, customers }]) => {
              if ('error' in answer) return customerFailed(answer);
              const isRenewal = !loading && isSame(vcnsOf(answer.customerScenario.customers), vcnsOf(customers));
              return isRenewal ? customerRenewed(answer) : customerLoaded(answer);
            }),
            untilLoggedOut(actions),
          );
        }),
      ),
    { functional: true },
  ),

  /** Asks until the back end shows the change, and anew when the customer is back. */
  verifyUpdate: createEffect(
    (
      actions = inject(Actions),
      userStoreService = inject(UserStoreService),
      customerProfileService = inject(CustomerProfileService),
      written = inject(Written),
    ) =>
      actions.pipe(
        ofType(updateCustomer),
        switchMap((update) =>
          userStoreService.selectUser().pipe(
            take(1),
            switchMap((user) => customerProfileService.getCustomerProfile(user)),
            tap((profile) => assertUpdated(profile, update)),
            retry({ count: 2, delay: 1000 }),
            map((profile) => customerUpdated({ customerScenario: withWritten(profile, written) })),
            keepFresh(actions.pipe(ofType(refreshed)), () =>
              customerUpdateFailed({ error: new Error('Backend update failed!') }),
            ),
            take(1),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

const vcnsOf = (customers: CustomerModel[]) => customers.map(({ vcn }) => vcn);

const withWritten = ({ scenario, segment, type, customers }: CustomerProfileModel, written: Written) =>
  new CustomerProfileModel(scenario, segment, type, written.over(CUSTOMERS, customers));

function assertUpdated({ customers }: CustomerProfileModel, { vcn, fieldType, newValue }: CustomerUpdate): void {
  const customer = customers.find((candidate) => candidate.vcn === vcn);
  const shownValue = fieldType === 'MAIL' ? customer?.email : customer?.phoneNumber;
  if (shownValue !== newValue) throw new Error('The change does not show yet');
}

export const provideCustomerStore = () => [provideState(customerFeature), provideEffects(effects)];
