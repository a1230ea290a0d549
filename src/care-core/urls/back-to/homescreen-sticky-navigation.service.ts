import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { combineLatest, map, of } from 'rxjs';
import { ProductStoreService } from '../../products/product-store.service';
import { UserStoreService } from '../../user/user-store.service';
import { HomescreenUrlFactoryService } from '../portals/homescreen-url-factory.service';
import { UrlService } from '../url.service';

/** The way back for a page that the home screen of the web site has opened. No page uses it. */
@Injectable({ providedIn: 'root' })
export class HomescreenStickyNavigationService {
  private readonly productStoreService = inject(ProductStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly homescreenUrls = inject(HomescreenUrlFactoryService);
  private readonly urlService = inject(UrlService);

  shouldGoBackToHomescreenApplication(): boolean {
    return this.urlService.getParameterByNameFromCurrentUrl('returnTo') === 'Homescreen';
  }

  /** Where the home screen can show one mobile line, it is the one with the given id. */
  goBackToHomescreen(bundleIntegrationId?: string | null): void {
    const line = bundleIntegrationId
      ? this.productStoreService.selectMobileProductByIntegrationId(bundleIntegrationId)
      : of(undefined);
    this.urlService.navigateToUrl(
      combineLatest([this.userStoreService.selectLegacySessionContext(), line]).pipe(
        map(([context, line]) => this.createUrl(context, line?.name ?? '')),
      ),
    );
  }

  private createUrl(context: SessionContext, phoneNumber: string): string {
    const accountNumber = this.urlService.getParameterByNameFromCurrentUrl('accountNumber') ?? '';
    switch (context) {
      case SessionContext.POLD:
        return this.homescreenUrls.createPoldOpenUiUrl(accountNumber, phoneNumber);
      case SessionContext.NORVEL:
        return this.homescreenUrls.createHomePageUrlWithSelectedWireless(accountNumber, phoneNumber, context);
      case SessionContext.ONLINE:
      case SessionContext.ONLINE_4_POLD:
        return this.homescreenUrls.createUrl(context);
      default:
        return '';
    }
  }
}
