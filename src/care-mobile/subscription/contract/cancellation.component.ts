import { Component, inject, input } from '@angular/core';
import { CancellationFormUrlFactoryService, injectAgentView } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

/** Leads to the cancellation form on the web site. */
@Component({
  selector: 'care-cancellation',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-cancel-subscription"
      trackingCategory="subscription"
      trackingLabel="cancel-subscription"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('MANAGE_CANCELLATION')"
      (buttonClicked)="manageCancellation()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class CancellationComponent {
  readonly isSme = input.required<boolean>();

  private readonly urls = inject(CancellationFormUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('SUBSCRIPTION.CANCELLATION');
  protected readonly agentView = injectAgentView();

  protected manageCancellation(): void {
    this.windowRef.secureOpen(this.urls.getCancellationFormUrl(this.isSme()), '_self');
  }
}
