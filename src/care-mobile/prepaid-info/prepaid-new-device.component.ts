/*
 * Renders a card with translated text and one button that opens a given address in a new tab. The
 * address arrives as an input and is read only at the click, so the card can be shown before the
 * address is there. Where the whitelist check passes, an agent section is added below.
 */
import { Component, inject, input } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-prepaid-new-device',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('TEXT') }}</p>
      <qox-card-button
        button-section
        isLink
        qoxTracking
        trackingAction="button"
        trackingLabel="prepaid-new-device"
        [buttonText]="t('BUTTON')"
        (onButtonClick)="gotToNewDevicePage()"
      />
      @if (isAgentWhitelisted()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          <p [innerHTML]="t('AGENT_INFO_DESCRIPTION')"></p>
        </qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class PrepaidNewDeviceComponent {
  readonly newDeviceLink = input<string>();

  private readonly windowRef = inject(WindowRef);

  /**
   * A template reaches only members of its class, so the imported enum is repeated here for the
   * card title.
   */
  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('PREPAID.NEWDEVICE');
  protected readonly tracker = injectTracker('tile-prepaid-new-device', 'prepaid');
  protected readonly agentView = injectAgentView();
  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();

  protected gotToNewDevicePage(): void {
    const address = this.newDeviceLink();
    // Without an address the click opens nothing.
    if (address) this.windowRef.secureOpen(address, '_blank');
  }
}
