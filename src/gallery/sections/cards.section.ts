/*
 * Supplies the values for a template that shows cards: all card states, a switch and two sample
 * failures.
 */
import { Component, signal } from '@angular/core';
import { CARD_KIT, CardErrorReglevelComponent, StepUpBoxComponent, SwitchTitleComponent } from '@care-ui';
import { CardState, TableFilterComponent } from '@front-end-library';

@Component({
  selector: 'care-cards-section',
  imports: [CARD_KIT, CardErrorReglevelComponent, StepUpBoxComponent, SwitchTitleComponent, TableFilterComponent],
  templateUrl: './cards.section.html',
})
export default class CardsSection {
  protected readonly states = Object.values(CardState);

  protected readonly isOn = signal(true);
  protected readonly refusal = { status: 403 };
  /**
   * Shaped like a failed HTTP response whose body carries advice. The address keeps its
   * placeholders in braces; nothing in this class fills them in.
   */
  protected readonly failureWithAdvice = {
    status: 500,
    error: { advices: [{ label: 'Störungen ansehen', url: '/{sna}/help?returnurl={rurl}' }] },
  };
}
