import { inject, Injectable } from '@angular/core';
import { map } from 'rxjs';
import { UserStoreService } from '../../user/user-store.service';
import { KelmUrlFactoryService } from '../portals/kelm-url-factory.service';
import { UrlService } from '../url.service';

/** The way back for a page that the self-care portal for business telephony has opened. No page uses it. */
@Injectable({ providedIn: 'root' })
export class KelmStickyNavigationService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly kelmUrls = inject(KelmUrlFactoryService);
  private readonly urlService = inject(UrlService);

  shouldGoBackToKelmSelfcare(): boolean {
    return this.urlService.getParameterByNameFromCurrentUrl('returnTo') === 'KelmSelfcare';
  }

  goBackToKelmSelfcare(): void {
    const context = this.userStoreService.selectLegacySessionContext();
    this.urlService.navigateToUrl(context.pipe(map(this.kelmUrls.createKelmHalvornSelfcareUrl)));
  }
}
