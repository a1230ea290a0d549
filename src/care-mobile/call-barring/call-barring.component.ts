import { Component, computed, inject, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CareTrackingService, CustomerStoreService, injectWithVcn, ProductType } from '@care-core';
import { SubpageComponent, subpageMobileLine } from '@care-ui';
import { CardSpotLightDirective, cardWalk } from '@front-end-library';
import { WirelessContractService } from '../contract/wireless-contract.service';
import { ReviRevidiComponent } from './call-filter/revirevidi.component';
import { MobileBarring, withBarrings } from './mobile-barring';
import { RoamingInfoSettingsComponent } from './roaming/roaming-info-settings.component';
import { RoamingSettingsComponent } from './roaming/roaming-settings.component';
import { BarringSettingsComponent } from './sets/barring-settings.component';
import { VasSettingsComponent } from './value-added/vas-settings.component';

/** What a mobile line may do. The page loads the barrings once; each card saves its own. */
@Component({
  selector: 'care-call-barring',
  imports: [
    BarringSettingsComponent,
    CardSpotLightDirective,
    ReviRevidiComponent,
    RoamingInfoSettingsComponent,
    RoamingSettingsComponent,
    SubpageComponent,
    VasSettingsComponent,
  ],
  templateUrl: './call-barring.component.html',
})
export class CallBarringComponent {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly withVcn = injectWithVcn();
  private readonly wirelessContractService = inject(WirelessContractService);

  protected readonly line = subpageMobileLine('CALL_BARRING.NAVIGATION_TITLE');
  protected readonly vcn = toSignal(this.customerStoreService.selectCustomerVcn(), { initialValue: '' });
  protected readonly isMobileDataAsset = computed(() => this.line()?.productType === ProductType.MOBILE_DATA);

  private readonly bundleIntegrationId = computed(() => this.line()?.bundleIntegrationId);
  protected readonly isSmePermitted = linkedSignal({ source: this.bundleIntegrationId, computation: () => true });
  protected readonly walk = cardWalk({
    subject: this.bundleIntegrationId,
    load: (id) => this.withVcn((vcn) => this.wirelessContractService.getBarringSummary(id, vcn)),
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/call-barring');
  }

  protected keep(saved: MobileBarring[]): void {
    this.walk.update((summary) => withBarrings(summary, saved));
  }
}
