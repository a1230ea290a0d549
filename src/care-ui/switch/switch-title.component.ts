import { Component, input, output } from '@angular/core';
import { AriaCardLocation, CardTitleComponent } from '@front-end-library';
import { SwitchPlusComponent } from './switch-plus.component';

/** The title of a card whose setting can be switched on and off. Its events go to the nearest `qoxTracker`. */
@Component({
  selector: 'care-switch-title',
  imports: [CardTitleComponent, SwitchPlusComponent],
  template: `
    <care-switch-plus
      [name]="switchId()"
      [id]="switchId()"
      [checked]="checked()"
      [disabled]="disabled()"
      [srHint]="text()"
      [trackingAction]="checked() ? 'toggle-off' : 'toggle-on'"
      [trackingLabel]="trackingLabel()"
      (onToggle)="toggled.emit($event)"
    >
      <qox-card-title switch-title [title]="text()" [cardLocation]="cardLocation()" />
    </care-switch-plus>
  `,
  styles: ':host { display: block; }',
})
export class SwitchTitleComponent {
  readonly text = input.required<string>();
  /** Unset while there is nothing to switch; then there is only the title. */
  readonly checked = input.required<boolean | undefined>();
  readonly disabled = input.required<boolean>();
  readonly switchId = input.required<string>();
  readonly trackingLabel = input.required<string>();
  readonly cardLocation = input<AriaCardLocation>('SUBPAGE');
  /** The state that the customer asks for. */
  readonly toggled = output<boolean>();
}
