import { booleanAttribute, Component, computed, input } from '@angular/core';
import { AriaCardLocation, CardSubtitleColor } from './card-options';

@Component({
  selector: 'qox-card-title',
  template: `
    @if (isMainHeading()) {
      <h2>{{ title() }}</h2>
    } @else {
      <h3>{{ title() }}</h3>
    }
    @if (subtitle()) {
      <p [attr.data-color]="subtitleColor()">{{ subtitle() }}</p>
    }
  `,
  styleUrl: './card-title.component.scss',
  host: { '[class.tile]': 'asTile()', '[class.truncated]': 'truncateTitle()' },
})
export class CardTitleComponent {
  readonly title = input<string | null>();
  readonly subtitle = input<string | null>();
  readonly subtitleColor = input<CardSubtitleColor | null>();
  readonly cardLocation = input<AriaCardLocation | null>();
  readonly asTile = input(false, { transform: booleanAttribute });
  readonly truncateTitle = input(false, { transform: booleanAttribute });

  protected readonly isMainHeading = computed(
    () => this.cardLocation() === 'SUBPAGE' || this.cardLocation() === 'DASHBOARD',
  );
}
