import { Component, computed, effect, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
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
  /** What takes the place of the page when the products are there and the address names none of them. */
  readonly instead = input('/products');

  private readonly productStoreService = inject(ProductStoreService);
  private readonly isLoading = toSignal(this.productStoreService.isLoading());
  protected readonly hasFailed = toSignal(this.productStoreService.selectGorvProductsError());
  protected readonly isWaiting = computed(() => this.isLoading() || this.product() === undefined);

  constructor() {
    const router = inject(Router);
    effect(() => {
      if (this.product() || this.isWaiting() || this.hasFailed()) return;
      void router.navigateByUrl(this.instead(), { replaceUrl: true });
    });
  }
}
