import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  createPhoneNumberModel,
  DashboardUrlFactoryService,
  injectLateLink,
  TechSupportUrlFactoryService,
  UserStoreService,
} from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker, TrackerDirective } from '@front-end-library';
import { tap } from 'rxjs';
import { DeviceConfig } from '../../devices/sims/device-config';
import { injectTexts } from '../../texts/texts';
import { HubLinks, hubRows } from './hub-rows';

/** The links of any mobile line: its devices, the subpages that it is given, and the support. */
@Component({
  selector: 'care-hub-link-rows',
  imports: [LinkComponent, TrackerDirective],
  templateUrl: './hub-link-rows.component.html',
})
export class HubLinkRowsComponent {
  readonly phoneNumber = input.required<string>();
  readonly bundleIntegrationId = input.required<string>();
  readonly links = input.required<HubLinks>();
  readonly trackingProductCategory = input.required<string>();
  /** Only their number waits for it: the page of the devices finds the main one itself. */
  readonly deviceConfig = input<DeviceConfig | null>();
  readonly hasPendingDevices = input(false);
  /** A line for data has no calls to bar. */
  readonly isMobileDataWidget = input(false);

  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly supportUrls = inject(TechSupportUrlFactoryService);
  private readonly open = injectLateLink();

  protected readonly t = injectTexts('HUB');
  protected readonly tracker = injectTracker('hub-navigation', this.trackingProductCategory);
  protected readonly isAgent = toSignal(inject(UserStoreService).isAgent(), { initialValue: false });
  protected readonly technicalSupportLink = this.supportUrls.getTechnicalSupportAssuranceUrlMobile;

  protected readonly numberOfDevices = computed(() => this.deviceConfig()?.devices.length ?? 0);
  protected readonly deviceAndSimSubpage = computed(() =>
    this.dashboardUrls.getDeviceAndSimMobileSubpageUrl(
      this.bundleIntegrationId(),
      this.deviceConfig()?.getMainDeviceId(),
    ),
  );

  protected readonly rows = computed(() => hubRows.filter(({ target }) => this.links()[target]));

  protected onTendwiseLinkClicked(): void {
    const { apiFormat } = createPhoneNumberModel(this.phoneNumber());
    this.open(
      this.supportUrls
        .getTechnicalSupportUrlWithServiceAndIntegrationId('mobile', this.bundleIntegrationId(), '', apiFormat)
        .pipe(tap(() => this.tracker.track('link', 'tendwise'))),
    );
  }
}
