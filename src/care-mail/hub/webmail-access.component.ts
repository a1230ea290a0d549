/*
 * Shows a card whose button leads to webmail. The button carries the tracking details as
 * attributes, and its click runs openWebmail, which gets the address from the factory and opens it
 * in a new tab.
 */
import { Component, inject } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { WebmailUrlFactoryService } from '../webmail-url-factory.service';

@Component({
  selector: 'care-webmail-access',
  imports: [CARD_KIT],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="HUB" />
      <div card-content class="card-centre">
        <vyn-icon iconName="icon-e-mail" size="5" />
        <p>{{ t('DESCRIPTION') }}</p>
      </div>
      <button
        button-section
        type="button"
        class="text-link"
        qoxTracking
        trackingAction="link"
        trackingLocation="tile-webmail"
        trackingProductCategory="e-mail-hub"
        trackingLabel="go-to-webmail"
        (click)="openWebmail()"
      >
        {{ t('TO_WEBMAIL') }}
      </button>
    </qox-card>
  `,
  styles: '.text-link { margin: calc(-1 * var(--space-4)) auto -10px; }',
})
export class WebmailAccessComponent {
  private readonly windowRef = inject(WindowRef);
  private readonly urls = inject(WebmailUrlFactoryService);

  protected readonly t = injectTexts('MAIL_HUB.WEBMAIL_ACCESS');

  /**
   * The address is asked for at each click and not kept in a field, so it is as current as the
   * factory can make it.
   */
  protected openWebmail(): void {
    this.windowRef.secureOpen(this.urls.getWebmailUrl(), '_blank');
  }
}
