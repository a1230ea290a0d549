import { Component, input } from '@angular/core';
import { IconName, VynIcon } from '@design-system';

/** A row of a menu. It ends in a chevron, unless it is given something else to end in. */
@Component({
  selector: '[kivMenuRow]',
  imports: [VynIcon],
  template: `
    @if (picture(); as picture) {
      <img alt="" [src]="picture" [width]="pictureSize()" [height]="pictureSize()" />
    } @else if (icon(); as icon) {
      <vyn-icon size="2" [iconName]="icon" />
    }
    <span class="row__text">
      <span class="row__title">{{ label() }}</span>
      @if (subtitle()) {
        <span class="row__second">{{ subtitle() }}</span>
      }
    </span>
    <ng-content>
      <vyn-icon class="chevron" size="2" iconName="icon-chevron-small-right" colorClass="int-gray--active" />
    </ng-content>
  `,
  styles: `
    .row__text {
      flex-basis: min-content;
    }
  `,
  host: { class: 'row', '[title]': 'label()' },
})
export class MenuRowComponent {
  readonly label = input.required<string>();
  readonly subtitle = input<string>();
  readonly icon = input<IconName>();
  /** Stands in the place of the icon. */
  readonly picture = input<string>();
  readonly pictureSize = input(24);
}
