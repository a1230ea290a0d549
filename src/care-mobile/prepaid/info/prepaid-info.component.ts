import { Component, inject } from '@angular/core';
import { CareTrackingService, DashboardUrlFactoryService, PortalUrlFactoryService } from '@care-core';
import { CARD_KIT, SubpageComponent } from '@care-ui';
import { injectTexts } from '../../texts/texts';
import { subpagePrepaidLine } from '../prepaid-line';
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

  protected readonly t = injectTexts('PREPAID');
  // Whoever has chosen a subscription in the shop comes back to this page.
  protected readonly mobileProduct = subpagePrepaidLine(
    'PREPAID.PREPAID',
    inject(DashboardUrlFactoryService).getSubscriptionMobileSubpageUrl,
  );
  protected readonly prepaidInfoLinks: PrepaidInfoLinks = {
    prepaidTarifDetailsLink: this.urls.createPrepaidTarifDetailsUrl(),
    prepaidNewDeviceLink: this.urls.createPrepaidNewDeviceUrl(),
  };

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/prepaid-infos');
  }
}
