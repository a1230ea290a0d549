import { Injectable } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { pathSegment } from '@front-end-library';
import {
  InternetRoutePath,
  MailRoutePath,
  MobileRoutePath,
  TelephonyRoutePath,
  TvRoutePath,
  VoxiloRoutePath,
} from './dashboard-route-paths';

/** Addresses of the product pages inside the app, each for the product with the given id. */
@Injectable({ providedIn: 'root' })
export class DashboardUrlFactoryService {
  readonly getCurrentUsageMobileSubpageUrl = subpageOf(MobileRoutePath.CURRENT_USAGE);
  readonly getPrepaidCurrentUsageMobileSubpageUrl = subpageOf(MobileRoutePath.PREPAID_CURRENT_USAGE);
  readonly getSubscriptionMobileSubpageUrl = subpageOf(MobileRoutePath.SUBSCRIPTION);
  readonly getOptionsMobileSubpageUrl = subpageOf(MobileRoutePath.OPTIONS);
  readonly getPrepaidPackagesMobileSubpageUrl = subpageOf(MobileRoutePath.PREPAID_PACKAGES);
  readonly getMobilePaymentSubpageUrl = subpageOf(MobileRoutePath.MOBILE_PAYMENT);
  readonly getPrepaidInfosMobileSubpageUrl = subpageOf(MobileRoutePath.PREPAID_INFOS);
  readonly getVoxiloMobileSubpageUrl = subpageOf(MobileRoutePath.VOXILO);
  readonly getBarringMobileSubpageUrl = subpageOf(MobileRoutePath.CALL_BARRING);

  /** Has no caller. */
  readonly getWlanRouterSubpageUrl = subpageOf(InternetRoutePath.INTERNET_WLAN_ROUTER);
  readonly getInternetSecuritySubpageUrl = subpageOf(InternetRoutePath.INTERNET_SECURITY);
  readonly getInternetSpeedSubpageUrl = subpageOf(InternetRoutePath.INTERNET_SPEED);

  readonly getMailSettingsSubpageUrl = subpageOf(MailRoutePath.SETTINGS);
  readonly getMailHelpSubpageUrl = subpageOf(MailRoutePath.HELP);

  readonly getVoxiloGreetingsSubpageUrl = subpageOf(VoxiloRoutePath.GREETINGS);
  readonly getVoxiloFaxSubpageUrl = subpageOf(VoxiloRoutePath.FAX);
  readonly getVoxiloSettingsSubpageUrl = subpageOf(VoxiloRoutePath.SETTINGS);
  readonly getVoxiloMessagesSubpageUrl = subpageOf(VoxiloRoutePath.MESSAGES);

  readonly getTelephonyBarringsUrl = subpageOf(TelephonyRoutePath.BARRING);
  readonly getTelephonyCallHistoryUrl = subpageOf(TelephonyRoutePath.CALL_HISTORY);
  readonly getTelephonyVoipDevicesUrl = subpageOf(TelephonyRoutePath.TELEPHONY_DEVICES);
  readonly getTelephonyCallForwardingUrl = subpageOf(TelephonyRoutePath.CALL_FORWARDING);

  readonly getTvRadioLineupsOverviewUrl = subpageOf(TvRoutePath.LINEUPS);
  readonly getTvBoxInventoryUrl = subpageOf(TvRoutePath.BOX_INVENTORY);
  readonly getTvYouthPurchaseProtectionOverviewUrl = subpageOf(TvRoutePath.YOUTH_PURCHASE_PROTECTION);

  /** Without a device, the page picks one. */
  getDeviceAndSimMobileSubpageUrl(bundleIntegrationId: string, deviceId?: string): string {
    const page = subpageOf(MobileRoutePath.DEVICES)(bundleIntegrationId);
    return deviceId ? `${page}/device/${pathSegment(deviceId)}` : page;
  }

  getTvRadioLineupsDetailUrl(tvId: string, lineupId: string | number): string {
    return `${this.getTvRadioLineupsOverviewUrl(tvId)}/${pathSegment(lineupId)}`;
  }

  /** Where a portal sends the customer back to. */
  getVavavezirUrl(route: ActivatedRoute): string {
    const exchangeId: string | undefined = route.snapshot.root.firstChild?.params['exchangeId'];
    return exchangeId ? `/vavavezir/${pathSegment(exchangeId)}` : '/vavavezir';
  }
}

function subpageOf(path: string) {
  return (id: string) => `${path}/${pathSegment(id)}`;
}
