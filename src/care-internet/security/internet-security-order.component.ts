/*
 * Presents the product with a description, a collapsible part for features and prices, and an
 * order button that leaves for the address in the internet details. The parent decides the card's
 * state and hears through `onCloseError` when the customer closes the error. The descriptive part
 * depends on the details being there, while title and button stand in the template without that
 * condition.
 */
import { Component, inject, input, output } from '@angular/core';
import { WirelineInternetDetails } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { InternetSecuritySubscriptionInfoCollapsibleComponent } from './internet-security-subscription-info-collapsible.component';

/** The offer. It also stands for the page while that loads, and when it has failed. */
@Component({
  selector: 'care-internet-security-order',
  imports: [CARD_KIT, InternetSecuritySubscriptionInfoCollapsibleComponent, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="currentState()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      @if (internetDetails()) {
        <div card-content class="stack">
          <p>{{ t('DESCRIPTION') }}</p>
          <p>{{ t('FREE_TRIAL') }}</p>
          <care-internet-security-subscription-info-collapsible
            trackingLabel="more-information"
            [title]="'COMMON.FURTHER_INFORMATION' | translate"
            [trackingLocation]="trackingLocation"
            [trackingCategory]="trackingCategory()"
          />
        </div>
      }
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="order"
        [buttonText]="t('ORDER_BUTTON')"
        (onButtonClick)="toWendrixInternetSecurity()"
      />
      <care-card-error card-error (onClose)="onCloseError.emit()" />
    </qox-card>
  `,
})
export class InternetSecurityOrderComponent {
  readonly currentState = input.required<CardState>();
  /**
   * Undefined until the details are known. The template then leaves out the content block, and
   * with it the collapsible, which asks for the prices as soon as it is created.
   */
  readonly internetDetails = input<WirelineInternetDetails>();
  readonly trackingCategory = input<string>();
  /**
   * The card doesn't reset its own state when the error is closed. The parent has to react, for
   * instance by loading again.
   */
  readonly onCloseError = output<void>();

  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.SECURITY_ORDER');
  /**
   * Shared by the card's tracker and the collapsible, so that the events of both are reported
   * under one location.
   */
  protected readonly trackingLocation = 'tile-internet-security';
  protected readonly tracker = injectTracker(this.trackingLocation, this.trackingCategory);

  protected toWendrixInternetSecurity(): void {
    this.windowRef.secureOpen(this.internetDetails()?.wendrixInternetSecurityLink ?? '', '_self');
  }
}
