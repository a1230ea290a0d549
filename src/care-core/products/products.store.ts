/*
 * Holds the loaded inventory and the voxilo item, each with its own completion flag and error, and
 * offers selectors that combine them. The effects dispatch the loaded and failed actions; other
 * actions change, select or remove what is there. The two loads finish independently, so the
 * reducer never lets the result of one touch the flag of the other.
 */
import { answerKey, Change, keepSame } from '@front-end-library';
import { createAction, createFeature, createReducer, createSelector, on, props, provideState } from '@ngrx/store';
import { customerLoaded } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { ItemModel } from './item.model';
import { ProductsResponse } from './products-response';

export const productSelected = createAction('[Products] select selectedItemId', props<{ itemId?: string }>());
export const inventoryLoaded = createAction(
  'GORV products loaded successfully',
  props<{ inventory: ProductsResponse }>(),
);
export const inventoryFailed = createAction('GORV products loaded error', props<{ error: LoadError }>());
/**
 * The payload is optional: a load can succeed and bring no tile, which still counts as completed.
 */
export const voxiloLoaded = createAction('DORVA products loaded successfully', props<{ voxiloPayload?: ItemModel }>());
export const voxiloFailed = createAction('DORVA products loaded error', props<{ error: LoadError }>());
export const removeOtherProducts = createAction('Clear other products from store');
export const removeProducts = createAction('Remove Products');
export const reloadVoxilo = createAction('[Voxilo] Reload voxilo products');
/**
 * Carries a function from the old inventory to the new one, not data. The reducer runs it, so it
 * must be pure and return a new object instead of altering the one it gets.
 */
export const inventoryChanged = createAction('[Products] Changed', props<{ change: Change<ProductsResponse> }>());

/**
 * The inventory effect passes this key to written.over together with each freshly loaded
 * inventory.
 */
export const INVENTORY = answerKey<ProductsResponse>('inventory');

interface ProductsState {
  /**
   * True once a load has ended, also when it failed; read the matching error to tell the two
   * apart.
   */
  gorvLoadingCompleted: boolean;
  dorvaLoadingCompleted: boolean;
  gorvError: LoadError | undefined;
  dorvaError: LoadError | undefined;
  /** What the last successful load brought: a failed one leaves it in place. */
  inventory: ProductsResponse | undefined;
  voxiloItem: ItemModel | undefined;
  selectedItemId: string | undefined;
}

const initialState: ProductsState = {
  gorvLoadingCompleted: false,
  dorvaLoadingCompleted: false,
  gorvError: undefined,
  dorvaError: undefined,
  inventory: undefined,
  voxiloItem: undefined,
  selectedItemId: undefined,
};

/**
 * After a failed first load the flag is true but the inventory is undefined, so the next
 * customerLoaded sets the flag back to false and the page counts as loading again. Changes that
 * arrive before any inventory are ignored, since there is nothing to apply them to.
 * removeOtherProducts empties the list but leaves the completion flags, so it does not look like a
 * new load, while removeProducts resets them.
 */
export const productsFeature = createFeature({
  name: 'products',
  reducer: createReducer(
    initialState,
    on(customerLoaded, (state): ProductsState => ({
      ...state,
      // Earlier products stay on the screen meanwhile; without any there is nothing to show yet.
      gorvLoadingCompleted: state.gorvLoadingCompleted && !!state.inventory,
      gorvError: undefined,
      dorvaError: undefined,
    })),
    on(inventoryLoaded, (state, { inventory }): ProductsState => ({
      ...state,
      gorvLoadingCompleted: true,
      gorvError: undefined,
      inventory: keepSame(state.inventory, inventory),
    })),
    on(inventoryFailed, (state, { error }): ProductsState => ({
      ...state,
      gorvLoadingCompleted: true,
      gorvError: error,
    })),
    on(reloadVoxilo, (state): ProductsState => ({ ...state, dorvaError: undefined })),
    on(voxiloLoaded, (state, { voxiloPayload }): ProductsState => ({
      ...state,
      dorvaLoadingCompleted: true,
      dorvaError: undefined,
      voxiloItem: keepSame(state.voxiloItem, voxiloPayload),
    })),
    on(voxiloFailed, (state, { error }): ProductsState => ({
      ...state,
      dorvaLoadingCompleted: true,
      dorvaError: error,
    })),
    on(productSelected, (state, { itemId }): ProductsState => ({ ...state, selectedItemId: itemId })),
    on(inventoryChanged, (state, { change }): ProductsState => ({
      ...state,
      inventory: state.inventory && change(state.inventory),
    })),
    on(removeOtherProducts, (state): ProductsState => ({
      ...state,
      inventory: state.inventory && { ...state.inventory, otherSubscriptions: [] },
      voxiloItem: undefined,
    })),
    on(removeProducts, (state): ProductsState => ({
      ...state,
      gorvLoadingCompleted: false,
      dorvaLoadingCompleted: false,
      inventory: undefined,
      voxiloItem: undefined,
    })),
  ),
  // Loading lasts until both loads have ended, whether well or badly. selectBundles and
  // selectMobiles give undefined as long as there is no inventory and an empty list when it holds
  // none. selectOthers gives a list in either case, so it cannot show that difference, and it may
  // hold the voxilo item alone.
  extraSelectors: ({ selectGorvLoadingCompleted, selectDorvaLoadingCompleted, selectInventory, selectVoxiloItem }) => ({
    selectIsLoading: createSelector(
      selectGorvLoadingCompleted,
      selectDorvaLoadingCompleted,
      (hasInventory, hasVoxilo) => !hasInventory || !hasVoxilo,
    ),
    selectBundles: createSelector(selectInventory, (inventory) => inventory?.bundleSubscriptions),
    selectMobiles: createSelector(selectInventory, (inventory) => inventory?.mobileSubscriptions),
    /** The voice mailbox comes from elsewhere and stands last. */
    selectOthers: createSelector(selectInventory, selectVoxiloItem, (inventory, voxiloItem) => [
      ...(inventory?.otherSubscriptions ?? []),
      ...(voxiloItem ? [voxiloItem] : []),
    ]),
  }),
});

/** The slice without the heavy code that loads it, which comes with the log-in: for pages that anybody may open. */
export const provideProductState = () => provideState(productsFeature);
