import { Component, inject, input } from '@angular/core';
import { WirelineInternetDetails } from '@care-core';
import { AriaCardLocation, CARD_KIT, CardState, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to the order portal, where the subscription is changed or cancelled. */
@Component({
  selector: 'care-internet-security-modify',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="currentState()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="cardLocation" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="manage"
        [buttonText]="t('MODIFY_BUTTON')"
        (onButtonClick)="toWendrixInternetSecurity()"
      />
    </qox-card>
  `,
})
export class InternetSecurityModifyComponent {
  readonly currentState = input.required<CardState>();
  readonly internetDetails = input<WirelineInternetDetails>();
  readonly trackingCategory = input<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly cardLocation = AriaCardLocation.SUBPAGE;
  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.SECURITY_MODIFY');
  protected readonly tracker = injectTracker('tile-security-subscription', this.trackingCategory);

  protected toWendrixInternetSecurity(): void {
    this.windowRef.secureOpen(this.internetDetails()?.wendrixInternetSecurityLink ?? '', '_self');
  }
}
