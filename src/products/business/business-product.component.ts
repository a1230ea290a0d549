/*
 * Shows one tracked tile that links to the business products, under a heading of its own. Its
 * address is built from the session context. The icon stands in the template twice, in two sizes,
 * and the screen width decides which of them is visible.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { HomescreenUrlFactoryService, UserStoreService } from '@care-core';
import { TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { map, take } from 'rxjs';

/** Business products are managed on the web site; this tile leads there. */
@Component({
  selector: 'care-business-product',
  imports: [TrackingDirective, TranslatePipe],
  template: `
    <section class="container group">
      <h2>{{ 'OTHER_PRODUCTS.BUSINESS_PRODUCTS.TITLE' | translate }}</h2>
      <div class="tiles">
        <a
          class="box"
          qoxTracking
          trackingAction="open"
          trackingLocation="business-hub"
          trackingProductCategory="product-listing"
          trackingLabel="business products"
          [attr.href]="businessProductUrl()"
        >
          <i class="icon icon--s3 icon-office hidden-md-up" aria-hidden="true"></i>
          <i class="icon icon--s4 icon-office hidden-sm-down" aria-hidden="true"></i>
          <span class="box__text box__title">{{ 'OTHER_PRODUCTS.BUSINESS_PRODUCTS.ALL' | translate }}</span>
        </a>
      </div>
    </section>
  `,
  styles: 'a { text-decoration: none; }',
})
export class BusinessProductComponent {
  /**
   * Has to stand above the signal below, whose initializer already reads it.
   */
  private readonly urls = inject(HomescreenUrlFactoryService);

  /**
   * Only the first session context counts; later ones leave the address as it is. Until it arrives
   * the value is undefined, and the attribute binding then leaves out the href, so the tile cannot
   * be followed yet.
   */
  protected readonly businessProductUrl = toSignal(
    inject(UserStoreService).selectLegacySessionContext().pipe(take(1), map(this.urls.createBusinessProductUrl)),
  );
}
