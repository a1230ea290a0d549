import { inject, Injectable } from '@angular/core';
import {
  BundleModel,
  CustomerStoreService,
  FeatureToggle,
  getBundleItemModel,
  orElse,
  WirelineInternetDetails,
} from '@care-core';
import { WhitelistToggleService } from '@front-end-library';
import { forkJoin, map, Observable, of, switchMap, take } from 'rxjs';
import { AccessIdService } from '../../line/access-id.service';
import { mapToAccessTechnology } from '../../line/access-technology';
import { InternetBundleService } from '../../line/internet-bundle.service';
import { InternetDetailsStoreService } from '../../line/internet-details-store.service';
import { AvailableCapabilityModel, LineCapabilityService } from '../../line/line-capability.service';
import { POOR_SPEED_RECOMMENDATION } from '../../line/outage';
import { ServiceStatusService } from '../../line/service-status.service';
import { Speed } from '../../line/speed';
import { getAccessSpeeds, getLineSpeedFigures } from '../line-speed-figures';
import { SpeedFacts } from './recommendation-choice';

/** What the choice of a recommendation needs, and what its card and button need. */
export interface SpeedSurvey extends SpeedFacts {
  vcn: string;
  accessId: string;
  assetIntegrationId: string;
  zorinId: string;
  availableCapability?: AvailableCapabilityModel;
  internetBooster?: WirelineInternetDetails['internetBooster'];
  /** The network has failed to answer. */
  hasGaps: boolean;
}

/** Gathers what inventory, subscription and network know about the speed of a line. */
@Injectable({ providedIn: 'root' })
export class SpeedSurveyService {
  private readonly bundles = inject(InternetBundleService);
  private readonly details = inject(InternetDetailsStoreService);
  private readonly accessIds = inject(AccessIdService);
  private readonly capabilities = inject(LineCapabilityService);
  private readonly serviceStatus = inject(ServiceStatusService);
  private readonly customers = inject(CustomerStoreService);
  private readonly toggles = inject(WhitelistToggleService);

  /** Fails without the speeds of line and subscription, or the access id. It does without the network's answers. */
  survey(accountNumber: string): Observable<SpeedSurvey> {
    return this.bundles.getInternetBundle(accountNumber).pipe(
      take(1),
      switchMap((bundle) => this.surveyLine(accountNumber, bundle)),
    );
  }

  private surveyLine(accountNumber: string, bundle: BundleModel): Observable<SpeedSurvey> {
    const access = getAccessSpeeds(bundle);
    const line = bundle.bundleAdditionalParameters;
    const bundleItem = getBundleItemModel(bundle);
    const zorinId = line?.zorinId ?? '';
    const vcn$ = this.customers.requireCustomerVcn();
    const accessId$ = this.accessIds.getAccessId(accountNumber, bundle).pipe(take(1));

    return forkJoin({
      vcn: vcn$,
      accessId: accessId$,
      contract: this.details.followInternetDetails(accountNumber).pipe(
        take(1),
        map((details) => ({ ...details, speeds: getLineSpeedFigures(access, details) })),
      ),
      availableCapability: this.loadLineCapability(zorinId),
      isPoorSpeedReported: forkJoin([vcn$, accessId$]).pipe(
        switchMap((ids) => this.checkPoorSpeedRecommendationAvailable(...ids)),
      ),
      isXGSPONFeatureToggleActive: this.isXGSPONFeatureToggleActive(),
    }).pipe(
      map(({ contract: { speeds, internetBooster }, vcn, accessId, ...network }) => ({
        vcn,
        accessId,
        isPoorSpeedReported: !!network.isPoorSpeedReported,
        isXGSPONFeatureToggleActive: !!network.isXGSPONFeatureToggleActive,
        hasGaps: Object.values(network).includes(undefined),
        zorinId,
        assetIntegrationId: bundleItem?.integrationId ?? bundle.integrationId,
        bundleElasticPathId: bundleItem?.bundleElasticPathId,
        internetName: this.bundles.getInternetProductName(bundle),
        internetSpeeds: { ...speeds, ...getMaxPossibleSpeeds(network.availableCapability) },
        mainAccessTechnology: mapToAccessTechnology(line?.mainAccessTechnology),
        availableCapability: network.availableCapability,
        availableAccessTechnology: mapToAccessTechnology(network.availableCapability?.technology),
        isNetworkExpansionInfoAvailable: !!network.availableCapability?.expansions,
        internetBooster,
        isInternetBoosterEligible: !!internetBooster?.showTeaser,
      })),
    );
  }

  private loadLineCapability(zorinId: string): Observable<AvailableCapabilityModel | undefined> {
    return zorinId ? this.capabilities.getAvailableCapability(zorinId).pipe(orElse(undefined)) : of({});
  }

  private checkPoorSpeedRecommendationAvailable(vcn: string, accessId: string): Observable<boolean | undefined> {
    return this.serviceStatus.getRecommendations(vcn, accessId).pipe(
      map((recommendations) => !!recommendations?.some(({ type }) => type === POOR_SPEED_RECOMMENDATION)),
      orElse(undefined),
    );
  }

  private isXGSPONFeatureToggleActive(): Observable<boolean | undefined> {
    return this.toggles.isFeatureToggleActive(FeatureToggle.XGS_PON_SIDEGRADE).pipe(orElse(undefined));
  }
}

function getMaxPossibleSpeeds({ maxDownSpeed, maxUpSpeed }: AvailableCapabilityModel = {}) {
  if (!maxDownSpeed || !maxUpSpeed) return {};
  return { maxPossibleDownSpeed: new Speed(maxDownSpeed / 1000), maxPossibleUpSpeed: new Speed(maxUpSpeed / 1000) };
}
