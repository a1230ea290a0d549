import { Component, computed, effect, ElementRef, input, untracked, viewChild } from '@angular/core';
import { injectFocusAfterRender } from '@care-core';
import { CARD_KIT, CloseIconComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { GreetingCard, GreetingChange } from './greeting-card';

/** What all greetings' cards share: title, the way between overview and editor, and how a save has ended. */
@Component({
  selector: 'care-voxilo-greeting-card',
  imports: [CARD_KIT, CloseIconComponent],
  templateUrl: './greeting-card.component.html',
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
    }
  `,
})
export class VoxiloGreetingCardComponent {
  readonly card = input.required<GreetingCard>();
  readonly isActivated = input.required<boolean>();
  /** The overview's first paragraph. */
  readonly description = input.required<string>();
  /** Without one, the greeting has no editor. */
  readonly buttonAction = input<'ACTIVATE' | 'EDIT' | 'LISTEN'>();

  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly firstParagraph = viewChild.required<ElementRef<HTMLElement>>('firstParagraph');

  protected readonly t = injectTexts('VOXILO.GREETINGS');

  protected readonly firstSuccessMessageText = computed(() => {
    const change = this.card().lastChange();
    return change && this.t(`SAVE.${getFirstSuccessMessageTranslationKey(change)}`);
  });

  /** Names the main greeting that the save has ended, or the one that callers from abroad hear from now on. */
  protected readonly secondSuccessMessageText = computed(() => {
    const change = this.card().lastChange();
    if (!change?.previouslyActiveGreetingType || change.isActive === change.wasActive) return undefined;

    const greeting = this.t(`DEACTIVATED.${change.previouslyActiveGreetingType}`);
    if (this.card().greetingType() === 'INTERNATIONAL') {
      return change.isActive ? undefined : this.t('DEACTIVATED.OTHER_ACTIVATED', { greeting });
    }
    return change.isActive ? this.t('DEACTIVATED.OTHER_DEACTIVATED', { greeting }) : undefined;
  });

  constructor() {
    effect(() => {
      if (!this.isActivated()) untracked(() => this.card().withdrawActivation());
    });
  }

  protected startEdit(): void {
    this.card().mode.set('EDIT');
    this.focusFirstParagraph();
  }

  protected showOverview(): void {
    this.card().walk.close();
    this.focusFirstParagraph();
  }

  /** Only on the customer's own steps: four cards that took the focus as they load would scroll to the last one. */
  private focusFirstParagraph(): void {
    this.focusAfterRender(this.firstParagraph);
  }
}

function getFirstSuccessMessageTranslationKey({ wasActive, isActive }: GreetingChange) {
  if (isActive) return wasActive ? 'SAVED_AND_STILL_ACTIVATED' : 'SAVED_AND_ACTIVATED';
  return wasActive ? 'SAVED_AND_DEACTIVATED' : 'SAVED';
}
