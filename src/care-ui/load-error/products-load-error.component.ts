import { booleanAttribute, Component, inject, input } from '@angular/core';
import { ProductStoreService } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** Stands where products would, when they could not be loaded. */
@Component({
  selector: 'care-products-load-error',
  imports: [TranslatePipe],
  template: `
    <section class="statement" role="alert">
      <span class="statement__icon statement__icon--broken">
        <i class="icon icon-robot-confused" aria-hidden="true"></i>
      </span>
      <h2>{{ (partly() ? 'PRODUCTS_LOAD_ERROR.TITLE_PARTLY' : 'PRODUCTS_LOAD_ERROR.TITLE') | translate }}</h2>
      <p>{{ 'PRODUCTS_LOAD_ERROR.TEXT' | translate }}</p>
      <button class="button" type="button" (click)="loadAgain()">
        {{ 'PRODUCTS_LOAD_ERROR.BUTTON' | translate }}
      </button>
    </section>
  `,
  styles: ':host([partly]) .statement { padding-block: var(--space-6); }',
})
export class ProductsLoadErrorComponent {
  /** The products that did load stand below. */
  readonly partly = input(false, { transform: booleanAttribute });

  private readonly productStoreService = inject(ProductStoreService);

  protected loadAgain(): void {
    this.productStoreService.reloadProducts();
  }
}
