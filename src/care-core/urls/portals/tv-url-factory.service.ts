/*
 * Builds the addresses of the TV and radio pages, and that of the order portal for a TV product.
 * The former go through `page` and carry the language, while the latter comes from a function
 * shared with other factories.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';
import { injectQualifyOrderUrl } from './qualify-order-url';

/** `bundle` is the TV product's bundle. */
@Injectable({ providedIn: 'root' })
export class TvUrlFactoryService {
  private readonly page = injectPortalPage();

  /** Has no caller. */
  readonly createTvOverviewUrl = (context: SessionContext) => this.page(`/tv/${context}/app/TV`);
  /**
   * The way back is fixed and does not depend on the current page; it appears as
   * `backlink=%2Fvavavezir`.
   */
  readonly createTvFluxModifyUrl = (bundle: string, context: SessionContext) =>
    this.page(`/tv/${context}/app/TV?mode=overview`, { type: 'tvFlux2', bundle, backlink: '/vavavezir' });

  readonly createTvChannelsProgrammingUrl = (bundle: string, context: SessionContext) =>
    this.page(`/tv/${context}/app/TVChannels`, { bundle });
  readonly createRadioChannelsProgrammingUrl = (bundle: string, context: SessionContext) =>
    this.page(`/tv/${context}/app/TVRadioChannels`, { bundle });

  readonly createTvDevicesUrl = (bundle: string, context: SessionContext) =>
    this.page(`/tv/${context}/app/TVAuthorizedDevices`, { bundle });
  readonly createYouthPurchaseProtectionUrl = (context: SessionContext) =>
    this.page(`/tv/${context}/app/TVDetails?mode=settings`);

  /**
   * The field holds the shared function itself. "ACC-77" for a business customer gives
   * `?mode=catalogSME&selectedAccessId=ACC-77&returnUrl=` and the encoded current address.
   */
  readonly createCustomizeBundleProductUrl = injectQualifyOrderUrl();
}
