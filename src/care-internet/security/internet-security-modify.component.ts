/*
 * Draws a button card and, when its button is clicked, sends the browser to the address that the
 * internet details hold for orders. State, details and tracking category all come from the parent;
 * the component loads nothing and keeps no state of its own.
 */
import { Component, inject, input } from '@angular/core';
import { WirelineInternetDetails } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { CardState, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to the order portal, where the subscription is changed or cancelled. */
@Component({
  selector: 'care-internet-security-modify',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-security-subscription"
      trackingLabel="manage"
      [trackingCategory]="trackingCategory()"
      [currentState]="currentState()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('MODIFY_BUTTON')"
      (buttonClicked)="toWendrixInternetSecurity()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class InternetSecurityModifyComponent {
  readonly currentState = input.required<CardState>();
  readonly internetDetails = input<WirelineInternetDetails>();
  readonly trackingCategory = input<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.SECURITY_MODIFY');

  protected toWendrixInternetSecurity(): void {
    // The details are read at the click, not when the card is built, so an address that arrives
    // later is still used. `_self` replaces the current page instead of opening a tab.
    this.windowRef.secureOpen(this.internetDetails()?.wendrixInternetSecurityLink ?? '', '_self');
  }
}
