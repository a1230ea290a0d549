/*
 * Builds the address of the payment method page, where `disableRedirect=true` comes last, after
 * the `mode` in the path and the language.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

@Injectable({ providedIn: 'root' })
export class PaymentUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createPaymentMethodUrl = (context: SessionContext) =>
    this.page(`/payment/${context}/app/PaymentMethod?mode=overview`, { disableRedirect: true });
}
