/*
 * Asks for the subscription prices when it is created and hands them, with a list of features, to
 * its template inside a collapsible. It also opens the product description. The cards for the
 * offer and for the licences both use it, which is why title and tracking details are inputs.
 */
import { Component, inject, input } from '@angular/core';
import { CarePricePipe, sideAnswer } from '@care-core';
import { CollapsibleComponent } from '@care-ui';
import { injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { InternetSecurityService } from './internet-security.service';

/** What Internet Security does, and what it costs. */
@Component({
  selector: 'care-internet-security-subscription-info-collapsible',
  imports: [CarePricePipe, CollapsibleComponent],
  templateUrl: './internet-security-subscription-info-collapsible.component.html',
  styles: 'h3 { font: var(--type-strong); }',
})
export class InternetSecuritySubscriptionInfoCollapsibleComponent {
  readonly title = input.required<string>();
  readonly trackingLocation = input<string>();
  readonly trackingCategory = input<string>();
  readonly trackingLabel = input<string>();

  private readonly internetSecurityService = inject(InternetSecurityService);
  private readonly windowRef = inject(WindowRef);
  /**
   * Takes the input signals themselves, not their values, since inputs aren't set yet while the
   * fields are initialised.
   */
  private readonly tracker = injectTracker(this.trackingLocation, this.trackingCategory);

  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.SECURITY_ORDER');
  protected readonly features = [1, 2, 3, 4, 5, 6] as const;
  /**
   * The subject is constant because the request takes no account number: the prices are the same
   * for every line.
   */
  protected readonly subscriptionInfo = sideAnswer(
    () => undefined,
    () => this.internetSecurityService.getSubscriptionInformation(),
  );

  /**
   * Tracks the click before opening the address, which comes from the translated texts and not
   * from the back end.
   */
  protected toInternetSecurityProductDescription(): void {
    this.tracker.track('link', 'description');
    this.windowRef.secureOpen(this.t('PRODUCT_LINK'), '_blank');
  }
}
