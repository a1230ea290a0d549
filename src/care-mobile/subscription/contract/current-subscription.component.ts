import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import {
  CarePhoneNumberFormattedPipe,
  FeatureToggle,
  injectVcn,
  ItemModel,
  OutgoingDeepLinkUseCase,
  sideAnswer,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import {
  cardWalk,
  DeepLinkParameters,
  keepCard,
  LibAboChangeComponent,
  WhitelistToggleService,
} from '@front-end-library';
import { map } from 'rxjs';
import { injectEncryptedLink } from '../../lines/encrypted-link';
import { injectTexts } from '../../texts/texts';
import { whenPlanOrdered } from './plan-order';

/** Changes the subscription in place or, while the operator has switched that off, leads to the order portal. */
@Component({
  selector: 'care-current-subscription',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, LibAboChangeComponent],
  templateUrl: './current-subscription.component.html',
})
export class CurrentSubscriptionComponent {
  readonly mobileProduct = input.required<ItemModel>();

  private readonly whitelistToggleService = inject(WhitelistToggleService);

  protected readonly t = injectTexts('SUBSCRIPTION.CURRENT_SUBSCRIPTION');
  protected readonly walk = cardWalk({ subject: () => this.mobileProduct().bundleIntegrationId });
  protected readonly vcn = injectVcn();
  protected readonly targetAboSkuCode = toSignal(
    inject(ActivatedRoute).queryParamMap.pipe(map((query) => query.get(DeepLinkParameters.TARGET_ABO_SKU_CODE))),
  );
  private readonly isToggleActivated = sideAnswer(
    () => FeatureToggle.CHANGE_MOBILE_SUBSCRIPTION,
    (toggle) => this.whitelistToggleService.isFeatureToggleActive(toggle),
  );
  protected readonly isChangedHere = keepCard(
    () => !this.isToggleActivated(),
    () => this.mobileProduct().bundleIntegrationId,
  );

  protected readonly whenOrdered = whenPlanOrdered(this.mobileProduct, this.vcn);

  private readonly openPortal = injectEncryptedLink(this.walk, OutgoingDeepLinkUseCase.CHANGE_MOBILE_SUBSCRIPTION);

  protected onChangeSubscriptionButtonClick(): void {
    this.openPortal((encrypter, vcn) =>
      encrypter.buildWendrixHttpParams(this.mobileProduct().bundleIntegrationId, vcn),
    );
  }
}
