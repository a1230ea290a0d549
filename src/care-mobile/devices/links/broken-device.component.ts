import { Component, inject } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-broken-device',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        isLink
        qoxTracking
        trackingAction="button"
        trackingLabel="solve-problem"
        [buttonText]="t('SOLVE_PROBLEM')"
        (onButtonClick)="goToRepairSite()"
      />
      @if (isAgentWhitelisted()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          <p>{{ t('AGENT_INFO_DESCRIPTION') }}</p>
        </qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class BrokenDeviceComponent {
  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MAIN_DEVICE.BROKEN_DEVICE');
  protected readonly tracker = injectTracker('tile-broken-device', 'devices');
  protected readonly agentView = injectAgentView();
  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();

  protected goToRepairSite(): void {
    this.windowRef.secureOpen(this.t('URL'), '_blank');
  }
}
