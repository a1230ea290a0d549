/*
 * Draws a card whose button opens the address of a new-device page in a new tab. The parent hands
 * in that address, while the texts and the agent view are injected.
 */
import { Component, inject, input } from '@angular/core';
import { injectAgentView } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-prepaid-new-device',
  imports: [AgentInfoComponent, ButtonCardComponent],
  template: `
    <care-button-card
      isLink
      trackingLocation="tile-prepaid-new-device"
      trackingCategory="prepaid"
      trackingLabel="prepaid-new-device"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="gotToNewDevicePage()"
    >
      <p>{{ t('TEXT') }}</p>
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-button-card>
  `,
})
export class PrepaidNewDeviceComponent {
  /**
   * Optional: without an address the card still shows its button, but a press does nothing.
   */
  readonly newDeviceLink = input<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('PREPAID.NEWDEVICE');
  protected readonly agentView = injectAgentView();

  protected gotToNewDevicePage(): void {
    const address = this.newDeviceLink();
    // Reads the input at the time of the press, so an address that arrives late still counts.
    if (address) this.windowRef.secureOpen(address, '_blank');
  }
}
