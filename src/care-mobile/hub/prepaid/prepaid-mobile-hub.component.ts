import { Component, computed, inject, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe, ItemModel, requireVcn, sideAnswer } from '@care-core';
import { HubComponent, LoaderComponent } from '@care-ui';
import { catchError, map, merge, of, take, timer } from 'rxjs';
import { DeviceConfig } from '../../devices/sims/device-config';
import { PrepaidUsageStoreService } from '../../prepaid/prepaid-usage-store.service';
import { injectTexts } from '../../texts/texts';
import { A_MOMENT } from '../a-moment';
import { PrepaidHubLinksComponent } from '../links/prepaid-hub-links.component';
import { PendingSimHintsComponent } from '../notifications/pending-sim-hints.component';
import { QuickActionComponent } from '../widgets/quick-action.component';
import { BalanceWidgetComponent } from './balance-widget.component';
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

  private readonly usage = inject(PrepaidUsageStoreService);

  protected readonly t = injectTexts('HUB');
  protected readonly bundleIntegrationId = computed(() => this.mobileItem().bundleIntegrationId);

  private readonly numberOfPackages = sideAnswer(this.bundleIntegrationId, (id) =>
    this.usage.getNumberOfPrepaidPackages(requireVcn(this.vcn()), id),
  );
  private readonly usageError = sideAnswer(this.bundleIntegrationId, (id) =>
    this.usage.hasPrepaidUsageServiceError(id),
  );
  /** Undefined until the usage is there or the moment is over. */
  protected readonly isUsageInTime = sideAnswer(this.bundleIntegrationId, (id) =>
    merge(
      this.usage.checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id).pipe(
        map(() => true),
        catchError(() => of(true)),
      ),
      timer(A_MOMENT).pipe(map(() => false)),
    ).pipe(take(1)),
  );
  /** The usage card has packages to show, or a failure. */
  protected readonly isPrepaidUsageDataLoaded = computed(() => !!this.numberOfPackages() || !!this.usageError());
}
