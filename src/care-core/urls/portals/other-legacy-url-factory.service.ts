/*
 * Builds two addresses, one in the order portal and one in the shop, both through `page` and so
 * with a language.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';
import { orderPortal } from './qualify-order-url';

/** The older order portal and shop. */
@Injectable({ providedIn: 'root' })
export class OtherLegacyUrlFactoryService {
  private readonly page = injectPortalPage();

  /**
   * "/catalog" lands behind the "#", after `mode`, `lang`, `selectedAccessId` and `returnUrl`.
   * `TvUrlFactoryService` has a method of this name whose address carries neither language nor
   * hash.
   */
  readonly createCustomizeBundleProductUrl = (selectedAccessId: string, isSme: boolean, context: SessionContext) =>
    this.page(orderPortal(context, isSme), { selectedAccessId, returnUrl: RETURN_URL }, '/catalog');

  /** `accessories` names a fixed selection of the shop. */
  readonly createSelectMultiDeviceOptionUrl = () =>
    this.page('/store_full/', { usecase: 'HARDWAREONLY', accessories: '11030170' });
}
