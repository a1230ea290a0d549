import { Component, inject, input, output } from '@angular/core';
import { TrackingEvent, TrackingService } from '@front-end-library';

/** Shows the state that it is given. A click only asks for the other one. Keeps the focus while it is disabled. */
@Component({
  selector: 'care-switch',
  template: `
    <label class="switch">
      <input
        type="checkbox"
        role="switch"
        [attr.id]="id()"
        [attr.name]="name()"
        [checked]="checked()"
        [attr.aria-disabled]="disabled()"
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

  private readonly trackingService = inject(TrackingService);

  protected toggleState(event: Event): void {
    event.preventDefault();
    if (this.disabled()) return;

    this.trackingService.trackEvent(
      new TrackingEvent(
        this.trackingAction(),
        this.trackingLocation(),
        this.trackingProductCategory(),
        this.trackingLabel(),
      ),
    );
    this.hasChanged.emit(!this.checked());
  }
}
