/*
 * Shows a card with a short text and a button that leads out to a web page. The card reports the
 * click, and the handler opens the address in a new tab.
 */
import { Component, inject, input } from '@angular/core';
import { ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to the web site's page on the warning against dangerous sites. */
@Component({
  selector: 'care-internet-guard',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-internet-guard"
      trackingLabel="more-information"
      [trackingCategory]="trackingCategory()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON.TEXT')"
      (buttonClicked)="handleGetMoreInformationClick()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class InternetGuardComponent {
  /**
   * Optional: without it the card gets undefined as its category.
   */
  readonly trackingCategory = input<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.INTERNET_GUARD');

  protected handleGetMoreInformationClick(): void {
    // The address is itself a text, so it can differ by language and is looked up at the click.
    this.windowRef.secureOpen(this.t('BUTTON.URL'), '_blank');
  }
}
