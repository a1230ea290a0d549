/*
 * Draws a button that can look like a link and passes its clicks on as an output. It is disabled
 * by its own input or by the card around it, whichever says so.
 */
import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { CardComponent } from './card.component';

@Component({
  selector: 'qox-card-button',
  template: `
    <button
      type="button"
      class="button"
      [class.button--link]="isLink()"
      [disabled]="isDisabled()"
      (click)="onButtonClick.emit()"
    >
      {{ buttonText() }}
    </button>
  `,
  styles: ':host { display: grid; }',
})
export class CardButtonComponent {
  readonly buttonText = input<string | null>();
  /**
   * The transform lets the bare attribute in a template count as true.
   */
  readonly disabledButton = input(false, { transform: booleanAttribute });
  readonly isLink = input(false, { transform: booleanAttribute });
  readonly onButtonClick = output<void>();

  /**
   * Optional, so the button also works outside a card; then only its own input can disable it.
   */
  private readonly card = inject(CardComponent, { optional: true });
  protected readonly isDisabled = computed(() => this.disabledButton() || !!this.card?.controlsDisabled());
}
