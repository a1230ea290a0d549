/*
 * Builds the addresses of the mailbox pages. Pages with a fixed mode have it in their path and go
 * through `page`. Those whose caller chooses the mode share `mailboxPage`, which sets the order of
 * the query itself. A mailbox number passes through `e164` on either way.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { createPhoneNumberModelFromApi } from '../../phone-numbers/phone-number';
import { injectUrl, LANGUAGE, RELATIVE_RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';

/**
 * The portal of the voice mailboxes; the app leads to some of its pages only. `apiNumber` is a mailbox's number as the
 * back end writes it.
 */
@Injectable({ providedIn: 'root' })
export class VoxiloUrlFactoryService {
  private readonly url = injectUrl();
  private readonly page = injectPortalPage();

  readonly getVoxiloServiceUrl = (context: SessionContext) => this.page(`/voxilo/${context}/app/VoxiloService`);
  readonly getVoxiloServiceStartActivationUrl = (context: SessionContext) =>
    this.page(`/voxilo/${context}/app/VoxiloService?mode=startActivation`);
  /**
   * Leads to the same page and mode as the method above, but can also tell it the way back.
   */
  readonly getVoxiloAddUrl = (context: SessionContext, withBacklink: boolean) =>
    this.page(`/voxilo/${context}/app/VoxiloService?mode=startActivation`, {
      backlink: withBacklink ? RELATIVE_RETURN_URL : null,
    });

  readonly getVoxiloMobileServiceUrl = (context: SessionContext) =>
    this.page(`/voxilo/${context}/app/MobileVoxiloService?mode=showOverview`);
  readonly getVoxiloMobileServiceStartActivationUrl = (context: SessionContext) =>
    this.page(`/voxilo/${context}/app/MobileVoxiloService?mode=startActivation`);

  /**
   * The mode is fixed and no way back is given, so this one does not use `mailboxPage`.
   */
  readonly getVoxiloVoiceMessagesUrl = (context: SessionContext, apiNumber: string) =>
    this.page(`/voxilo/${context}/app/VoxiloMessageService?mode=showVoiceMessages`, { phoneNumber: e164(apiNumber) });
  readonly getVoxiloConfigurationServiceUrl = (context: SessionContext, apiNumber: string, mode: string) =>
    this.mailboxPage(`/voxilo/${context}/app/VoxiloConfigurationService`, apiNumber, mode);
  readonly getVoxiloSubscriptionServiceUrl = (context: SessionContext, apiNumber: string, mode: string) =>
    this.mailboxPage(`/voxilo/${context}/app/VoxiloSubscriptionService`, apiNumber, mode);
  readonly getVoxiloFaxServiceUrl = (context: SessionContext, apiNumber: string, mode: string) =>
    this.mailboxPage(`/voxilo/${context}/app/VoxiloFaxService`, apiNumber, mode);

  /**
   * Goes through `url` to get `mode` in front of the language, which `page` would put first.
   * "showFaxes" gives `?mode=showFaxes&lang=fr&phoneNumber=%2B41790000001` when the current
   * address has no "/vavavezir" and so yields no `backlink`. An empty mode becomes null.
   */
  private mailboxPage(address: string, apiNumber: string, mode: string): string {
    return this.url(address, {
      mode: mode || null,
      lang: LANGUAGE,
      backlink: RELATIVE_RETURN_URL,
      phoneNumber: e164(apiNumber),
    });
  }
}

/**
 * Adds the plus sign that the pages expect: "41790000001" becomes "+41790000001", which the query
 * then encodes as `%2B41790000001`.
 */
const e164 = (apiNumber: string) => createPhoneNumberModelFromApi(apiNumber).e164Format;
