import { Component, inject } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { CareTrackingService, DashboardTitleService, ProductStoreService, skipEmpty } from '@care-core';
import { LoaderComponent, ProductsLoadErrorComponent } from '@care-ui';
import { SubpageSpotLightOverlayComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap, tap } from 'rxjs';
import { OutgoingNumberComponent } from './outgoing-number.component';

/** Which calls reach a number, and what called parties see. */
@Component({
  selector: 'care-barring-subpage',
  imports: [
    LoaderComponent,
    OutgoingNumberComponent,
    ProductsLoadErrorComponent,
    SubpageSpotLightOverlayComponent,
    TranslatePipe,
  ],
  template: `
    @if (item(); as item) {
      <div class="container">
        <h2>{{ 'TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.SUBHEADINGS.OUTGOING_CALLS' | translate }}</h2>
        <div class="grid">
          <care-outgoing-number class="col-md-6 col-lg-4 col-xl-3" [item]="item" />
        </div>
      </div>
      <qox-subpage-spot-light-overlay class="hidden-sm-down" aria-hidden="true" />
    } @else if (isLoading()) {
      <care-loader />
    } @else if (hasFailed()) {
      <care-products-load-error />
    }
  `,
  styles: `
    .container,
    care-loader {
      margin-block: var(--space-6);
    }

    care-loader {
      display: block;
    }

    h2 {
      margin-bottom: 10px;
    }
  `,
})
export class BarringSubpageComponent {
  private readonly productStoreService = inject(ProductStoreService);
  private readonly dashboardTitleService = inject(DashboardTitleService);

  protected readonly isLoading = toSignal(this.productStoreService.isLoading());
  protected readonly hasFailed = toSignal(this.productStoreService.selectGorvProductsError());
  protected readonly item = toSignal(
    inject(ActivatedRoute).paramMap.pipe(
      switchMap((parameters) =>
        this.productStoreService.selectWirelineItemByItemIntegrationId(parameters.get('id') ?? ''),
      ),
    ),
  );

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'telephony/call-barring');
    toObservable(this.item)
      .pipe(
        skipEmpty(),
        tap(({ id }) => this.productStoreService.setSelectedItemId(id)),
        switchMap(({ description }) =>
          this.dashboardTitleService.setTitleWithPhoneNumber(
            'TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.TITLE',
            description,
          ),
        ),
        takeUntilDestroyed(),
      )
      .subscribe();
  }
}
