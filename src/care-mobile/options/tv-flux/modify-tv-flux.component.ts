/*
 * Shows the TV Flux option that the line has and opens the TV portal for its phone number. The
 * parent decides through `modifyState` whether the card is loading, usable or disabled; this class
 * only builds the way to the portal.
 */
import { Component, inject, input } from '@angular/core';
import {
  CarePricePerUnitPipe,
  CarePricePipe,
  createPhoneNumberModel,
  injectAgentView,
  injectPortal,
  TvUrlFactoryService,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { WirelessOtherOption } from '../../contract/wireless-contract';
import { injectTexts } from '../../texts/texts';

/** The line's TV Flux with what is booked in it, and the way to the TV portal. */
@Component({
  selector: 'care-modify-tv-flux',
  imports: [CARD_KIT, CarePricePerUnitPipe, CarePricePipe, TranslatePipe],
  templateUrl: './modify-tv-flux.component.html',
})
export class ModifyTvFluxComponent {
  readonly modifyState = input.required<CardState>();
  readonly configureTvFlux = input.required<WirelessOtherOption>();
  readonly mobilePhoneNumberE164 = input<string>();

  private readonly urls = inject(TvUrlFactoryService);
  private readonly openPortal = injectPortal();

  protected readonly t = injectTexts('MOBILE.OPTIONS.OTHER_OPTIONS');
  protected readonly tracker = injectTracker('tile-configure-tv-flux', 'options');
  protected readonly agentView = injectAgentView();

  protected goToModifyTvFlux(): void {
    // The portal's address is built from the national format without spaces, not from the E.164
    // form of the input. If the model yields no such number, the click has no effect.
    const number = createPhoneNumberModel(this.mobilePhoneNumberE164()).nationalFormatWithoutSpace;
    // The address is built inside the callback because it needs the context that `openPortal`
    // supplies.
    if (number) this.openPortal((context) => this.urls.createTvFluxModifyUrl(number, context));
  }
}
