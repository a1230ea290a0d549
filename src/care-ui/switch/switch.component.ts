import { afterRenderEffect, Component, computed, inject, input, output, signal } from '@angular/core';
import { CardComponent, CardState, injectNearestTracker } from '@front-end-library';

/**
 * A click asks for the other state. The switch moves at once and stays there while it is disabled or its card is
 * busy; then, and when its card reports a failure, it shows again what it is given. It keeps the focus while it is
 * disabled.
 */
@Component({
  selector: 'care-switch',
  template: `
    <label class="switch">
      <input
        type="checkbox"
        role="switch"
        [attr.id]="id()"
        [attr.name]="name()"
        [checked]="askedFor() ?? checked()"
        [attr.aria-disabled]="isLocked()"
        (click)="toggleState($event)"
      />
      <span class="sr-only">{{ srHint() }}</span>
    </label>
  `,
  styles: ':host { display: inline-flex; }',
  host: { '[attr.id]': 'null' },
})
export class SwitchComponent {
  readonly name = input<string | null>();
  readonly id = input<string | null>();
  readonly checked = input<boolean | null>();
  readonly disabled = input<boolean | null>();
  /** Says what the switch is for. */
  readonly srHint = input<string | null>();
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  /** The state that the customer asks for. */
  readonly hasChanged = output<boolean>();

  private readonly card = inject(CardComponent, { optional: true });
  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingProductCategory);

  protected readonly askedFor = signal<boolean | undefined>(undefined);
  protected readonly isLocked = computed(() => !!this.disabled() || this.card?.state() === CardState.SPINNER);

  constructor() {
    afterRenderEffect(() => {
      const isSettled = !this.isLocked() || this.card?.state() === CardState.PROCESS_ERROR;
      if (this.askedFor() !== undefined && isSettled) this.askedFor.set(undefined);
    });
  }

  protected toggleState(event: Event): void {
    if (this.isLocked() || this.askedFor() !== undefined) {
      event.preventDefault();
      return;
    }

    const wish = !this.checked();
    this.askedFor.set(wish);
    this.tracker.track(this.trackingAction(), this.trackingLabel());
    this.hasChanged.emit(wish);
  }
}
