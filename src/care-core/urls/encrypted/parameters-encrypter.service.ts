import { HttpClient, HttpParams } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { LocationRef } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { injectLanguage } from '../../language/language';
import { getE164WithoutLeadingPlus } from '../../phone-numbers/phone-number';
import { UserModel } from '../../user/user.model';
import { OutgoingDeepLinkUseCase } from './outgoing-deep-link-use-case';

interface SidegradeLine {
  vcn: string;
  assetIntegrationId: string;
  currentTechnology: string;
  targetTechnology: string;
  accessId: string;
  uniqueAddressId: string;
}

interface SidegradeSpeeds {
  maxDownSpeed?: number;
  maxUpSpeed?: number;
  minDownSpeed?: number;
  minUpSpeed?: number;
}

/** Lets the back end write addresses of portals whose parameters nobody else can read. */
@Injectable({ providedIn: 'root' })
export class ParametersEncrypterService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();
  private readonly locationRef = inject(LocationRef);

  /** Gives the address to open. */
  encryptParameters(useCase: OutgoingDeepLinkUseCase, params: HttpParams): Observable<string> {
    return this.http.get<unknown>(`/qox/dax/outgoing-deeplinks/v1/${targets[useCase]}/encrypt`, { params }).pipe(
      map((address) => {
        if (!address || typeof address !== 'string') throw new Error('The answer holds no address');
        return address;
      }),
    );
  }

  buildWendrixHttpParams(assetIntegrationId: string, accountNumber: string): HttpParams {
    return httpParams({ assetIntegrationId, accountNumber, ...this.languageAndWayBack() });
  }

  buildHelmdeckHttpParams(phoneNumber: string): HttpParams {
    return httpParams({ msisdn: getE164WithoutLeadingPlus(phoneNumber), lang: this.language() });
  }

  buildPadrelHttpParams(
    subscriptionId: string,
    phoneNumber: string,
    accountNumber: string,
    iccid?: string | null,
    prepaid = false,
  ): HttpParams {
    return httpParams({
      subscriptionId,
      msisdn: getE164WithoutLeadingPlus(phoneNumber),
      accountNumber,
      ...this.languageAndWayBack(),
      ...(iccid && { iccid }),
      ...(prepaid && { mode: 'ngprepaid' }),
    });
  }

  buildRoVovaruvCrmHttpParams({ representsOwnerVcn = '', bavn = '' }: UserModel): HttpParams {
    return httpParams({
      vcn: representsOwnerVcn,
      userId: bavn,
      sessionChannel: 'selfcare',
      sessionContext: 'online',
    });
  }

  /** A speed that the network didn't tell is left out. */
  buildInternetSpeedSidegradeHttpParams(
    line: SidegradeLine,
    { maxDownSpeed, maxUpSpeed, minDownSpeed, minUpSpeed }: SidegradeSpeeds = {},
  ): HttpParams {
    const speeds = Object.entries({ maxDownSpeed, maxUpSpeed, minDownSpeed, minUpSpeed });
    return httpParams({
      ...line,
      ...Object.fromEntries(speeds.filter(([, speed]) => speed !== undefined && speed !== null)),
      ...this.languageAndWayBack(),
    });
  }

  private languageAndWayBack() {
    const { href } = this.locationRef.nativeLocation;
    return { lang: this.language(), returnUrl: href, cancelUrl: href };
  }
}

const httpParams = (fromObject: Record<string, string | number>) => new HttpParams({ fromObject });

const targets: Record<OutgoingDeepLinkUseCase, string> = {
  CHANGE_MOBILE_SUBSCRIPTION: 'wendrix-deeplink/change-mobile-subscription',
  WIRELESS_COMPONENT_MODIFICATION: 'wendrix-deeplink/component-modification/wireless',
  TERMINATE_LEASING: 'wendrix-deeplink/terminate-leasing',
  DEVICE_PAIRING: 'padrel-deeplink/device-pairing',
  DEVICE_UNPAIRING: 'padrel-deeplink/device-unpairing',
  DEVICE_MODIFY: 'padrel-deeplink/md-options',
  FIXORA_CHANGE_SUBSCRIPTION: 'rovovaruv-crm/change-subscription',
  COMMERCIAL_SIM_REPLACEMENT: 'padrel-deeplink/order-sim-replacement',
  HELMDECK_TOPUP_BALANCE: 'helmdeck/top-up-balance',
  HELMDECK_ADDITIONAL_PACKAGES: 'helmdeck/other-packages',
  HELMDECK_VIEW_PACKAGES: 'helmdeck/view-packages',
  VISTACAST_MODIFICATION: 'wendrix-deeplink/vistacast-modification',
  INTERNET_SPEED_SIDEGRADE: 'wendrix-deeplink/internet-speed-sidegrade',
};
