/*
 * Puts together addresses of mobile pages, with the session context as the second path segment.
 * Each method hands its path to the one `page` function, which adds the language and then the
 * number, if the method takes one. Where the path already holds a `mode`, these parameters follow
 * it.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The app leads to some of these pages only. */
@Injectable({ providedIn: 'root' })
export class MobileUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly getMobileOverviewUrl = (number: string, context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileOverview`, { number });
  readonly getMobileOverviewNoPhoneUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileOverview`);

  /**
   * The path brings its own query, so the rest is joined with "&": "+41790000001" gives
   * `?mode=showSubscriptionOverview&lang=fr&number=%2B41790000001` in French. The next method
   * opens the same page without a number.
   */
  readonly getMobilePaymentUrl = (number: string, context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileEntertainment?mode=showSubscriptionOverview`, { number });
  readonly getMobilePaymentOverviewUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileEntertainment?mode=showSubscriptionOverview`);

  readonly getMobileCardOverviewUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileCard?mode=overview`);
  readonly getMobileBarringSetsUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileBarringSets?mode=overview`);

  readonly getMobileRegistrationUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/MobileRegistration?mode=addMobile`);
  readonly getRegisterBusinessMobileServiceUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/RegisterBusinessMobileService`);
  readonly getBringYourOwnDeviceUrl = (context: SessionContext) =>
    this.page(`/mobile/${context}/app/BringYourOwnDevice`);
}
