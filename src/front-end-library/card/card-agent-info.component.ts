import { Component, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';

/** Tells an agent what he may do in this card. */
@Component({
  selector: 'qox-card-agent-info',
  template: `
    <vyn-icon icon-name="icon-information-circle" size="2" aria-hidden="true" />
    <div>
      <p class="title">{{ title() }}</p>
      <ng-content />
    </div>
  `,
  styleUrl: './card-agent-info.component.scss',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'light-box' },
})
export class CardAgentInfoComponent {
  readonly title = input<string | null>();
}
