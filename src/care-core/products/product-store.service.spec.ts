/*
 * Tests the product store with two answers that the tests give by hand: the inventory and the
 * voice mailbox tile. A login starts a load, which leaves both answers open, so each test decides
 * in which order they arrive, fail or stay away. The expectations read the current value of a
 * stream, which is undefined as long as nothing has come.
 */
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngrx/store';
import { Subject } from 'rxjs';
import { customerFeature } from '../customer/customer.store';
import { loggedOut } from '../store/log-out';
import { logIn, now, provideCustomerAndBackEnd } from '../testing';
import { buildEmptyItemModel, ItemModel } from './item.model';
import { ProductStoreService } from './product-store.service';
import { ProductType } from './product-type';
import { noProducts, ProductsResponse } from './products-response';
import { provideProductStore } from './products.effects';
import { ProductsService } from './products.service';
import { VoxiloTileService } from './voxilo-tile.service';

const item = (id: string, productType: ProductType): ItemModel => ({ ...buildEmptyItemModel(), id, productType });

/**
 * One line of each mobile type, so that a test can see which of them a stacked tile replaces.
 */
const inventory: ProductsResponse = {
  ...noProducts,
  mobileSubscriptions: [
    item('voice', ProductType.MOBILE_VOICE),
    item('data', ProductType.MOBILE_DATA),
    item('prepaid', ProductType.MOBILE_PREPAID),
    item('link-only', ProductType.MOBILE_PREPAID_PPB),
  ],
  otherSubscriptions: [item('cloud', ProductType.CLOUD)],
};
/**
 * Kept apart from the inventory, because it comes with the other answer.
 */
const voxilo = item('stackedVoxilo', ProductType.VOXILO);

describe('ProductStoreService', () => {
  let store: Store;
  let productStoreService: ProductStoreService;
  /** The answers that are awaited; each load asks anew. */
  let inventoryAnswer: Subject<ProductsResponse>;
  // Undefined as an answer means that there is no mailbox, which is not the same as no answer yet.
  let voxiloAnswer: Subject<ItemModel | null | undefined>;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideCustomerAndBackEnd(),
        provideProductStore(),
        { provide: ProductsService, useValue: { getProducts: () => (inventoryAnswer = new Subject()) } },
        { provide: VoxiloTileService, useValue: { getVoxiloTile: () => (voxiloAnswer = new Subject()) } },
      ],
    });
    // The fakes put a new subject into the variables at each call, so these refer to the latest
    // request and an earlier one can no longer be answered.
    store = TestBed.inject(Store);
    productStoreService = TestBed.inject(ProductStoreService);
    // The login comes last, when the store and its fakes are in place. Each test therefore starts
    // with a first load under way.
    customerComes();
  });

  const customerComes = () => logIn({ vcn: '100' });
  const otherIds = () => now(productStoreService.selectOtherSubscriptions())?.map(({ id }) => id);
  const isLoading = () => now(productStoreService.isLoading());

  it('shows products when both answers are there, the mailbox last, whatever comes first', () => {
    voxiloAnswer.next(voxilo);
    // One answer alone does not end the first load, so there is nothing to show yet.
    expect(otherIds()).toBeUndefined();
    inventoryAnswer.next(inventory);
    expect(otherIds()).toEqual(['cloud', 'stackedVoxilo']);

    customerComes();
    // After a good load, a new one runs in the background: the old products stay visible and the
    // stream does not wait.
    expect(isLoading()).toBe(false);
    inventoryAnswer.next(inventory);
    expect(otherIds()).toEqual(['cloud', 'stackedVoxilo']);
    // This answer says that the mailbox is gone, so its tile goes too.
    voxiloAnswer.next(undefined);
    expect(otherIds()).toEqual(['cloud']);
  });

  it('puts stacked tiles in the place of their lines', () => {
    voxiloAnswer.next(undefined);
    inventoryAnswer.next({
      ...inventory,
      stackedMobileVoiceItem: item('stacked voice', ProductType.MOBILE_VOICE_STACKED),
      stackedMobilePrepaidItem: item('stacked link-only', ProductType.MOBILE_PREPAID_PPB_STACKED),
    });
    const ids = now(productStoreService.selectMobileSubscriptions())?.map(({ id }) => id);
    // Two lines give way to their tiles, which lead the list. The data line has no tile and stays,
    // like the prepaid line, whose type is never stacked.
    expect(ids).toEqual(['stacked voice', 'stacked link-only', 'data', 'prepaid']);
  });

  it('takes a failed inventory for no empty one, and loads anew with the next customer', () => {
    voxiloAnswer.next(undefined);
    inventoryAnswer.error(new Error('No answer'));
    // Undefined, not an empty list: the page must be able to tell a failure from a customer
    // without mobile lines.
    expect(now(productStoreService.selectMobileSubscriptions())).toBeUndefined();
    expect(now(productStoreService.selectGorvProductsError())?.message).toBe('No answer');

    customerComes();
    // Unlike after a good load, there is nothing to show in the meantime, so the streams wait
    // again.
    expect(isLoading()).toBe(true);
    inventoryAnswer.next(inventory);
    expect(now(productStoreService.selectMobileSubscriptions())).toHaveLength(4);
    expect(now(productStoreService.hasProductServiceError())).toBe(false);
  });

  it('asks for the customer on a reload, and waits instead of telling the old failure', () => {
    voxiloAnswer.next(undefined);
    inventoryAnswer.error(new Error('No answer'));

    productStoreService.reloadProducts();
    // Both must be loading: the products are cleared and come back only with the customer, who is
    // asked for anew.
    expect([isLoading(), now(store.select(customerFeature.selectLoading))]).toEqual([true, true]);
  });

  it('takes a failed answer about mailboxes for no missing mailbox', () => {
    inventoryAnswer.next(inventory);
    voxiloAnswer.next(voxilo);
    // Asks for the mailbox only; the inventory stays as it was loaded.
    productStoreService.updateVoxiloProducts();
    voxiloAnswer.error(new Error('503'));
    expect(now(productStoreService.hasProductServiceError())).toBe(true);
    // The error is told, yet the tile of the earlier answer remains.
    expect(otherIds()).toEqual(['cloud', 'stackedVoxilo']);
  });

  it('forgets the products at the log-out, with the answers under way', () => {
    inventoryAnswer.next(inventory);
    voxiloAnswer.next(voxilo);
    // Starts a second load, so that there are open requests which the log-out can cancel.
    customerComes();

    store.dispatch(loggedOut());
    // `observed` is false once nobody is subscribed any more, which shows that both requests were
    // dropped. Loading is true again because the store is back at its start, without products.
    expect([inventoryAnswer.observed, voxiloAnswer.observed, isLoading()]).toEqual([false, false, true]);
  });
});
