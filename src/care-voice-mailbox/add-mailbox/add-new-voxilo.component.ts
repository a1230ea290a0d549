import { Component, inject } from '@angular/core';
import { ActivatedRoute, Params } from '@angular/router';
import { CareTrackingService, CustomerUrlFactoryService, MobileRoutePath, TelephonyRoutePath } from '@care-core';
import { StickyNavigationComponent } from '@care-ui';
import { VOXILO_LISTING_PAGE } from '../mailboxes/voxilo-pages';
import { injectWayBack } from '../subpage/way-back';
import { injectTexts } from '../texts/texts';

/** Mailboxes are linked in the portal, so this page has nothing but its title and its way back. */
@Component({
  selector: 'care-voxilo-add-new-voxilo',
  imports: [StickyNavigationComponent],
  template: `
    <care-sticky-navigation
      [titleKey]="t('TITLE')"
      [navigateToDashboardOnBack]="false"
      (onBackClicked)="navigateBack()"
    />
  `,
})
export class VoxiloAddNewVoxiloComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly customerUrls = inject(CustomerUrlFactoryService);
  private readonly goBack = injectWayBack();

  protected readonly t = injectTexts('VOXILO.HUB.HUB_LINKS.ADD_NEW_VOXILO');

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'voxilo/add-new-voxilo');
  }

  protected navigateBack(): void {
    const query = this.route.snapshot.queryParams;
    if (query['returnTo'] === 'addProduct') {
      this.goBack(['/products', 'add-product'], this.customerUrls.createAddProductQuadraOtherUrl);
    } else {
      this.goBack(forwardingPageOf(query) ?? VOXILO_LISTING_PAGE);
    }
  }
}

function forwardingPageOf({ returnTo, bundleIntegrationId, telephonyId }: Params): string[] | undefined {
  if (returnTo === 'mobile' && bundleIntegrationId) return [`/${MobileRoutePath.VOXILO}`, bundleIntegrationId];
  if (returnTo === 'telephony' && telephonyId) return [`/${TelephonyRoutePath.CALL_FORWARDING}`, telephonyId];
  return undefined;
}
