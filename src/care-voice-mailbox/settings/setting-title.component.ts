/*
 * Shows the title of a setting, with a switch around it once it is known whether the setting is
 * on. The state is not kept here: a toggle goes out as an event, and the new value has to come
 * back through the input.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { SwitchPlusComponent } from '@care-ui';
import { AriaCardLocation, CARD_KIT, CardComponent, CardState } from '@front-end-library';

/** The title of a setting that can be switched on and off while its card is at rest. */
@Component({
  selector: 'care-voxilo-setting-title',
  imports: [CARD_KIT, SwitchPlusComponent],
  template: `
    @if (checked() === undefined) {
      <qox-card-title [title]="text()" [cardLocation]="AriaCardLocation.SUBPAGE" />
    } @else {
      <care-switch-plus
        [name]="switchId()"
        [id]="switchId()"
        [checked]="checked()"
        [disabled]="!isAtRest()"
        [srHint]="text()"
        [trackingAction]="checked() ? 'toggle-off' : 'toggle-on'"
        [trackingLabel]="switchLabel()"
        (onToggle)="toggled.emit($event)"
      >
        <qox-card-title switch-title [title]="text()" [cardLocation]="AriaCardLocation.SUBPAGE" />
      </care-switch-plus>
    }
  `,
  styles: ':host { display: block; }',
})
export class VoxiloSettingTitleComponent {
  readonly text = input.required<string>();
  /** Unset while there is nothing to switch. */
  readonly checked = input.required<boolean | undefined>();
  /**
   * Serves as both name and id of the switch, so it must be unique on the page.
   */
  readonly switchId = input.required<string>();
  /** For the analytics. */
  readonly switchLabel = input.required<string>();
  readonly toggled = output<boolean>();

  /**
   * Not optional: outside a card the injection throws.
   */
  private readonly card = inject(CardComponent);

  protected readonly AriaCardLocation = AriaCardLocation;
  /**
   * In every other state, such as the choose step or the spinner, the switch is disabled.
   */
  protected readonly isAtRest = computed(() =>
    [CardState.PROCESS_START, CardState.DEFAULT].includes(this.card.state()),
  );
}
