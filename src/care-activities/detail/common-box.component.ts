import { booleanAttribute, Component, computed, input } from '@angular/core';
import { IconName, VynIcon } from '@design-system';

const CLASSES = {
  DEFAULT: '',
  HORIZON: 'box--horizon',
  OPEN: 'box--open',
  HORIZON_OPEN: 'box--horizon box--open',
};

/** A framed or light grey box with an icon. Unless it takes the full width, it lines up with the values of the rows. */
@Component({
  selector: 'care-activities-common-box',
  imports: [VynIcon],
  template: `
    @if (showIcon()) {
      <vyn-icon size="3" aria-hidden="true" [iconName]="iconClass()" />
    }
    <div><ng-content /></div>
  `,
  styleUrl: './common-box.component.scss',
  host: { '[class]': 'classes()', '[class.value-column]': '!fullWidth()' },
})
export class CommonBoxComponent {
  readonly iconClass = input<IconName>('icon-information-circle');
  readonly showIcon = input(true, { transform: booleanAttribute });
  readonly boxType = input<keyof typeof CLASSES>('DEFAULT');
  readonly fullWidth = input(false, { transform: booleanAttribute });

  protected readonly classes = computed(() => CLASSES[this.boxType()]);
}
