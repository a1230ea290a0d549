/*
 * Renders a link card with an explanation, further information to unfold and a hint for agents.
 * Its button hands the address from the input to the window wrapper; the component itself neither
 * builds nor checks that address.
 */
import { Component, inject, input } from '@angular/core';
import { injectAgentView } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent, CollapsibleComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';

/** Some fax machines hang up when they hear a greeting; the portal can delay it. */
@Component({
  selector: 'care-voxilo-delay-greeting',
  imports: [AgentInfoComponent, ButtonCardComponent, CollapsibleComponent, TranslatePipe],
  template: `
    <care-button-card
      isLink
      trackingLocation="tile-use-number-as-fax"
      trackingCategory="voxilo-fax"
      trackingLabel="delaying-greetings-for-fax"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="redirectToChangeGreeting()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-collapsible>
        <span collapsible-title>{{ 'COMMON.FURTHER_INFORMATION' | translate }}</span>
        <p collapsible-content>{{ t('FURTHER_INFORMATION') }}</p>
      </care-collapsible>
      <care-agent-info [message]="t('AGENT_INFO')" />
    </care-button-card>
  `,
})
export class VoxiloDelayGreetingComponent {
  /**
   * The fax page computes it from the session context and the mailbox's phone number, and renders
   * this card only once both are there.
   */
  readonly changeGreetingUrl = input.required<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('VOXILO.FAX.DELAY_GREETING');
  protected readonly agentView = injectAgentView();

  protected redirectToChangeGreeting(): void {
    // The target `_self` asks for the current window instead of a new tab, so the customer leaves
    // this page. The address is read at the click, which makes a changed input count at once.
    this.windowRef.secureOpen(this.changeGreetingUrl(), '_self');
  }
}
