import { Component, input } from '@angular/core';
import { injectIsAgentWhitelisted } from '@care-core';
import { CardAgentInfoComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** A card's notice for the agents on the whitelist. The card shows it only in its `agentView`. */
@Component({
  selector: 'care-agent-info',
  imports: [CardAgentInfoComponent, TranslatePipe],
  template: `
    @if (isAgentWhitelisted()) {
      <qox-card-agent-info [title]="heading() ?? ('AGENT_INFO_TITLE' | translate)">
        <p [innerHTML]="message()"></p>
      </qox-card-agent-info>
    }
  `,
  styles: ':host { display: contents; }',
})
export class AgentInfoComponent {
  /** Markup, which the framework cleans. */
  readonly message = input.required<string>();
  /** The usual one unless given. */
  readonly heading = input<string>();

  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();
}
