/*
 * Turns the asset ids of the instalment item into contracts and picks the view by their number.
 * `cardWalk` gets `loadSelected`, which filters the ids and has `loadProducts` fetch and match the
 * contracts. While there is no content the hub loader stands in; it also receives the error
 * status, and its `loadAgain` reloads the walk.
 */
import { Component, effect, inject, input, output } from '@angular/core';
import { waitingStatus } from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { first, forkJoin, map, Observable, switchMap, take } from 'rxjs';
import { InstallmentHubStackedComponent } from './installment-hub-stacked.component';
import { InstallmentHubComponent } from './installment-hub.component';
import { InstallmentProduct, InstallmentService, toInstallmentProduct } from './installment.service';

/** Loads the instalment contracts. One shows as a hub, several as a table. */
@Component({
  selector: 'care-installment-hub-wrapper',
  imports: [HubLoaderComponent, InstallmentHubComponent, InstallmentHubStackedComponent],
  template: `
    @let products = walk.content();
    @if (!products) {
      <care-hub-loader [status]="waitingStatus(walk.error())" (loadAgain)="walk.reload()" />
    } @else if (products.length === 1) {
      <care-installment-hub [product]="products[0]" />
    } @else {
      <care-installment-hub-stacked
        [installmentProducts]="products"
        (installmentItemSelected)="installmentItemSelected.emit($event)"
      />
    }
  `,
})
export class InstallmentHubWrapperComponent {
  /** Without it, all contracts. */
  readonly selectedIntegrationId = input<string | null>();
  readonly installmentItemSelected = output<InstallmentProduct>();

  private readonly installmentService = inject(InstallmentService);
  private readonly tracker = injectTracker('installment-hub', 'installment');

  protected readonly waitingStatus = waitingStatus;
  /**
   * A missing id becomes an empty string, which `loadSelected` reads as no filter.
   */
  protected readonly walk = cardWalk({
    subject: () => this.selectedIntegrationId() ?? '',
    load: (selectedId) => this.loadSelected(selectedId),
  });

  constructor() {
    effect(() => {
      if (this.walk.error()) this.tracker.track('view', 'error');
    });
  }

  private loadSelected(selectedId: string): Observable<InstallmentProduct[]> {
    // `take(1)` ends the source after the first item. Without it an empty result would leave
    // `first` waiting for a later item instead of failing.
    return this.installmentService.getInstallmentItem().pipe(
      take(1),
      map((item) => item?.assetIds?.filter((id) => !selectedId || id === selectedId) ?? []),
      switchMap((ids) => this.loadProducts(ids)),
      // Fails when there is no contract to show.
      first((products) => products.length > 0),
    );
  }

  private loadProducts(ids: string[]): Observable<InstallmentProduct[]> {
    // One failing request fails the whole list, and an empty `ids` completes without a value,
    // which `first` above turns into an error.
    return forkJoin(ids.map((id) => this.installmentService.getInstallmentDetails(id))).pipe(
      map((contracts) =>
        ids.flatMap((id) => {
          // Matched by id, not by position. An answer about another contract is dropped: of A, B
          // and C with B's naming another id, A and C remain, in the order of `ids`.
          const contract = contracts.find((contract) => contract?.externalReferenceNumber === id);
          return contract ? toInstallmentProduct(id, contract) : [];
        }),
      ),
    );
  }
}
