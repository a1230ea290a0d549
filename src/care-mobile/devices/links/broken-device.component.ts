/*
 * Offers a card whose button opens the repair site in a new window. The agent view is handed to
 * the button card, which decides what to make of it.
 */
import { Component, inject } from '@angular/core';
import { injectAgentView } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-broken-device',
  imports: [AgentInfoComponent, ButtonCardComponent],
  template: `
    <care-button-card
      isLink
      trackingLocation="tile-broken-device"
      trackingCategory="devices"
      trackingLabel="solve-problem"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('SOLVE_PROBLEM')"
      (buttonClicked)="goToRepairSite()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-button-card>
  `,
})
export class BrokenDeviceComponent {
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MAIN_DEVICE.BROKEN_DEVICE');
  protected readonly agentView = injectAgentView();

  /**
   * The address is one of the translated texts, so it can differ by language and is changed there,
   * not here.
   */
  protected goToRepairSite(): void {
    this.windowRef.secureOpen(this.t('URL'), '_blank');
  }
}
