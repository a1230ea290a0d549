import { afterNextRender, Component, DestroyRef, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { CloseIconComponent, LoaderComponent } from '@care-ui';
import { TrackerDirective } from '@front-end-library';

/**
 * One step of a change, in the content of its card: the close icon, a sentence that takes the focus, the rest, and
 * the button that leads on. It is a form, so the Enter key presses that button.
 */
@Component({
  selector: 'care-profile-step',
  imports: [CloseIconComponent, LoaderComponent],
  template: `
    @if (isBusy()) {
      <care-loader [isFullscreen]="true" />
    }
    <form novalidate (submit)="$event.preventDefault()">
      <p #description tabindex="-1"><ng-content select="[step-description]" /></p>
      <ng-content />
      @if (buttonText()) {
        <button type="submit" class="button" [disabled]="isButtonDisabled()" (click)="submit()">
          {{ buttonText() }}
        </button>
      }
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
  `,
})
export class ProfileStepComponent {
  /** Of the close icon's event; without one it sends none. Place and category are the card's. */
  readonly closeLabel = input<string>();
  readonly closeAction = input('button');
  /** Without it the step has no button. */
  readonly buttonText = input<string>();
  /** Of the button's event; without one it sends none. */
  readonly buttonLabel = input<string>();
  readonly isButtonDisabled = input(false);
  /** Covers the whole card. */
  readonly isBusy = input(false);
  readonly closed = output<void>();
  readonly continued = output<void>();

  private readonly tracker = inject(TrackerDirective, { optional: true })?.qoxTracker;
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

  protected submit(): void {
    if (this.buttonLabel()) this.tracker?.().track('button', this.buttonLabel());
    this.continued.emit();
  }
}
