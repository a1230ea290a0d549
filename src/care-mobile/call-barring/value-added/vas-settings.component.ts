/*
 * Runs the card for value-added services: it shows the state of the two records, opens the edit
 * mode and turns the choice made there into a value for each record. Saving goes through the
 * shared barring card. The function at the end decides from the same records whether the card can
 * be used, shows a warning or shows an error.
 */
import { Component, computed, input, output } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { CardState } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { barringCard } from '../barring-card';
import { BarringStatusListComponent } from '../barring-status-list.component';
import { MobileBarring, MobileBarringName, MobileBarringSummary } from '../mobile-barring';
import { BARRED_BY, findVasBarrings, VasBarringAction } from './vas-barring';
import { VasSettingsEditModeComponent } from './vas-settings-edit-mode.component';

/** Bars adult entertainment, and with it mobile payments if the customer wants. */
@Component({
  selector: 'care-vas-settings',
  imports: [BarringStatusListComponent, CARD_KIT, VasSettingsEditModeComponent],
  templateUrl: './vas-settings.component.html',
})
export class VasSettingsComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input.required<string>();
  readonly barringSummary = input<MobileBarringSummary>();
  readonly currentCardState = input.required<CardState>();
  readonly reload = output();
  readonly saved = output<MobileBarring[]>();

  protected readonly t = injectTexts('CALL_BARRING.VAS_SETTINGS');
  protected readonly card = barringCard(this, {
    trackingLocation: 'tile-barring-mobile-payment',
    relevantBarringNames: [MobileBarringName.BARRING_VAS_ADULT, MobileBarringName.BARRING_VAS_PREMIUM],
    rest,
  });

  /**
   * Starts closed; as a step of the walk it is tied to the course of the card.
   */
  protected readonly isEditingEnabled = this.card.walk.ownStep(false);
  protected readonly isYouthProtectionActive = computed(() => !!this.barringSummary()?.enforceYouthProtection);

  /** Without a choice everything stays as it is. */
  protected saveBarrings(action: VasBarringAction | undefined): void {
    // Choosing BARRING_VAS_ADULT gives true for the adult record and false for the premium one, so
    // an earlier premium barring is lifted. Without an action each record gets back the customer's
    // own flag, and the operator's flag is left out of it.
    this.card.save(
      this.t('ORDER'),
      ({ type, customerBarringActive }) => (action ? BARRED_BY[action].includes(type.name) : customerBarringActive),
      'save-settings',
    );
  }
}

/** With one of the two records missing, a choice would not do what it says. */
function rest(barrings: MobileBarring[]): CardState {
  const { adult, premium } = findVasBarrings(barrings);
  // Comes before the check for missing records, so an operator's premium barring shows the warning
  // even if the adult record is absent.
  if (premium?.operatorBarringActive) return CardState.PROCESS_WARNING;
  return adult && premium ? CardState.DEFAULT : CardState.INITIAL_ERROR;
}
