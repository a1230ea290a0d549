import { Component, computed, effect, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ProductStoreService } from '@care-core';
import { LoaderComponent, ProductsLoadErrorComponent } from '@care-ui';

/** The frame of a page that places a hub: the hub once its product is found, until then the reason why not. */
@Component({
  selector: 'kiv-hub-page',
  imports: [LoaderComponent, ProductsLoadErrorComponent],
  template: `
    @if (product()) {
      <ng-content />
    } @else if (isWaiting()) {
      <care-loader class="page" />
    } @else if (hasFailed()) {
      <care-products-load-error />
    }
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class HubPageComponent {
  /** What `hubProduct` gives. */
  readonly product = input.required<unknown>();
  /** The products are there, and the address names none of them. The page stays empty. */
  readonly missing = output<void>();

  private readonly productStoreService = inject(ProductStoreService);
  private readonly isLoading = toSignal(this.productStoreService.isLoading());
  protected readonly hasFailed = toSignal(this.productStoreService.selectGorvProductsError());
  protected readonly isWaiting = computed(() => this.isLoading() || this.product() === undefined);

  constructor() {
    effect(() => {
      if (!this.product() && !this.isWaiting() && !this.hasFailed()) this.missing.emit();
    });
  }
}
