import { Component, computed, inject, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe, ItemModel, requireVcn, sideAnswer } from '@care-core';
import { HubComponent } from '@care-ui';
import { DeviceConfig } from '../../devices/sims/device-config';
import { PrepaidUsageStoreService } from '../../prepaid/prepaid-usage-store.service';
import { injectTexts } from '../../texts/texts';
import { PrepaidHubLinksComponent } from '../links/prepaid-hub-links.component';
import { PendingSimHintsComponent } from '../notifications/pending-sim-hints.component';
import { QuickActionComponent } from '../widgets/quick-action.component';
import { BalanceWidgetComponent } from './balance-widget.component';
import { PrepaidHubUsageComponent } from './prepaid-hub-usage.component';
import { PrepaidOptionsWidgetComponent } from './prepaid-options-widget.component';

/** One prepaid line at a glance. Each card loads what it shows, and none waits for another. */
@Component({
  selector: 'care-prepaid-mobile-hub',
  imports: [
    BalanceWidgetComponent,
    CarePhoneNumberFormattedPipe,
    HubComponent,
    PendingSimHintsComponent,
    PrepaidHubLinksComponent,
    PrepaidHubUsageComponent,
    PrepaidOptionsWidgetComponent,
    QuickActionComponent,
  ],
  templateUrl: './prepaid-mobile-hub.component.html',
  styles: 'care-pending-sim-hints { margin-bottom: var(--space-5); }',
})
export class PrepaidMobileHubComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly vcn = input<string>();
  readonly devices = input<DeviceConfig | null>();

  private readonly usage = inject(PrepaidUsageStoreService);

  protected readonly t = injectTexts('HUB');
  protected readonly bundleIntegrationId = computed(() => this.mobileItem().bundleIntegrationId);

  private readonly numberOfPackages = sideAnswer(this.bundleIntegrationId, (id) =>
    this.usage.getNumberOfPrepaidPackages(requireVcn(this.vcn()), id),
  );
  private readonly usageError = sideAnswer(this.bundleIntegrationId, (id) =>
    this.usage.hasPrepaidUsageServiceError(id),
  );
  /** The usage card has packages to show, or a failure. */
  protected readonly isPrepaidUsageDataLoaded = computed(() => !!this.numberOfPackages() || !!this.usageError());
}
