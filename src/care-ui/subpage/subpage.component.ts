import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ProductStoreService } from '@care-core';
import { SubpageSpotLightOverlayComponent } from '@front-end-library';
import { ProductsLoadErrorComponent } from '../load-error/products-load-error.component';
import { LoaderComponent } from '../waiting/loader.component';

/** The frame of a page about one product: its content once the product is found, until then the reason why not. */
@Component({
  selector: 'care-subpage',
  imports: [LoaderComponent, ProductsLoadErrorComponent, SubpageSpotLightOverlayComponent],
  template: `
    @if (item()) {
      <div class="page container"><ng-content /></div>
      <qox-subpage-spot-light-overlay class="hidden-sm-down" aria-hidden="true" />
    } @else if (isLoading()) {
      <care-loader class="page" />
    } @else if (hasFailed()) {
      <care-products-load-error />
    }
  `,
  styleUrl: './subpage.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class SubpageComponent {
  readonly item = input.required<unknown>();

  private readonly productStoreService = inject(ProductStoreService);
  protected readonly isLoading = toSignal(this.productStoreService.isLoading());
  protected readonly hasFailed = toSignal(this.productStoreService.selectGorvProductsError());
}
