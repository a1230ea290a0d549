/*
 * Shows a card for ordering a further TV box while the home has fewer than five. A press goes
 * through the card's walk: the customer number and the selected product are read from the stores,
 * the product's TV details are requested with them, and the order link in the answer is opened. A
 * missing selection, product, bundle or link has its own message in the chain.
 */
import { Component, computed, inject, input } from '@angular/core';
import {
  CustomerStoreService,
  ProductStoreService,
  required,
  UrlService,
  WirelineDrawerDetailsService,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { combineLatest, map, Observable, switchMap, take } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { SettopBox } from './settop-box.service';

const MAXIMUM_NUMBER_OF_SETTOP_BOXES = 5;

/** Leads to the order of a further box for the selected TV product. */
@Component({
  selector: 'care-additional-box',
  imports: [CARD_KIT],
  template: `
    @if (showOrderTvBoxCard()) {
      <qox-card [qoxTracker]="tracker" [currentState]="walk.state()">
        <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
        <p card-content qoxTracking trackingMode="view" trackingLabel="show-stream-widget">
          {{ t('CONTENT') }}
        </p>
        <qox-card-button
          button-section
          qoxTracking
          trackingLabel="order"
          [buttonText]="t('BUTTON_ADD_BOX')"
          (onButtonClick)="orderTvBox()"
        />
        <care-card-error card-error tracked [optionalHttpErrorResponse]="walk.error()" (onClose)="walk.close()" />
      </qox-card>
    }
  `,
})
export class AdditionalBoxComponent {
  readonly settopBoxes = input<SettopBox[]>();

  private readonly productStoreService = inject(ProductStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly detailsService = inject(WirelineDrawerDetailsService);
  private readonly urlService = inject(UrlService);

  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.ADDITIONAL_BOX');
  protected readonly tracker = injectTracker('tile-tv-stream', 'box-inventory');
  protected readonly walk = cardWalk({ subject: () => 'additional box' });
  /**
   * An undefined list counts as zero boxes, so this alone doesn't tell a home without boxes from a
   * list that isn't known. Four boxes still show the card, five hide it.
   */
  protected readonly showOrderTvBoxCard = computed(
    () => (this.settopBoxes()?.length ?? 0) < MAXIMUM_NUMBER_OF_SETTOP_BOXES,
  );

  protected orderTvBox(): void {
    // The link is fetched only on a press, and the browser leaves the page only when done receives
    // it.
    this.walk.ask({
      send: () => this.getOrderLink(),
      errorState: CardState.INITIAL_ERROR,
      done: (link) => this.urlService.navigateToUrl(link),
    });
  }

  /**
   * combineLatest waits for both the customer number and the product; until each has arrived, no
   * details are requested.
   */
  private getOrderLink(): Observable<string> {
    return combineLatest([this.customerStoreService.requireCustomerVcn(), this.getSelectedProduct()]).pipe(
      switchMap(([vcn, { item, bundle }]) =>
        this.detailsService.getWirelineTvDetails(vcn, item, bundle.bundleAdditionalParameters),
      ),
      map(({ orderNewTvBoxLink }) => required(orderNewTvBoxLink, 'No box can be ordered for this product')),
    );
  }

  /**
   * Goes from the selected id to the item and from its parentId to the bundle, since the details
   * request needs both. take(1) ends the chain after the first complete pair, so a later change in
   * the product store doesn't start another request.
   */
  private getSelectedProduct() {
    const products = this.productStoreService;
    return products.selectSelectedItemId().pipe(
      switchMap((id) => products.selectWirelineItemByItemIntegrationId(required(id, 'No product is selected'))),
      map((item) => required(item, 'The customer has no such product')),
      switchMap((item) =>
        products
          .selectBundleModelByBundleItemId(item.parentId)
          .pipe(map((bundle) => ({ item, bundle: required(bundle, 'The product has no bundle') }))),
      ),
      take(1),
    );
  }
}
