import { Component, inject, input } from '@angular/core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to the web site's page on the warning against dangerous sites. */
@Component({
  selector: 'care-internet-guard',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="cardLocation" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="more-information"
        [buttonText]="t('BUTTON.TEXT')"
        (onButtonClick)="handleGetMoreInformationClick()"
      />
    </qox-card>
  `,
})
export class InternetGuardComponent {
  readonly trackingCategory = input<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly cardLocation = AriaCardLocation.SUBPAGE;
  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.INTERNET_GUARD');
  protected readonly tracker = injectTracker('tile-internet-guard', this.trackingCategory);

  protected handleGetMoreInformationClick(): void {
    this.windowRef.secureOpen(this.t('BUTTON.URL'), '_blank');
  }
}
