/*
 * Offers a single button that opens an outside address in the browser. The labels and the address
 * come from the same text section, so the target is changed in the texts and not here. The card
 * loads nothing and keeps no state.
 */
import { Component, inject } from '@angular/core';
import { StartCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Leads to the directory service, which marks an entry as wanting no advertising. */
@Component({
  selector: 'care-commercial-blocking-card',
  imports: [StartCardComponent],
  template: `
    <care-start-card
      trackingLocation="tile-commercial-blocking"
      trackingCategory="telephony-barring"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [messageText]="t('CONTENT')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="redirectToFindora()"
    />
  `,
})
export class CommercialBlockingCardComponent {
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.COMMERCIAL_BLOCKING');

  /**
   * The address is looked up at the click, through the same function that fills the labels.
   */
  protected redirectToFindora(): void {
    this.windowRef.secureOpen(this.t('URL'));
  }
}
