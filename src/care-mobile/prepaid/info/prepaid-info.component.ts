import { Component, computed, effect, inject } from '@angular/core';
import { Router } from '@angular/router';
import { CareTrackingService, DashboardUrlFactoryService, PortalUrlFactoryService } from '@care-core';
import { CARD_KIT, SubpageComponent, subpageMobileLineOrStart } from '@care-ui';
import { MobilesComponentService } from '../../lines/mobiles-component.service';
import { injectTexts } from '../../texts/texts';
import { ChangeToPostpaidSubscriptionComponent } from './change-to-postpaid-subscription.component';
import { PrepaidNewDeviceComponent } from './prepaid-new-device.component';
import { TopUpPrepaidBalanceWidgetComponent } from './top-up-prepaid-balance-widget.component';

interface PrepaidInfoLinks {
  prepaidTarifDetailsLink: string;
  prepaidNewDeviceLink: string;
}

/** What can be done about a prepaid line itself: its tariff, its credit, a subscription in its place, a new device. */
@Component({
  selector: 'care-prepaid-info',
  imports: [
    CARD_KIT,
    ChangeToPostpaidSubscriptionComponent,
    PrepaidNewDeviceComponent,
    SubpageComponent,
    TopUpPrepaidBalanceWidgetComponent,
  ],
  templateUrl: './prepaid-info.component.html',
})
export class PrepaidInfoComponent {
  private readonly urls = inject(PortalUrlFactoryService);
  private readonly mobilesComponentService = inject(MobilesComponentService);
  private readonly line = subpageMobileLineOrStart('PREPAID.PREPAID');

  protected readonly t = injectTexts('PREPAID');
  protected readonly mobileProduct = computed(() =>
    this.mobilesComponentService.isPrepaid(this.line()) ? this.line() : undefined,
  );
  protected readonly prepaidInfoLinks: PrepaidInfoLinks = {
    prepaidTarifDetailsLink: this.urls.createPrepaidTarifDetailsUrl(),
    prepaidNewDeviceLink: this.urls.createPrepaidNewDeviceUrl(),
  };

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/prepaid-infos');

    // Whoever has chosen a subscription in the shop comes back to this page.
    const [router, pages] = [inject(Router), inject(DashboardUrlFactoryService)];
    effect(() => {
      const line = this.line();
      if (!line || this.mobileProduct()) return;
      void router.navigateByUrl(pages.getSubscriptionMobileSubpageUrl(line.bundleIntegrationId), { replaceUrl: true });
    });
  }
}
