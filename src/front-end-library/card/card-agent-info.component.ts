/*
 * Draws a box with an information icon, a title and, below it, whatever the surrounding template
 * puts between its tags; screen readers skip the icon.
 */
import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';

/** Tells an agent what he may do in this card. */
@Component({
  selector: 'qox-card-agent-info',
  imports: [VynIcon],
  template: `
    <vyn-icon iconName="icon-information-circle" size="2" aria-hidden="true" />
    <div>
      <p class="title">{{ title() }}</p>
      <ng-content />
    </div>
  `,
  styleUrl: './card-agent-info.component.scss',
  host: { class: 'light-box' },
})
export class CardAgentInfoComponent {
  readonly title = input<string | null>();
}
