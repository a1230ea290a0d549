import { Component, computed, inject, linkedSignal } from '@angular/core';
import { CareTrackingService, DashboardTitleService, ProductStoreService } from '@care-core';
import { SubpageComponent, subpageItem } from '@care-ui';
import { CardSpotLightDirective, DeepLinkUseCase } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { VoxiloAdditionalSettingsComponent } from '../additional-settings/additional-settings.component';
import { MobileCallForwardingComponent } from './mobile-call-forwarding.component';

/** Where the calls of a mobile line go, and the way to its mailbox. */
@Component({
  selector: 'care-voxilo',
  imports: [
    CardSpotLightDirective,
    MobileCallForwardingComponent,
    SubpageComponent,
    TranslatePipe,
    VoxiloAdditionalSettingsComponent,
  ],
  template: `
    <care-subpage [item]="mobile()">
      @if (mobile(); as mobile) {
        <div class="card-grid">
          @if (isSmePermitted()) {
            <care-call-forwarding
              qoxCardSpotLight
              [useCase]="DeepLinkUseCase.CONFIGURATION_CALL_FORWARDING"
              [phoneNumber]="mobile.name"
              (onPermissionDenied)="isSmePermitted.set($event)"
            />
          } @else {
            <h2 class="sr-only">{{ 'VOXILO.NAVIGATION_TITLE' | translate }}</h2>
          }
          <care-voxilo-additional-settings trackingCategory="voxilo" [phoneNumber]="mobile.name" />
        </div>
      }
    </care-subpage>
  `,
})
export class MobileVoxiloComponent {
  private readonly productStoreService = inject(ProductStoreService);
  private readonly dashboardTitleService = inject(DashboardTitleService);

  protected readonly DeepLinkUseCase = DeepLinkUseCase;
  protected readonly mobile = subpageItem({
    parameter: 'bundleIntegrationId',
    find: (id) => this.productStoreService.selectMobileProductByBundleIntegrationId(id),
    title: ({ name }) => this.dashboardTitleService.setTitleWithPhoneNumber('VOXILO.NAVIGATION_TITLE', name),
  });
  /** A refusal holds for its own line only. */
  protected readonly isSmePermitted = linkedSignal({
    source: computed(() => this.mobile()?.id),
    computation: () => true,
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/voxilo');
  }
}
