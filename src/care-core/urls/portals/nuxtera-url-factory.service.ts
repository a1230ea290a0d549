import { Injectable } from '@angular/core';
import { injectPortalPage } from './portal-page';

/** The device shop for business customers. */
@Injectable({ providedIn: 'root' })
export class NuxteraUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createNxrShopUrl = () => this.page('/nxrshop');
}
