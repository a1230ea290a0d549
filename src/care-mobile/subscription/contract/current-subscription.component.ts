import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { CarePhoneNumberFormattedPipe, FeatureToggle, injectVcn, ItemModel, OutgoingDeepLinkUseCase } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardWalk, DeepLinkParameters, LibAboChangeComponent, WhitelistToggleService } from '@front-end-library';
import { catchError, map, of } from 'rxjs';
import { injectEncryptedLink } from '../../lines/encrypted-link';
import { injectTexts } from '../../texts/texts';

/** Changes the subscription in place or, while the operator has switched that off, leads to the order portal. */
@Component({
  selector: 'care-current-subscription',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, LibAboChangeComponent],
  templateUrl: './current-subscription.component.html',
})
export class CurrentSubscriptionComponent {
  readonly mobileProduct = input.required<ItemModel>();

  protected readonly t = injectTexts('SUBSCRIPTION.CURRENT_SUBSCRIPTION');
  protected readonly walk = cardWalk({ subject: () => this.mobileProduct().bundleIntegrationId });
  protected readonly vcn = injectVcn();
  protected readonly targetAboSkuCode = toSignal(
    inject(ActivatedRoute).queryParamMap.pipe(map((query) => query.get(DeepLinkParameters.TARGET_ABO_SKU_CODE))),
  );
  protected readonly isToggleActivated = toSignal(
    inject(WhitelistToggleService)
      .isFeatureToggleActive(FeatureToggle.CHANGE_MOBILE_SUBSCRIPTION)
      .pipe(catchError(() => of(false))),
  );

  private readonly openPortal = injectEncryptedLink(this.walk, OutgoingDeepLinkUseCase.CHANGE_MOBILE_SUBSCRIPTION);

  protected onChangeSubscriptionButtonClick(): void {
    this.openPortal((encrypter, vcn) =>
      encrypter.buildWendrixHttpParams(this.mobileProduct().bundleIntegrationId, vcn),
    );
  }
}
