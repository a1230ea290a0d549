/*
 * Shows a group of tiles for each bundle, headed by its city and location. The bundles come from
 * the product store as a signal; the methods filter and judge their items for the template.
 * Selecting a tile leads to the hub page for the type of that product, with the product and its
 * bundle in the query.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { BundleModel, ItemModel, ItemStatus, ProductStoreService, ProductType } from '@care-core';
import { StateIconComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { isPlexo } from '../tile/product-kinds';
import { ProductTileComponent } from '../tile/product-tile.component';

/** The fixed-line products, by place. */
@Component({
  selector: 'kiv-bundle-products',
  imports: [ProductTileComponent, StateIconComponent, TranslatePipe],
  template: `
    @for (bundle of bundles(); track $index) {
      <section class="container group">
        <h2>
          {{ bundle.city | translate }}{{ bundle.location && ',' }} <br class="hidden-sm-down" />{{ bundle.location }}
        </h2>
        <div class="tiles">
          @for (item of getProducts(bundle); track $index) {
            <care-product-tile
              [product]="item"
              [hasChevron]="!isBundleTypePlexo(bundle)"
              [showState]="shouldShowState(item)"
              [hasAlert]="shouldShowState(item)"
              (onItemSelect)="productSelected(bundle, $event)"
            >
              <care-state-icon stateTemplate [product]="item" />
            </care-product-tile>
          }
        </div>
      </section>
    }
  `,
})
export class BundleProductsComponent {
  private readonly router = inject(Router);
  protected readonly bundles = toSignal(inject(ProductStoreService).selectBundleSubscriptions());

  /**
   * Leaves out the item that stands for the bundle itself. The result is a new array at each check
   * of the view; the template tracks by index, so the tiles are kept all the same.
   */
  protected getProducts({ items }: BundleModel): ItemModel[] {
    return items.filter(({ productType }) => productType !== ProductType.BUNDLE);
  }

  /** Business products have their pages on the web. */
  protected isBundleTypePlexo({ items }: BundleModel): boolean {
    // One such item is enough to take the chevron from all tiles of the bundle.
    return items.some(isPlexo);
  }

  /**
   * Decides both the state icon and the alert of a tile, so they appear together and only for
   * suspended or blocked products.
   */
  protected shouldShowState({ status }: ItemModel): boolean {
    return status === ItemStatus.SUSPENDED || status === ItemStatus.BLOCKED;
  }

  /**
   * The type is used twice: in lower case it names the route, so a type "ABC" leads to /abc-hub,
   * and unchanged it goes into the query. City and location are joined without a separator to
   * identify the bundle.
   */
  protected productSelected({ city, location }: BundleModel, { id, productType }: ItemModel): void {
    void this.router.navigate([`/${productType.toLowerCase()}-hub`], {
      queryParams: { hub: id, bundleId: encodeURI(city + location), productType },
    });
  }
}
