/*
 * Draws a button that shows or hides a PIN. It flips a flag shared with its host through a two-way
 * model and does not itself change the type of the field.
 */
import { Component, input, model } from '@angular/core';
import { VynIcon } from '@design-system';
import { injectTexts } from '../texts/texts';

/** The eye at the right end of a PIN's field. */
@Component({
  selector: 'care-voxilo-reveal-pin',
  imports: [VynIcon],
  template: `
    <button
      type="button"
      class="icon-button"
      [attr.aria-label]="t(shown() ? 'ARIA_HIDE_PIN' : 'ARIA_REVEAL_PIN')"
      (click)="togglePinVisibility()"
    >
      <vyn-icon size="2" [iconName]="shown() ? 'icon-eye' : 'icon-eye-shut'" />
    </button>
  `,
})
export class VoxiloRevealPinComponent {
  readonly field = input.required<HTMLInputElement>();
  readonly shown = model.required<boolean>();

  protected readonly t = injectTexts('VOXILO.SETTINGS.PIN.EDIT');

  protected togglePinVisibility(): void {
    // Revealing moves the focus into the field, hiding does not. The flag must be read before it
    // is flipped.
    if (!this.shown()) this.field().focus();
    this.shown.update((shown) => !shown);
  }
}
