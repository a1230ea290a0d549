import { inject } from '@angular/core';
import {
  customerSelected,
  CustomerStoreService,
  LoadError,
  ordered,
  refreshed,
  removeCustomer,
  untilLoggedOut,
  userLoaded,
  UserStoreService,
} from '@care-core';
import { keepFresh, keepSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState } from '@ngrx/store';
import { map, of, switchMap } from 'rxjs';
import { InvoiceService, InvoicesResponse } from './invoice.service';

enum BillsActionTypes {
  LOAD_INVOICE_RESIDENTIAL = '[Bills] Load Invoice Residential',
  LOAD_INVOICE_RESIDENTIAL_SUCCESS = '[Bills] Load Invoice Residential Success',
  LOAD_INVOICE_RESIDENTIAL_ERROR = '[Bills] Load Invoice Residential Error',
  LOAD_INVOICE_RESIDENTIAL_REG_LEVEL_ERROR = '[Bills] Reg Level Too Low',
}

export const loadBills = createAction(BillsActionTypes.LOAD_INVOICE_RESIDENTIAL);
const billsLoaded = createAction(
  BillsActionTypes.LOAD_INVOICE_RESIDENTIAL_SUCCESS,
  props<{ vcn: string; invoiceResidential: InvoicesResponse }>(),
);
const billsFailed = createAction(
  BillsActionTypes.LOAD_INVOICE_RESIDENTIAL_ERROR,
  props<{ vcn: string; payload: LoadError }>(),
);
const regLevelTooLow = createAction(BillsActionTypes.LOAD_INVOICE_RESIDENTIAL_REG_LEVEL_ERROR);

interface BillsState {
  loading: boolean;
  error: LoadError | null;
  /** The last answer. It outlasts a failure, but not its customer. */
  invoiceResidential: InvoicesResponse | null;
  /** Whose answer and error they are. */
  vcn: string | null;
}

const initialState: BillsState = { loading: false, error: null, invoiceResidential: null, vcn: null };

export const billsFeature = createFeature({
  name: 'bills',
  reducer: createReducer(
    initialState,
    on(loadBills, (state): BillsState => ({ ...state, loading: true, error: null })),
    on(billsLoaded, (state, { vcn, invoiceResidential }): BillsState => ({
      ...initialState,
      vcn,
      invoiceResidential: keepSame(state.invoiceResidential, invoiceResidential),
    })),
    on(billsFailed, (state, { vcn, payload }): BillsState => ({ ...state, loading: false, vcn, error: payload })),
    on(regLevelTooLow, (state): BillsState => ({ ...state, loading: false })),
    // Who has proved her identity waits for her first bills.
    on(userLoaded, (state, { user }): BillsState => {
      const isKnown = !!state.error || !!state.invoiceResidential;
      return { ...state, loading: state.loading || (user.isRegLevelAbove24 && !isKnown) };
    }),
    on(customerSelected, (state, { selectedVcn }) => keepOnlyFor(state, selectedVcn)),
    on(removeCustomer, (state) => keepOnlyFor(state, null)),
  ),
});

/** The effect asks for the next customer's bills by itself. */
function keepOnlyFor(state: BillsState, vcn: string | null): BillsState {
  return state.vcn && state.vcn !== vcn ? { ...initialState, loading: true } : state;
}

const effects = {
  /** From the first load on the bills follow user and customer, and stay true. One request is open at most. */
  load: createEffect(
    (
      actions = inject(Actions),
      userStoreService = inject(UserStoreService),
      customerStoreService = inject(CustomerStoreService),
      invoiceService = inject(InvoiceService),
    ) => {
      const occasions = actions.pipe(ofType(refreshed, ordered));
      const billsOfCustomer = customerStoreService.selectCustomerVcn().pipe(
        switchMap((vcn) =>
          invoiceService.getInvoicesAppOverviewResResponse(vcn).pipe(
            map((invoiceResidential) => billsLoaded({ vcn, invoiceResidential })),
            keepFresh(occasions, (payload: LoadError) => billsFailed({ vcn, payload })),
          ),
        ),
      );
      return actions.pipe(
        ofType(loadBills),
        switchMap(() =>
          userStoreService.selectUser().pipe(
            switchMap(({ isRegLevelAbove24 }) => (isRegLevelAbove24 ? billsOfCustomer : of(regLevelTooLow()))),
            untilLoggedOut(actions),
          ),
        ),
      );
    },
    { functional: true },
  ),
};

export const provideBillsStore = () => [provideState(billsFeature), provideEffects(effects)];
