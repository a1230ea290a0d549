/*
 * Shows a card that lists settings found elsewhere and links to them. Whether the account is
 * migrated decides three things together: the list, the label of the button and its target. The
 * entry passed in supplies this and also feeds the walk, from which the card takes its state. The
 * card changes no setting itself.
 */
import { Component, computed, inject, input } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, injectTracker, WindowRef } from '@front-end-library';
import { mailCardWalk } from '../messaging-service/mail-account';
import { MailStateItem } from '../messaging-service/messaging-service.model';
import { injectTexts } from '../texts/texts';
import { WebmailUrlFactoryService } from '../webmail-url-factory.service';

/** Names what can be set outside the app: in the new webmail, or for an older account in the portal. */
@Component({
  selector: 'care-webmail-settings',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="walk.state()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <ul card-content class="bullet-list">
        <li>{{ t('FURTHER_INFORMATION.PASSWORD') }}</li>
        <li>{{ t('FURTHER_INFORMATION.FORWARD') }}</li>
        <li>{{ t('FURTHER_INFORMATION.AUTOMATED_ANSWER') }}</li>
        <li>{{ t('FURTHER_INFORMATION.SPAM_VIRUS') }}</li>
        @if (!migrated()) {
          <li>{{ t('FURTHER_INFORMATION.MAIN_EMAIL_ADDRESS') }}</li>
        }
      </ul>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="go-to-webmail"
        [buttonText]="t(migrated() ? 'TO_WEBMAIL' : 'TO_SETTINGS')"
        (onButtonClick)="goToSettings()"
      />
      <care-card-error card-error />
    </qox-card>
  `,
})
export class WebmailSettingsComponent {
  readonly mailStateItem = input<MailStateItem>();
  readonly trackingCategory = input.required<string>();

  private readonly windowRef = inject(WindowRef);
  private readonly portalUrls = inject(MailUrlFactoryService);
  private readonly webmailUrls = inject(WebmailUrlFactoryService);

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.WEBMAIL_SETTINGS');
  /**
   * The input is handed over as a signal and not read here, because a required input has no value
   * yet while the fields are set up.
   */
  protected readonly tracker = injectTracker('tile-webmail-settings', this.trackingCategory);
  protected readonly walk = mailCardWalk(this.mailStateItem, CardState.DEFAULT);
  /**
   * Without an entry or a service this is false, so the portal variant applies until the data says
   * otherwise.
   */
  protected readonly migrated = computed(() => !!this.mailStateItem()?.messagingService?.migrated);

  /**
   * Reads the same signal as the label of the button, so text and target agree even if the entry
   * changes while the card is shown. A migrated account gets the webmail in a new tab and the app
   * stays open; the portal replaces the app in the same tab.
   */
  protected goToSettings(): void {
    if (this.migrated()) this.windowRef.secureOpen(this.webmailUrls.getWebmailUrl(), '_blank');
    else this.windowRef.secureOpen(this.portalUrls.createMailSettingsUrl(), '_self');
  }
}
