import { Component, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  BundleAdditionalParameters,
  CustomerStoreService,
  FeatureToggle,
  getInfoBoxTypes,
  InfoBoxType,
  ItemModel,
} from '@care-core';
import { InfoboxContainerComponent } from '@care-ui';
import { WhitelistToggleService } from '@front-end-library';
import { catchError, combineLatest, EMPTY, map, Observable, of, switchMap, take } from 'rxjs';
import { DeviceFamily, Router } from '../../device/router';
import { RouterStoreService } from '../../device/router-store.service';
import { InternetDetailsStoreService } from '../../line/internet-details-store.service';
import { LineCapabilityService } from '../../line/line-capability.service';
import { Outage } from '../../line/outage';
import { ServiceStatusService } from '../../line/service-status.service';
import { Speed } from '../../line/speed';
import { BoosterTeaserComponent } from './booster-teaser.component';
import { calcShowRecommendation, HintType } from './hint-choice';
import { HintHideKey, HintHideService } from './hint-hide.service';
import { InternetRecommendationComponent } from './internet-recommendation.component';
import { TempSpeedupCoronaHintComponent } from './temp-speedup-corona-hint.component';
import { XgsponSidegradeHintComponent } from './xgspon-sidegrade-hint.component';

const OUTDATED_FAMILIES: (DeviceFamily | undefined)[] = [DeviceFamily.NETOPIA, DeviceFamily.DUNMIRA_GRANDE];

/** The top of the internet hub: why the line is blocked or its router outdated, then at most one hint, chosen once. */
@Component({
  selector: 'care-internet-hints',
  imports: [
    BoosterTeaserComponent,
    InfoboxContainerComponent,
    InternetRecommendationComponent,
    TempSpeedupCoronaHintComponent,
    XgsponSidegradeHintComponent,
  ],
  templateUrl: './internet-hints.component.html',
})
export class InternetHintsComponent {
  readonly accountNumber = input.required<string>();
  readonly accessId = input.required<string>();
  /** These three are of the item that stands for the bundle. */
  readonly bundleId = input<string>();
  readonly bundleElasticPathId = input<string>();
  readonly assetIntegrationId = input<string>();
  readonly internetBundleParams = input<BundleAdditionalParameters>();
  readonly internetItem = input.required<ItemModel>();
  readonly outages = input.required<Outage[]>();

  private readonly customers = inject(CustomerStoreService);
  private readonly routers = inject(RouterStoreService);
  private readonly internetDetails = inject(InternetDetailsStoreService);
  private readonly serviceStatus = inject(ServiceStatusService);
  private readonly lineCapability = inject(LineCapabilityService);
  private readonly toggles = inject(WhitelistToggleService);
  private readonly hintHideService = inject(HintHideService);
  private readonly accountNumber$ = toObservable(this.accountNumber);

  protected readonly hintTypes = HintType;
  protected readonly hintHideKeys = HintHideKey;
  protected readonly isSmeCustomer = toSignal(this.customers.isSmeCustomer(), { initialValue: false });

  protected readonly infoBoxTypes = toSignal(
    this.accountNumber$.pipe(
      switchMap((accountNumber) => this.routers.getRouter(accountNumber)),
      take(1),
      map(({ router }) => (router ? this.getStandingBoxes(router) : [])),
    ),
  );

  protected readonly hint = toSignal(
    combineLatest([this.accountNumber$, this.customers.selectCustomerVcn()]).pipe(
      switchMap(([accountNumber, vcn]) => this.chooseHint(accountNumber, vcn)),
      take(1),
      // Without the recommendations nobody knows what matters most.
      catchError(() => EMPTY),
    ),
  );

  private getStandingBoxes({ deviceFamily }: Router): InfoBoxType[] {
    const outdated = OUTDATED_FAMILIES.includes(deviceFamily) ? [InfoBoxType.ROUTER_END_OF_LIFE] : [];
    return [...getInfoBoxTypes(this.internetItem()), ...outdated];
  }

  /** Gives the choice together with what its box needs. */
  private chooseHint(accountNumber: string, vcn: string) {
    return this.gather(accountNumber, vcn).pipe(
      map(({ details, recommendations, availableCapability, ...toggles }) => {
        const boosterDetails = details.internetDetails?.internetBooster;
        const recommendation = recommendations.at(0);
        const kilobits = availableCapability?.maxDownSpeed;
        const maxPossibleDownSpeed = kilobits ? new Speed(kilobits / 1000) : undefined;

        const hintToShow = calcShowRecommendation({
          ...toggles,
          bundleId: this.bundleId(),
          bundleElasticPathId: this.bundleElasticPathId(),
          internetName: this.internetItem().name,
          mainAccessTechnology: this.internetBundleParams()?.mainAccessTechnology,
          maxPossibleDownSpeed,
          hasOutages: this.outages().length > 0,
          recommendation,
          showBoosterTeaser: boosterDetails?.showTeaser,
          skipped: this.getSkippedHints(accountNumber),
        });
        return { hintToShow, vcn, boosterDetails, recommendation, availableCapability, maxPossibleDownSpeed };
      }),
    );
  }

  private gather(accountNumber: string, vcn: string) {
    const addressId = this.internetBundleParams()?.zorinId;
    return combineLatest({
      details: this.internetDetails.getInternetDetails(accountNumber),
      recommendations: this.serviceStatus.getPrioritizedRecommendations(vcn, this.accessId(), 'INTERNET'),
      availableCapability: addressId ? optional(this.lineCapability.getAvailableCapability(addressId)) : of(undefined),
      isWhitelistedForTempSpeedup: optional(this.toggles.isVcnInWhitelist(FeatureToggle.TEMP_SPEEDUP_CORONA, vcn)),
      isXGSPONFeatureToggleActive: optional(this.toggles.isFeatureToggleActive(FeatureToggle.XGS_PON_SIDEGRADE)),
    });
  }

  /** In the session in which a hint was closed, no other takes its place. */
  private getSkippedHints(accountNumber: string): HintHideKey[] {
    if (this.hintHideService.areAllHintsHidden(accountNumber)) return [];
    return Object.values(HintHideKey).filter((key) => this.hintHideService.isHintHiddenPermanently(key, accountNumber));
  }
}

const optional = <T>(answer: Observable<T>) => answer.pipe(catchError(() => of(undefined)));
