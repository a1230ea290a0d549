import { Component, inject, input } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted } from '@care-core';
import { CollapsibleComponent } from '@care-ui';
import { AriaCardLocation, CARD_KIT, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';

/** Some fax machines hang up when they hear a greeting; the portal can delay it. */
@Component({
  selector: 'care-voxilo-delay-greeting',
  imports: [CARD_KIT, CollapsibleComponent, TranslatePipe],
  template: `
    <qox-card [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <care-collapsible card-content>
        <span collapsible-title>{{ 'COMMON.FURTHER_INFORMATION' | translate }}</span>
        <p collapsible-content>{{ t('FURTHER_INFORMATION') }}</p>
      </care-collapsible>
      <qox-card-button
        button-section
        isLink
        qoxTracking
        trackingAction="button"
        trackingLocation="tile-use-number-as-fax"
        trackingProductCategory="voxilo-fax"
        trackingLabel="delaying-greetings-for-fax"
        [buttonText]="t('BUTTON')"
        (onButtonClick)="redirectToChangeGreeting()"
      />
      @if (isWhitelistedAgent()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">{{ t('AGENT_INFO') }}</qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class VoxiloDelayGreetingComponent {
  readonly changeGreetingUrl = input.required<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('VOXILO.FAX.DELAY_GREETING');
  protected readonly agentView = injectAgentView();
  protected readonly isWhitelistedAgent = injectIsAgentWhitelisted();

  protected redirectToChangeGreeting(): void {
    this.windowRef.secureOpen(this.changeGreetingUrl(), '_self');
  }
}
