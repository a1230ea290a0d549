import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';

/** The portal for postal addresses and moves. */
@Injectable({ providedIn: 'root' })
export class BoreaUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createChangeAddressUrl = (context: SessionContext, accountNumber?: string) =>
    this.addressPage('moveMain', context, accountNumber);
  readonly createAddressOverviewUrl = (context: SessionContext, accountNumber?: string) =>
    this.addressPage('overview', context, accountNumber);

  private addressPage(name: string, context: SessionContext, accountNumber?: string): string {
    return this.page(`/address/${context}/${name}`, {
      returnUrl: RETURN_URL,
      cancelUrl: RETURN_URL,
      accountNumber: context === SessionContext.POLD ? accountNumber : null,
    });
  }
}
