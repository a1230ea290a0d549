/*
 * Shows the card that leads to the TV Flux channel packages, using the address that the contract's
 * option carries. The user from the store decides whether the card is in its agent view, with
 * information for the agent and disabled buttons.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { CardState, UserFunctions, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { WirelessOtherOption } from '../../contract/wireless-contract';
import { injectTexts } from '../../texts/texts';

/** Leads to the channel packages of TV Flux. */
@Component({
  selector: 'care-configure-tv-flux',
  imports: [AgentInfoComponent, ButtonCardComponent, TranslatePipe, VynIcon],
  templateUrl: './configure-tv-flux.component.html',
})
export class ConfigureTvFluxComponent {
  readonly currentCardState = input.required<CardState>();
  readonly configureTvFluxOptions = input.required<WirelessOtherOption>();

  private readonly windowRef = inject(WindowRef);
  /**
   * Undefined until the store has emitted; `agentView` is computed again when the user arrives.
   */
  private readonly user = toSignal(inject(UserStoreService).selectUser());

  protected readonly t = injectTexts('MOBILE.OPTIONS.OTHER_OPTIONS.TVFLUX_ADD_OPTIONS');
  /** An agent inside the customer's own session may use it. */
  protected readonly agentView = computed(() =>
    UserFunctions.isVeko(this.user()) ? 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS' : undefined,
  );

  protected goToConfigureTvFlux(): void {
    const { buttonUrl } = this.configureTvFluxOptions();
    // An option without an address makes the click do nothing. With `_self` the target replaces
    // the current page instead of opening beside it.
    if (buttonUrl) this.windowRef.secureOpen(buttonUrl, '_self');
  }
}
