import { Component, computed, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CarePhoneNumberFormattedPipe, ItemModel, requireVcn, sideAnswer } from '@care-core';
import { HubComponent, LoaderComponent } from '@care-ui';
import { map, startWith, switchMap, timer } from 'rxjs';
import { DeviceConfig } from '../../devices/sims/device-config';
import { A_MOMENT } from '../../hub/a-moment';
import { PendingSimHintsComponent } from '../../hub/notifications/pending-sim-hints.component';
import { QuickActionComponent } from '../../hub/widgets/quick-action.component';
import { injectTexts } from '../../texts/texts';
import { PrepaidUsageStoreService } from '../prepaid-usage-store.service';
import { BalanceWidgetComponent } from './balance-widget.component';
import { PrepaidHubLinksComponent } from './prepaid-hub-links.component';
import { PrepaidHubUsageComponent } from './prepaid-hub-usage.component';
import { PrepaidOptionsWidgetComponent } from './prepaid-options-widget.component';

/** One prepaid line at a glance. Each card loads what it shows. All wait a moment for the usage, which stands first. */
@Component({
  selector: 'care-prepaid-mobile-hub',
  imports: [
    BalanceWidgetComponent,
    CarePhoneNumberFormattedPipe,
    HubComponent,
    LoaderComponent,
    PendingSimHintsComponent,
    PrepaidHubLinksComponent,
    PrepaidHubUsageComponent,
    PrepaidOptionsWidgetComponent,
    QuickActionComponent,
  ],
  templateUrl: './prepaid-mobile-hub.component.html',
  styles: `
    care-pending-sim-hints {
      margin-bottom: var(--space-5);
    }

    /* Pushes no other card away */
    .late {
      order: 1;
    }
  `,
})
export class PrepaidMobileHubComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly vcn = input<string>();
  readonly devices = input<DeviceConfig | null>();

  private readonly prepaidUsageStoreService = inject(PrepaidUsageStoreService);

  protected readonly t = injectTexts('HUB');
  protected readonly bundleIntegrationId = computed(() => this.mobileItem().bundleIntegrationId);

  /** Null when it cannot be had. */
  private readonly packages = sideAnswer(
    this.bundleIntegrationId,
    (id) => this.prepaidUsageStoreService.checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id),
    { ifFailed: () => null },
  );
  /** Whether it came after the moment, when the other cards stood already; undefined until that is over. */
  protected readonly isUsageLate = toSignal(
    toObservable(this.bundleIntegrationId).pipe(
      switchMap(() =>
        timer(A_MOMENT).pipe(
          map(() => this.packages() === undefined),
          startWith(undefined),
        ),
      ),
    ),
  );
  protected readonly isWaiting = computed(() => this.packages() === undefined && this.isUsageLate() === undefined);
  /** The usage card has packages to show, or a failure. */
  protected readonly isPrepaidUsageDataLoaded = computed(() => this.packages() === null || !!this.packages()?.length);
}
