import { Component, computed, effect, inject, input, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComponentStatus, injectWithVcn } from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { CUSTOMER_BACK, injectTracker, isSame } from '@front-end-library';
import { catchError, EMPTY, Observable, startWith, switchMap, tap } from 'rxjs';
import { MyVaultoHubComponent } from './hub/my-vaulto-hub.component';
import { MyVaultoUtilService } from './my-vaulto-util.service';
import { MyVaultoEntry, MyVaultoOverview, MyVaultoService } from './my-vaulto.service';
import { MyVaultoHubStackedComponent } from './stacked/my-vaulto-hub-stacked.component';

/** Loads the overview, and again when the customer is back. It shows the hub of the only or the selected entry, or else the table of all. */
@Component({
  selector: 'care-my-vaulto-hub-wrapper',
  imports: [HubLoaderComponent, MyVaultoHubComponent, MyVaultoHubStackedComponent],
  template: `
    @let overview = myVaultoOverview();
    @if (!overview) {
      <care-hub-loader [status]="myVaultoOverviewStatus()" />
    } @else if (util.hasMultipleEntities(overview, selectedProductId(), selectedAllowanceId())) {
      <care-my-vaulto-hub-stacked
        [myVaultoOverview]="overview"
        (myVaultoItemSelected)="myVaultoItemSelected.emit($event)"
      />
    } @else if (!isMissing()) {
      <care-my-vaulto-hub
        [myVaultoProduct]="getSingleProduct()"
        [myVaultoAllowance]="getSingleAllowance()"
        [isOnboarding]="util.isOnboarding(overview)"
      />
    }
  `,
})
export class MyVaultoHubWrapperComponent {
  readonly selectedProductId = input<string | null>();
  readonly selectedAllowanceId = input<string | null>();
  readonly myVaultoItemSelected = output<MyVaultoEntry>();
  /** The overview is there and lacks the selected entry. */
  readonly missing = output<void>();

  private readonly withVcn = injectWithVcn();
  private readonly myVaultoService = inject(MyVaultoService);
  private readonly tracker = injectTracker('myvaulto-hub', 'myvaulto');

  protected readonly util = inject(MyVaultoUtilService);
  protected readonly myVaultoOverviewStatus = signal(ComponentStatus.LOADING);
  protected readonly myVaultoOverview = toSignal(
    inject(CUSTOMER_BACK).pipe(
      startWith(undefined),
      switchMap(() => this.loadMyVaultoOverviewData()),
    ),
    { equal: isSame },
  );

  protected readonly getSingleProduct = computed(() => {
    const [overview, id] = [this.myVaultoOverview(), this.selectedProductId()];
    if (!this.util.isSingleProduct(overview, id)) return undefined;
    return overview?.myVaultoProducts?.find(({ myVaultoIdentifier }) => !id || myVaultoIdentifier === id);
  });

  protected readonly getSingleAllowance = computed(() => {
    const [overview, id] = [this.myVaultoOverview(), this.selectedAllowanceId()];
    if (!this.util.isSingleAllowance(overview, id)) return undefined;
    return overview?.myVaultoAllowances?.find(({ allowanceSubscriptionId }) => !id || allowanceSubscriptionId === id);
  });

  protected readonly isMissing = computed(() => {
    const lacksProduct = !!this.selectedProductId() && !this.getSingleProduct();
    const lacksAllowance = !!this.selectedAllowanceId() && !this.getSingleAllowance();
    return !!this.myVaultoOverview() && (lacksProduct || lacksAllowance);
  });

  constructor() {
    effect(() => {
      if (this.isMissing()) this.missing.emit();
    });
  }

  private loadMyVaultoOverviewData(): Observable<MyVaultoOverview> {
    return this.withVcn((vcn) => this.myVaultoService.getMyVaultoOverview(vcn)).pipe(
      tap(() => this.myVaultoOverviewStatus.set(ComponentStatus.DEFAULT)),
      catchError(() => {
        if (this.myVaultoOverviewStatus() === ComponentStatus.DEFAULT) return EMPTY;

        this.myVaultoOverviewStatus.set(ComponentStatus.ERROR);
        this.tracker.track('view', 'error');
        return EMPTY;
      }),
    );
  }
}
