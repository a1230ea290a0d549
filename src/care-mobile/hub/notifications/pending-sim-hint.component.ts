import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { InfoBoxLayoutComponent } from '@care-ui';
import { escapeMarkup } from '@front-end-library';
import { MobileDevice } from '../../devices/sims/device-config';
import { injectTexts } from '../../texts/texts';

/** A replacement SIM waits to be activated, on the page of its device. */
@Component({
  selector: 'care-pending-sim-hint',
  imports: [InfoBoxLayoutComponent],
  template: `
    <care-info-box-layout
      infoBoxColor="infobox-orange"
      infoBoxIcon="icon-exclamation-mark-circle"
      trackingLocation="product-hint-pending-sim"
      trackingCategory="mobile-hub"
      actionTrackingLabel="activate-replacement-sim"
      [isFixedWidth]="true"
      [infoBoxMessage]="t('INFO_BOX_MESSAGE', { deviceName: deviceName() })"
      [showButtons]="true"
      [showActionButton]="true"
      [actionButtonUrl]="linkToDevicePage()"
      [actionButtonText]="t('ACTION_BUTTON_TEXT')"
    />
  `,
})
export class PendingSimHintComponent {
  readonly device = input.required<MobileDevice>();
  /** The line's `bundleIntegrationId`. */
  readonly mobileIntegrationId = input.required<string>();

  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('HUB.PENDING_SIM');
  protected readonly deviceName = computed(() => escapeMarkup(this.device().getDisplayName()));
  protected readonly linkToDevicePage = computed(() =>
    this.urls.getDeviceAndSimMobileSubpageUrl(this.mobileIntegrationId(), this.device().iccid),
  );
}
