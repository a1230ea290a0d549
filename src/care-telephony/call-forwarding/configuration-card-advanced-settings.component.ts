/*
 * Shows a start card with three fixed examples of settings, and on a press of its button opens the
 * address that the URL service makes for the given item. The card holds no state: the item is read
 * at the moment of the press, so a later item leads to its own address.
 */
import { Component, inject, input } from '@angular/core';
import { injectLateLink } from '@care-core';
import { StartCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';
import { CallForwardingUrlService } from './call-forwarding-url.service';

/** Names what only the portal can do, and leads there. */
@Component({
  selector: 'care-configuration-card-advanced-settings',
  imports: [StartCardComponent],
  template: `
    <care-start-card
      trackingLocation="tile-call-forwarding-advanced-settings"
      trackingCategory="telephony-callforwarding"
      [cardTitle]="t('CARD_TITLE')"
      [messageText]="t('DESCRIPTION')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="redirectToSchedulerPage()"
    >
      <ul class="bullet-list">
        <li>{{ t('TEMPORARY_REDIRECT') }}</li>
        <li>{{ t('SIMULTANEOUS_RING') }}</li>
        <li>{{ t('DO_NOT_DISTURB') }}</li>
      </ul>
    </care-start-card>
  `,
})
export class ConfigurationCardAdvancedSettingsComponent {
  readonly item = input.required<VoipItem>();

  private readonly callForwardingUrlService = inject(CallForwardingUrlService);
  /**
   * Obtained in a field initialiser, because `inject`-style functions work only while the
   * component is being built, not later in a click handler.
   */
  private readonly open = injectLateLink();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_FORWARDING.ADVANCED_SETTINGS');

  protected redirectToSchedulerPage(): void {
    this.open(this.callForwardingUrlService.createSchedulerUrl(this.item()));
  }
}
