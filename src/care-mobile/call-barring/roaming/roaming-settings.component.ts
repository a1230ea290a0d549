/*
 * Lets the customer switch one barring, the one for roaming, on or off after a confirmation on the
 * back of the card. The shared barring card gets this component itself, with its inputs and
 * outputs, and does the saving; the flip works on the walk of that card. Whether the barring is
 * active decides the wording of the tracking labels.
 */
import { Component, computed, input, output } from '@angular/core';
import { CARD_KIT, TimedContentComponent } from '@care-ui';
import { cardFlip, CardState } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { barringCard } from '../barring-card';
import { MobileBarring, MobileBarringName, MobileBarringSummary } from '../mobile-barring';

/** Bars the use of the line abroad. */
@Component({
  selector: 'care-roaming-settings',
  imports: [CARD_KIT, TimedContentComponent, TranslatePipe],
  templateUrl: './roaming-settings.component.html',
})
export class RoamingSettingsComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input.required<string>();
  readonly barringSummary = input<MobileBarringSummary>();
  readonly currentCardState = input.required<CardState>();
  readonly reload = output();
  readonly saved = output<MobileBarring[]>();

  protected readonly t = injectTexts('CALL_BARRING.ROAMING_SETTINGS');
  protected readonly card = barringCard(this, {
    trackingLocation: 'tile-roaming',
    trackingName: 'roaming',
    relevantBarringNames: [MobileBarringName.ROAMING_RESTRICTION],
    // An empty list means that the line has no roaming record to switch, so the card rests in an
    // error instead of showing the barring as inactive.
    rest: (barrings) => (barrings.length ? CardState.DEFAULT : CardState.INITIAL_ERROR),
  });

  protected readonly flip = cardFlip(this.card.walk);
  /** Only the customer's own barring counts here. */
  protected readonly isActivated = computed(() => !!this.card.barrings().at(-1)?.customerBarringActive);
  /**
   * Names the step that the customer can take next, not the present state: an active barring gives
   * "deactivate".
   */
  protected readonly change = computed(() => (this.isActivated() ? 'deactivate' : 'activate'));

  protected onRoamingBarringChanged(active: boolean): void {
    const title = this.t(active ? 'ACTION.ACTIVATE_CONFIRM' : 'ACTION.DEACTIVATE_CONFIRM');
    // One record is relevant, so the callback can ignore its argument and return the wanted value.
    // Confirming while the barring is inactive is tracked as "activate-confirm-order".
    this.card.save(title, () => active, `${this.change()}-confirm-order`);
  }

  protected cancel(): void {
    this.card.tracker.track('button', `${this.change()}-confirm-back`);
    this.flip.back();
  }
}
