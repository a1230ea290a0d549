import { Component, DestroyRef, inject, input, OnInit, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ComponentStatus } from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { CUSTOMER_BACK, injectTracker, isSame } from '@front-end-library';
import { catchError, EMPTY, first, forkJoin, map, Observable, startWith, switchMap, take } from 'rxjs';
import { InstallmentHubStackedComponent } from './installment-hub-stacked.component';
import { InstallmentHubComponent } from './installment-hub.component';
import { InstallmentProduct, InstallmentService, toInstallmentProduct } from './installment.service';

/** Loads the instalment contracts, and again when the customer is back. One shows as a hub, several as a table. */
@Component({
  selector: 'care-installment-hub-wrapper',
  imports: [HubLoaderComponent, InstallmentHubComponent, InstallmentHubStackedComponent],
  template: `
    @let products = installmentProducts();
    @if (!products) {
      <care-hub-loader [status]="installmentStatus()" />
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
export class InstallmentHubWrapperComponent implements OnInit {
  /** Without it, all contracts. */
  readonly selectedIntegrationId = input<string | null>();
  readonly installmentItemSelected = output<InstallmentProduct>();

  private readonly installmentService = inject(InstallmentService);
  private readonly customerBack = inject(CUSTOMER_BACK);
  private readonly destroyRef = inject(DestroyRef);
  private readonly tracker = injectTracker('installment-hub', 'installment');

  protected readonly installmentStatus = signal(ComponentStatus.LOADING);
  protected readonly installmentProducts = signal<InstallmentProduct[] | undefined>(undefined, { equal: isSame });

  ngOnInit(): void {
    this.customerBack
      .pipe(
        startWith(undefined),
        switchMap(() => this.loadSelected()),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((products) => this.installmentProducts.set(products));
  }

  private loadSelected(): Observable<InstallmentProduct[]> {
    const selectedId = this.selectedIntegrationId();
    return this.installmentService.getInstallmentItem().pipe(
      take(1),
      map((item) => item?.assetIds?.filter((id) => !selectedId || id === selectedId) ?? []),
      switchMap((ids) => this.loadProducts(ids)),
      // Fails when there is no contract to show.
      first((products) => products.length > 0),
      catchError(() => {
        if (this.installmentProducts()) return EMPTY;

        this.installmentStatus.set(ComponentStatus.ERROR);
        this.tracker.track('view', 'error');
        return EMPTY;
      }),
    );
  }

  private loadProducts(ids: string[]): Observable<InstallmentProduct[]> {
    return forkJoin(ids.map((id) => this.installmentService.getInstallmentDetails(id))).pipe(
      map((contracts) =>
        ids.flatMap((id) => {
          const contract = contracts.find((contract) => contract?.externalReferenceNumber === id);
          return contract ? toInstallmentProduct(id, contract) : [];
        }),
      ),
    );
  }
}
