/*
 * Reports a view event when the card starts, and a button event before it sends the customer to
 * the address from the step-up URL builder. Both events go through trackEvent, which needs a
 * location and a category. The navigation doesn't depend on either.
 */
import { booleanAttribute, Component, inject, input, OnInit } from '@angular/core';
import { ReglevelStepupUrlBuilderService, UrlService } from '@care-core';
import { VynIcon } from '@design-system';
import { AriaCardLocation, CardComponent, CardTitleComponent, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** A locked card: its content is only for customers whose identity was checked. No page places it. */
@Component({
  selector: 'care-card-error-reglevel',
  imports: [CardComponent, CardTitleComponent, TranslatePipe, VynIcon],
  templateUrl: './card-error-reglevel.component.html',
  styleUrl: './card-error-reglevel.component.scss',
})
export class CardErrorReglevelComponent implements OnInit {
  readonly cardTitle = input<string | null>();
  readonly cardLocation = input<AriaCardLocation | null>();
  readonly optionalTrackingCategory = input<string | null>();
  readonly optionalTrackingLocation = input<string | null>();
  readonly asTile = input(false, { transform: booleanAttribute });

  private readonly tracker = injectTracker(this.optionalTrackingLocation, this.optionalTrackingCategory);
  private readonly urlService = inject(UrlService);
  private readonly reglevelStepupUrlBuilderService = inject(ReglevelStepupUrlBuilderService);

  /**
   * The inputs are set by now. In the constructor they would still be undefined, and trackEvent
   * would drop the view event.
   */
  ngOnInit(): void {
    this.trackEvent('view', 'initial_error_reg_level');
  }

  protected doRegLevelStepup(): void {
    // Tracked first, because the navigation may leave the page.
    this.trackEvent('button', 'login');
    this.urlService.navigateToUrl(this.reglevelStepupUrlBuilderService.createReglevelStepupUrl());
  }

  private trackEvent(action: string, label: string): void {
    // Both or nothing: with the location 'hub' and no category, no event goes out.
    if (this.tracker.location() && this.tracker.category()) this.tracker.track(action, label);
  }
}
