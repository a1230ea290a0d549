/*
 * Puts the cards of one prepaid line together and works out when they may appear. The line id is
 * taken from the item, and the packages are asked for here as well as in the cards, because their
 * arrival decides how long to wait and whether the usage card has anything to show. Usage and
 * devices each have a signal for being late.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { CarePhoneNumberFormattedPipe, ItemModel, requireVcn, sideAnswer } from '@care-core';
import { HubComponent, LoaderComponent } from '@care-ui';
import { DeviceConfig } from '../../devices/sims/device-config';
import { isLate } from '../../hub/is-late';
import { PendingSimHintsComponent } from '../../hub/notifications/pending-sim-hints.component';
import { QuickActionComponent } from '../../hub/widgets/quick-action.component';
import { injectTexts } from '../../texts/texts';
import { PrepaidUsageStoreService } from '../prepaid-usage-store.service';
import { BalanceWidgetComponent } from './balance-widget.component';
import { PrepaidHubLinksComponent } from './prepaid-hub-links.component';
import { PrepaidHubUsageComponent } from './prepaid-hub-usage.component';
import { PrepaidOptionsWidgetComponent } from './prepaid-options-widget.component';

/** One prepaid line at a glance. Each card loads what it shows. All wait a moment for what stands above them. */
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

    .hub-columns + care-pending-sim-hints {
      margin-block: var(--space-4) 0;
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

  /**
   * The same service that the usage card and the packages card load from.
   */
  private readonly prepaidUsageStoreService = inject(PrepaidUsageStoreService);

  protected readonly t = injectTexts('HUB');
  /**
   * An item that is replaced by one with the same id gives an equal value here, so nothing that
   * depends on the id starts again.
   */
  protected readonly bundleIntegrationId = computed(() => this.mobileItem().bundleIntegrationId);

  /** Null when it cannot be had. */
  private readonly packages = sideAnswer(
    this.bundleIntegrationId,
    (id) => this.prepaidUsageStoreService.checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id),
    { ifFailed: () => null },
  );
  protected readonly isUsageLate = isLate(this.bundleIntegrationId, this.packages);
  protected readonly areDevicesLate = isLate(this.bundleIntegrationId, this.devices);
  /**
   * Waiting lasts while it is undecided whether the usage is late and either packages or devices
   * are missing. A failed usage request gives null, which counts as an answer; an empty list does
   * too. Devices differ: null and undefined both keep the hub waiting.
   */
  protected readonly isWaiting = computed(
    () => this.isUsageLate() === undefined && (this.packages() === undefined || !this.devices()),
  );
  /** The usage card has packages to show, or a failure. */
  protected readonly isPrepaidUsageDataLoaded = computed(() => this.packages() === null || !!this.packages()?.length);
  /**
   * Starts as true, so a quick action counts as present until the contrary is known.
   */
  protected readonly hasQuickAction = signal(true);
}
