/*
 * Shows a card with a short description and a button that opens the page for splitting off an
 * address. The card holds no state of its own and takes no part in what happens there. Clicks are
 * labelled with the tracking category of the page.
 */
import { Component, inject, input } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Leads to the portal, where an address is handed over to a new login. */
@Component({
  selector: 'care-split-mailbox',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-split-e-mail-address"
      trackingLabel="split"
      [trackingCategory]="trackingCategory()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('TO_SPLIT')"
      (buttonClicked)="goToSplit()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class SplitMailboxComponent {
  readonly trackingCategory = input.required<string>();

  private readonly windowRef = inject(WindowRef);
  private readonly urls = inject(MailUrlFactoryService);

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.SPLIT_MAILBOX');

  protected goToSplit(): void {
    // The address is built at the click, and '_self' opens it in the same tab, so the customer
    // leaves the app.
    this.windowRef.secureOpen(this.urls.createMailSplitUrl(), '_self');
  }
}
