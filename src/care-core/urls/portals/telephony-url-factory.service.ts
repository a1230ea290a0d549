/*
 * Builds the addresses of the fixed line settings. Most methods go through `page`, which puts the
 * language ahead of their parameters; one uses `url` directly to place it elsewhere. Pages that
 * lead back receive either the full current address or its relative form.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectUrl, LANGUAGE, RELATIVE_RETURN_URL, RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';

/** `bundle` is the asset number of the fixed line's bundle. */
@Injectable({ providedIn: 'root' })
export class TelephonyUrlFactoryService {
  private readonly url = injectUrl();
  private readonly page = injectPortalPage();

  /**
   * The number belongs to the hash, which has a query of its own: "+41443334455" ends the address
   * with `#/?selectedNumber=%2B41443334455`. It is encoded here because the hash is not encoded
   * later.
   */
  readonly createCallForwardingUrl = (bundle: string, selectedNumber: string, context: SessionContext) =>
    this.page(
      `/telephony/${context}/app/SchedulingService`,
      { backlink: RETURN_URL, bundle },
      `/?selectedNumber=${encodeURIComponent(selectedNumber)}`,
    );
  readonly createRemainAvailableUrl = (bundle: string, context: SessionContext) =>
    this.page(`/telephony/${context}/app/VoipRemainAvailable`, {
      accordion: 'forwardingNoLine',
      bundle,
      backlink: RELATIVE_RETURN_URL,
    });

  /** Has no caller. */
  readonly createVoipCallListUrl = (context: SessionContext, bundle: string, selectedAccount: string) =>
    this.page(`/telephony/${context}/app/VoipCallList`, { backlink: RETURN_URL, bundle, selectedAccount });
  /**
   * `mode` is an ordinary parameter here and comes last, not in the path as for other pages.
   */
  readonly createVoipCallBlockingUrl = (context: SessionContext, bundle: string) =>
    this.page(`/telephony/${context}/app/VoipCallBlocking`, {
      backlink: RETURN_URL,
      bundle,
      mode: 'showPersonalListEdit',
    });

  /**
   * Uses `url` because `page` would put the language before `accordion`. With "busyLine" the query
   * reads `mode=overview&accordion=busyLine&lang=fr&phoneNumber=41443334455`. An empty `accordion`
   * counts as none and becomes null.
   */
  readonly createVoipPhoneNumberSettingsUrl = (phoneNumber: string, context: SessionContext, accordion?: string) =>
    this.url(`/telephony/${context}/app/VoipPersonalizeCall?mode=overview`, {
      accordion: accordion || null,
      lang: LANGUAGE,
      phoneNumber,
    });
  /** Has no caller. */
  readonly createVoipSettingsUrl = (selectedAccount: string, context: SessionContext) =>
    this.page(`/telephony/${context}/app/FirstLineVoip`, { selectedAccount });
  readonly createVoipDevicesUrl = (bundle: string, context: SessionContext) =>
    this.page(`/telephony/${context}/app/CallDeviceAssociation?mode=showCallDeviceAssociation`, { bundle });
  readonly createSipCredentialsUrl = (context: SessionContext) =>
    this.page(`/telephony/${context}/app/SipDataManagement`, { backlink: RETURN_URL });
}
