import { Component, inject, input } from '@angular/core';
import { CancellationFormUrlFactoryService, injectAgentView } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

/** Leads to the cancellation form on the web site. */
@Component({
  selector: 'care-cancellation',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="cancel-subscription"
        [buttonText]="t('MANAGE_CANCELLATION')"
        (onButtonClick)="manageCancellation()"
      />
    </qox-card>
  `,
})
export class CancellationComponent {
  readonly isSme = input.required<boolean>();

  private readonly urls = inject(CancellationFormUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('SUBSCRIPTION.CANCELLATION');
  protected readonly tracker = injectTracker('tile-cancel-subscription', 'subscription');
  protected readonly agentView = injectAgentView();

  protected manageCancellation(): void {
    this.windowRef.secureOpen(this.urls.getCancellationFormUrl(this.isSme()), '_self');
  }
}
