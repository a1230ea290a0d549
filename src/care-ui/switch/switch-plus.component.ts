import { Component, input, output } from '@angular/core';
import { SwitchComponent } from './switch.component';

/** A setting: title and description, and at the right the switch. */
@Component({
  selector: 'care-switch-plus',
  imports: [SwitchComponent],
  templateUrl: './switch-plus.component.html',
  styleUrl: './switch-plus.component.scss',
  host: { '[attr.id]': 'null' },
})
export class SwitchPlusComponent {
  readonly description = input<string | null>();
  readonly name = input<string | null>();
  readonly id = input<string | null>();
  /** Unset while the state isn't known; then there is no switch. */
  readonly checked = input<boolean | null>();
  readonly disabled = input<boolean | null>();
  readonly srHint = input<string | null>();
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  /** The state that the customer asks for. */
  readonly onToggle = output<boolean>();
}
