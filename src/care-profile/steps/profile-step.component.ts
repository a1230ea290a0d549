import { afterNextRender, Component, DestroyRef, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { CloseIconComponent } from '@care-ui';

/**
 * One step of a change, in the content of its card: the close icon, a sentence that takes the focus, and the rest.
 * It is a form, so the Enter key presses its button of type "submit".
 */
@Component({
  selector: 'care-profile-step',
  imports: [CloseIconComponent],
  template: `
    <form novalidate (submit)="$event.preventDefault()">
      <p #description tabindex="-1"><ng-content select="[step-description]" /></p>
      <ng-content />
    </form>
    <care-close-icon
      [trackingAction]="closeLabel() && closeAction()"
      [trackingLabel]="closeLabel()"
      (onCloseButtonPressed)="closed.emit()"
    />
  `,
  styles: `
    :host {
      display: block;
    }

    form {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    care-close-icon {
      color: var(--text-quiet);
    }
  `,
})
export class ProfileStepComponent {
  /** Of the close icon's event; without one it sends none. Place and category are the card's. */
  readonly closeLabel = input<string>();
  readonly closeAction = input('button');
  readonly closed = output<void>();

  private readonly description = viewChild.required<ElementRef<HTMLElement>>('description');

  constructor() {
    const destroyRef = inject(DestroyRef);

    afterNextRender(() => {
      const description = this.description().nativeElement;
      const cardBody = description.closest<HTMLElement>('.body-section');
      description.focus({ preventScroll: true });
      // When the step takes the focus with it, the customer goes on from the same card.
      destroyRef.onDestroy(() => {
        if (document.activeElement === document.body) cardBody?.focus({ preventScroll: true });
      });
    });
  }
}
