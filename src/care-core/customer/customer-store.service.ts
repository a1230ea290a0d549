import { inject, Injectable } from '@angular/core';
import { CustomerSegment, Written } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { createSelector, Store } from '@ngrx/store';
import { filter, map, merge, Observable, take } from 'rxjs';
import { required } from '../http/required';
import { LoadError } from '../store/load-error';
import { skipEmpty } from '../store/skip-empty';
import { CustomerUpdateFieldType } from './customer-update-field-type';
import { CustomerAddress, CustomerModel, CustomerProfileModel, CustomerType } from './customer.model';
import {
  customerFeature,
  customerPreselected,
  CUSTOMERS,
  customerSelected,
  customerUpdated,
  customerUpdateFailed,
  loadCustomer,
  removeCustomer,
  renewCustomer,
  updateCustomer,
  withUpdate,
} from './customer.store';

const multiUserScenarios = ['ONE_CMA_COMPANY', 'MANY_CSA_COMPANY', 'ONE_CMA_MANY_CSA_COMPANY'];

/** The customers that the user may act for, and the one that is selected. Some methods have no caller. */
@Injectable({ providedIn: 'root' })
export class CustomerStoreService {
  private readonly store = inject(Store);
  private readonly actions = inject(Actions);
  private readonly written = inject(Written);

  dispatchLoadCustomer(): void {
    this.store.dispatch(loadCustomer());
  }

  /** Call it when nobody knows whether the back end has taken a change. A failure leaves what is known. */
  dispatchRenewCustomer(): void {
    this.store.dispatch(renewCustomer());
  }

  /** Call it when the back end has taken a change: the store then waits until the change shows. */
  dispatchUpdateCustomer(vcn: string, fieldType: CustomerUpdateFieldType, newValue: string): void {
    const update = { vcn, fieldType, newValue };
    this.written.add(CUSTOMERS, (customers: CustomerModel[]) => withUpdate(customers, update));
    this.store.dispatch(updateCustomer(update));
  }

  /** Says once how the update under way ends: whether the back end shows the change in time. */
  selectUpdateOutcome(): Observable<boolean> {
    return this.actions.pipe(
      ofType(customerUpdated, customerUpdateFailed),
      take(1),
      map(({ type }) => type === customerUpdated.type),
    );
  }

  setCustomerVcn(vcn: string): void {
    this.store.dispatch(customerSelected({ selectedVcn: vcn }));
  }

  /** Changes nothing once a customer is selected. */
  setPreselectedVcn(vcn: string | undefined): void {
    this.store.dispatch(customerPreselected({ preSelectedVcn: vcn }));
  }

  removeCustomer(): void {
    this.store.dispatch(removeCustomer());
  }

  /** Failed loads, and changes of contact details that the back end does not show. */
  selectCustomerError(): Observable<LoadError> {
    return merge(
      this.selectCustomerLoadError(),
      this.store.select(customerFeature.selectUpdateError).pipe(skipEmpty()),
    );
  }

  /** Failed loads alone: without customers nothing of the app can be shown. */
  selectCustomerLoadError(): Observable<LoadError> {
    return this.store.select(customerFeature.selectError).pipe(skipEmpty());
  }

  selectCustomer(): Observable<CustomerModel> {
    return this.store.select(customerFeature.selectSelectedCustomer).pipe(skipEmpty());
  }

  selectCustomerList(): Observable<CustomerModel[]> {
    return this.store.select(customerFeature.selectCustomers).pipe(filter((customers) => customers.length > 0));
  }

  selectCustomerVcn(): Observable<string> {
    return this.store.select(customerFeature.selectSelectedCustomerVcn).pipe(skipEmpty());
  }

  selectCustomerBavn(): Observable<string> {
    return this.selectCustomerBavnOrUndefined().pipe(skipEmpty());
  }

  selectCustomerBavnOrUndefined(): Observable<string | undefined> {
    return this.store.select(selectBavn);
  }

  /** Once, for a request that needs it: fails for a customer who has none, where `selectCustomerVcn` would wait. */
  requireCustomerVcn(): Observable<string> {
    return this.require('vcn');
  }

  requireCustomerBavn(): Observable<string> {
    return this.require('bavn');
  }

  selectMainAddress(): Observable<CustomerAddress> {
    return this.store.select(selectAddress).pipe(skipEmpty());
  }

  selectCustomerHeadquarter(): Observable<CustomerModel | undefined> {
    return this.selectCustomerList().pipe(map((customers) => customers.find(({ isHeadquarter }) => isHeadquarter)));
  }

  selectCustomerType(): Observable<string> {
    return this.store.select(customerFeature.selectType).pipe(skipEmpty());
  }

  selectCustomerSegment(): Observable<CustomerSegment> {
    return this.store.select(customerFeature.selectSegment).pipe(skipEmpty());
  }

  selectCustomerScenario(): Observable<string> {
    return this.store.select(customerFeature.selectScenario).pipe(skipEmpty());
  }

  selectCustomerProfile(): Observable<CustomerProfileModel> {
    return this.store.select(selectProfile).pipe(skipEmpty());
  }

  isCompany(): Observable<boolean> {
    return this.selectCustomerType().pipe(map((type) => type === CustomerType.Company));
  }

  isSmeCustomer(): Observable<boolean> {
    return this.selectCustomerSegment().pipe(map((segment) => segment === CustomerSegment.SME));
  }

  isCompanyMultiUser(): Observable<boolean> {
    return this.selectCustomerScenario().pipe(map((scenario) => multiUserScenarios.includes(scenario)));
  }

  private require(field: 'vcn' | 'bavn'): Observable<string> {
    return this.selectCustomer().pipe(
      take(1),
      map((customer) => required(customer[field], `The customer has no ${field}`)),
    );
  }
}

const selectBavn = createSelector(customerFeature.selectSelectedCustomer, (customer) => customer?.bavn);
const selectAddress = createSelector(customerFeature.selectSelectedCustomer, (customer) => customer?.address);
const selectProfile = createSelector(
  customerFeature.selectScenario,
  customerFeature.selectSegment,
  customerFeature.selectType,
  customerFeature.selectCustomers,
  (scenario = '', segment, type = '', customers) =>
    segment && new CustomerProfileModel(scenario, segment, type, customers),
);
