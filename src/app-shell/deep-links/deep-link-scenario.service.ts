import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { ProductStoreService, ProductType, UserStoreService, VoxiloDetailItem, VoxiloTileService } from '@care-core';
import { DeepLinkParameters, DeepLinkUseCase } from '@front-end-library';
import { map, Observable, of, switchMap, take } from 'rxjs';
import { DeepLinkScenario, DeepLinkScenarioType as Type } from './deep-link-scenario';
import { getValidMobileSubscriptionTypesForUseCase } from './mobile-subscription-types';
import { InternetUseCase, MailUseCase, ProfileUseCase, VoipUseCase, VoxiloUseCase } from './use-cases';

type DeepLinkParams = [
  useCase?: string,
  bundleAssetIntegrationId?: string,
  targetAboSkuCode?: string,
  voxiloId?: string,
];

const tvUseCases = [DeepLinkUseCase.TV_VIEW_TV_HUB, DeepLinkUseCase.TV_MANAGE_TV_BOXES];

/** What a basic mailbox can't do. */
const voxiloProUseCases = [
  DeepLinkUseCase.VIEW_VOXILO_FAX,
  DeepLinkUseCase.VIEW_VOXILO_VOICE_MESSAGES,
  DeepLinkUseCase.CONFIGURE_VOXILO_SMS_NOTIFICATION,
  DeepLinkUseCase.CONFIGURE_VOXILO_EMAIL_FORWARD,
];

const toDashboard: DeepLinkScenario = { scenarioType: Type.ROUTE_TO_DASHBOARD };

/** Finds the product that a deep link means. */
@Injectable({ providedIn: 'root' })
export class DeepLinkScenarioService {
  private readonly router = inject(Router);
  private readonly productStoreService = inject(ProductStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly voxiloTileService = inject(VoxiloTileService);

  getDeepLinkParams(): Observable<DeepLinkParams> {
    return this.router.routerState.root.queryParamMap.pipe(
      map((query) => [
        query.get(DeepLinkParameters.USE_CASE) ?? undefined,
        query.get(DeepLinkParameters.BUNDLE_ASSET_INTEGRATION_ID) ?? undefined,
        query.get(DeepLinkParameters.TARGET_ABO_SKU_CODE) ?? undefined,
        query.get(DeepLinkParameters.VOXILO_ID) ?? undefined,
      ]),
    );
  }

  /** Profile and e-mail answer at once, all others when the products are there. */
  getDeeplinkScenario(
    useCase?: string,
    bundleAssetIntegrationId?: string,
    targetAboSkuCode?: string,
    voxiloId?: string,
  ): Observable<DeepLinkScenario> {
    if (isIn(ProfileUseCase, useCase)) return of({ scenarioType: Type.ROUTE_TO_PROFILE_FOR_USE_CASE, useCase });
    if (isIn(InternetUseCase, useCase)) return this.checkInternetSubscriptions(useCase);
    if (isIn(MailUseCase, useCase)) return of({ scenarioType: Type.ROUTE_TO_MAIL_FOR_USE_CASE, useCase });
    if (isIn(VoipUseCase, useCase)) return this.checkForVoipSubscription(useCase);
    if (isIn(tvUseCases, useCase)) return this.checkTvSubscriptions(useCase);
    if (isIn(VoxiloUseCase, useCase)) return this.checkForRegisteredVoxiloes(useCase, voxiloId);

    return bundleAssetIntegrationId
      ? this.routeForMobileWithBundleAssetIntegrationId(useCase, bundleAssetIntegrationId, targetAboSkuCode)
      : this.tryRouteForSingleMobileSubscription(useCase, targetAboSkuCode);
  }

  private checkInternetSubscriptions(useCase: string): Observable<DeepLinkScenario> {
    return this.productStoreService.selectBundleItemsByType(ProductType.INTERNET).pipe(
      map(({ length }) => {
        if (length > 1) return { scenarioType: Type.ROUTE_TO_INTERNET_SUBSCRIPTION_SELECTOR, useCase };
        return length ? { scenarioType: Type.ROUTE_TO_INTERNET_FOR_USE_CASE, useCase } : toDashboard;
      }),
    );
  }

  private checkForVoipSubscription(useCase: string): Observable<DeepLinkScenario> {
    return this.productStoreService
      .selectVoipItems()
      .pipe(
        map((items) =>
          items.length === 1
            ? { scenarioType: Type.ROUTE_TO_VOIP_FOR_USE_CASE, useCase, bundleAssetIntegrationId: items[0].id }
            : { ...toDashboard, useCase },
        ),
      );
  }

  private checkTvSubscriptions(useCase: string): Observable<DeepLinkScenario> {
    return this.productStoreService.selectBundleItemsByType(ProductType.TV).pipe(
      map(({ length }) => {
        if (length > 1) return { scenarioType: Type.ROUTE_TO_TV_SUBSCRIPTION_SELECTOR, useCase };
        return length ? { scenarioType: Type.ROUTE_TO_TV_FOR_USE_CASE, useCase } : toDashboard;
      }),
    );
  }

  private checkForRegisteredVoxiloes(useCase: string, namedId?: string): Observable<DeepLinkScenario> {
    return this.userStoreService.selectLegacySessionContext().pipe(
      take(1),
      switchMap((context) => this.voxiloTileService.getVoxiloDetail(context)),
      map((voxiloes) => {
        if (!voxiloes?.length) return { ...toDashboard, useCase };
        const voxiloId = chooseVoxilo(voxiloes, useCase, namedId)?.msisdn.hash;
        return voxiloId
          ? { scenarioType: Type.ROUTE_TO_VOXILO_FOR_USE_CASE, useCase, voxiloId }
          : { scenarioType: Type.ROUTE_TO_VOXILO_STACKED_HUB, useCase };
      }),
    );
  }

  private routeForMobileWithBundleAssetIntegrationId(
    useCase: string | undefined,
    bundleAssetIntegrationId: string,
    skuCode?: string,
  ): Observable<DeepLinkScenario> {
    const scenario = { scenarioType: Type.ROUTE_TO_MOBILE_FOR_USE_CASE, useCase, bundleAssetIntegrationId, skuCode };
    return this.productStoreService
      .selectMobileProductByBundleIntegrationId(bundleAssetIntegrationId)
      .pipe(map((item) => (item ? scenario : toDashboard)));
  }

  private tryRouteForSingleMobileSubscription(useCase?: string, skuCode?: string): Observable<DeepLinkScenario> {
    const types = getValidMobileSubscriptionTypesForUseCase(useCase);
    return this.productStoreService.selectMobileSubscriptionByProductType(...types).pipe(
      map((items = []) => {
        if (!items.length) return { ...toDashboard, useCase };
        if (items.length > 1) return { scenarioType: Type.ROUTE_TO_MOBILE_SUBSCRIPTION_SELECTOR, useCase, skuCode };
        const bundleAssetIntegrationId = items[0].bundleIntegrationId;
        return { scenarioType: Type.ROUTE_TO_MOBILE_FOR_USE_CASE, useCase, bundleAssetIntegrationId, skuCode };
      }),
    );
  }
}

const isIn = <UseCase extends string>(
  group: Record<string, UseCase> | UseCase[],
  useCase?: string,
): useCase is UseCase => Object.values(group).some((member) => member === useCase);

/** The one that the link names, else the only one, else the only one that can do what the link asks for. */
function chooseVoxilo(voxiloes: VoxiloDetailItem[], useCase: string, namedId?: string): VoxiloDetailItem | undefined {
  const proVoxiloes = voxiloes.filter(({ type }) => type !== 'VOXILO.TYPE.BASIC');
  return (
    voxiloes.find(({ msisdn }) => msisdn.hash === namedId) ??
    theOnly(voxiloes) ??
    (isIn(voxiloProUseCases, useCase) ? theOnly(proVoxiloes) : undefined)
  );
}

const theOnly = <Item>(items: Item[]) => (items.length === 1 ? items[0] : undefined);
