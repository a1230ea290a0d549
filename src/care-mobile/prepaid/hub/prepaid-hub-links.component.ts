/*
 * Builds the addresses of a prepaid line's subpages and hands them to the shared link rows,
 * together with the phone number and the device data. The addresses depend on the line id alone,
 * so new device data leaves them as they are, while another line yields a new set.
 */
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { DeviceConfig } from '../../devices/sims/device-config';
import { HubLinkRowsComponent } from '../../hub/links/hub-link-rows.component';
import { PrepaidMobileHubLinksModel } from '../../hub/links/hub-rows';

/** The subpages of a prepaid line; every customer gets all of them. */
@Component({
  selector: 'care-prepaid-hub-links',
  imports: [HubLinkRowsComponent],
  template: `
    @if (bundleIntegrationId()) {
      <care-hub-link-rows
        trackingProductCategory="prepaid-hub"
        [phoneNumber]="mobilePhoneNumberE164()"
        [bundleIntegrationId]="bundleIntegrationId()"
        [links]="links()"
        [deviceConfig]="deviceConfig()"
        [hasPendingDevices]="hasPendingDevices()"
      />
    }
  `,
})
export class PrepaidHubLinksComponent {
  readonly mobilePhoneNumberE164 = input.required<string>();
  /**
   * Required, yet it may be empty: the template then draws no rows.
   */
  readonly bundleIntegrationId = input.required<string>();
  readonly deviceConfig = input<DeviceConfig | null>();
  readonly hasPendingDevices = input(false, { transform: booleanAttribute });

  private readonly urls = inject(DashboardUrlFactoryService);

  /**
   * The declared return type makes the compiler compare the keys with the model of the rows, so a
   * mistyped or surplus key fails the build.
   */
  protected readonly links = computed((): PrepaidMobileHubLinksModel => {
    const id = this.bundleIntegrationId();
    return {
      prepaidInfosSubpage: this.urls.getPrepaidInfosMobileSubpageUrl(id),
      prepaidPackagesSubpage: this.urls.getPrepaidPackagesMobileSubpageUrl(id),
      currentUsageSubpage: this.urls.getPrepaidCurrentUsageMobileSubpageUrl(id),
      mobilePaymentLink: this.urls.getMobilePaymentSubpageUrl(id),
      voxiloSubpage: this.urls.getVoxiloMobileSubpageUrl(id),
      barringSubpage: this.urls.getBarringMobileSubpageUrl(id),
    };
  });
}
