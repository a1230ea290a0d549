import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  BundleAdditionalParameters,
  CustomerStoreService,
  getInfoBoxTypes,
  InfoBoxType,
  ItemModel,
  WirelineInternetDetails,
} from '@care-core';
import { InfoboxContainerComponent } from '@care-ui';
import { DeviceFamily, Router } from '../../device/router';
import { BoosterTeaserComponent } from './booster-teaser.component';
import { HintType } from './hint-choice';
import { HintHideKey } from './hint-hide.service';
import { Hint } from './hint.service';
import { InternetRecommendationComponent } from './internet-recommendation.component';
import { TempSpeedupCoronaHintComponent } from './temp-speedup-corona-hint.component';
import { XgsponSidegradeHintComponent } from './xgspon-sidegrade-hint.component';

const OUTDATED_FAMILIES: (DeviceFamily | undefined)[] = [DeviceFamily.NETOPIA, DeviceFamily.DUNMIRA_GRANDE];

/** The top of the internet hub: why the line is blocked or its router outdated, then at most one hint. */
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
  readonly internetItem = input.required<ItemModel>();
  /** Missing when it could not be loaded. */
  readonly router = input<Router | null>();
  readonly hint = input<Hint | null>();
  /** Its teaser goes as soon as the customer has ordered one. */
  readonly boosterDetails = input<WirelineInternetDetails['internetBooster']>();
  /** Of the item that stands for the bundle. */
  readonly assetIntegrationId = input<string>();
  readonly internetBundleParams = input<BundleAdditionalParameters>();

  protected readonly hintTypes = HintType;
  protected readonly hintHideKeys = HintHideKey;
  protected readonly isSmeCustomer = toSignal(inject(CustomerStoreService).isSmeCustomer(), { initialValue: false });

  protected readonly infoBoxTypes = computed(() => {
    const router = this.router();
    if (!router) return [];
    const outdated = OUTDATED_FAMILIES.includes(router.deviceFamily) ? [InfoBoxType.ROUTER_END_OF_LIFE] : [];
    return [...getInfoBoxTypes(this.internetItem()), ...outdated];
  });
}
