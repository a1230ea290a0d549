import { Component, computed, effect, inject, input, output, untracked } from '@angular/core';
import { injectWithVcn, waitingStatus } from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { MyVaultoHubComponent } from './hub/my-vaulto-hub.component';
import { MyVaultoUtilService } from './my-vaulto-util.service';
import { MyVaultoEntry, MyVaultoProduct, MyVaultoService } from './my-vaulto.service';
import { MyVaultoHubStackedComponent } from './stacked/my-vaulto-hub-stacked.component';

/** Loads the overview. It shows the hub of the only or the selected entry, or else the table of all. */
@Component({
  selector: 'care-my-vaulto-hub-wrapper',
  imports: [HubLoaderComponent, MyVaultoHubComponent, MyVaultoHubStackedComponent],
  template: `
    @let overview = walk.content();
    @if (!overview) {
      <care-hub-loader [status]="waitingStatus(walk.error())" (loadAgain)="walk.reload()" />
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
  /** The overview is there and lacks the selected entry. Its allowance may have become an account. */
  readonly missing = output<MyVaultoProduct | undefined>();

  private readonly withVcn = injectWithVcn();
  private readonly myVaultoService = inject(MyVaultoService);
  private readonly tracker = injectTracker('myvaulto-hub', 'myvaulto');

  protected readonly util = inject(MyVaultoUtilService);
  protected readonly waitingStatus = waitingStatus;
  protected readonly walk = cardWalk({
    subject: () => 'my-vaulto',
    load: () => this.withVcn((vcn) => this.myVaultoService.getMyVaultoOverview(vcn)),
  });

  protected readonly getSingleProduct = computed(() => {
    const [overview, id] = [this.walk.content(), this.selectedProductId()];
    if (!this.util.isSingleProduct(overview, id)) return undefined;
    return overview?.myVaultoProducts?.find(({ myVaultoIdentifier }) => !id || myVaultoIdentifier === id);
  });

  protected readonly getSingleAllowance = computed(() => {
    const [overview, id] = [this.walk.content(), this.selectedAllowanceId()];
    if (!this.util.isSingleAllowance(overview, id)) return undefined;
    return overview?.myVaultoAllowances?.find(({ allowanceSubscriptionId }) => !id || allowanceSubscriptionId === id);
  });

  protected readonly isMissing = computed(() => {
    const lacksProduct = !!this.selectedProductId() && !this.getSingleProduct();
    const lacksAllowance = !!this.selectedAllowanceId() && !this.getSingleAllowance();
    return !!this.walk.content() && (lacksProduct || lacksAllowance);
  });

  private readonly successor = computed(() =>
    this.walk
      .content()
      ?.myVaultoProducts?.find(({ allowanceSubscriptionId: id }) => !!id && id === this.selectedAllowanceId()),
  );

  constructor() {
    effect(() => {
      if (this.isMissing()) this.missing.emit(untracked(this.successor));
    });
    effect(() => {
      if (this.walk.error()) this.tracker.track('view', 'error');
    });
  }
}
