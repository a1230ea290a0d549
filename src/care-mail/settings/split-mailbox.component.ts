import { Component, inject, input } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Leads to the portal, where an address is handed over to a new login. */
@Component({
  selector: 'care-split-mailbox',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="split"
        [buttonText]="t('TO_SPLIT')"
        (onButtonClick)="goToSplit()"
      />
    </qox-card>
  `,
})
export class SplitMailboxComponent {
  readonly trackingCategory = input.required<string>();

  private readonly windowRef = inject(WindowRef);
  private readonly urls = inject(MailUrlFactoryService);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('SETTINGS_SUBPAGE.SPLIT_MAILBOX');
  protected readonly tracker = injectTracker('tile-split-e-mail-address', this.trackingCategory);

  protected goToSplit(): void {
    this.windowRef.secureOpen(this.urls.createMailSplitUrl(), '_self');
  }
}
