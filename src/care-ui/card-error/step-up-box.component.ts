/*
 * Shows a lock, a message and a button that leads to the identity check. One view event goes out
 * when the box is created, and one button event on each click, just before the navigation to the
 * built address with the customer's language added.
 */
import { Component, inject, input } from '@angular/core';
import { injectLanguage, ReglevelStepupUrlBuilderService, UrlService } from '@care-core';
import { VynIcon } from '@design-system';
import { injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** Stands in the place of data that only customers with a checked identity see, and starts the check. */
@Component({
  selector: 'care-step-up-box',
  imports: [TranslatePipe, VynIcon],
  template: `
    <vyn-icon iconName="icon-lock" size="4" />
    <p>{{ messageText() }}</p>
    <button type="button" class="button" (click)="doRegLevelStepup()">{{ 'PRODUCT_STEP_UP.ORDER' | translate }}</button>
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      align-items: center;
      gap: var(--space-4);
      padding: var(--space-6) var(--inset) var(--inset);
      border: 1px solid var(--line);
      border-radius: var(--radius-sheet);
      background: var(--sheet);
      text-align: center;
    }

    vyn-icon {
      color: var(--ink);
    }
  `,
})
export class StepUpBoxComponent {
  readonly messageText = input<string | null>();

  /**
   * Location and category are fixed texts, not inputs, so the constructor can already track the
   * view event.
   */
  private readonly tracker = injectTracker('tile-product-step-up', 'stepup');
  private readonly urlService = inject(UrlService);
  private readonly reglevelStepupUrlBuilderService = inject(ReglevelStepupUrlBuilderService);
  private readonly language = injectLanguage();

  constructor() {
    this.tracker.track('view', 'initial_error_reg_level');
  }

  protected doRegLevelStepup(): void {
    this.tracker.track('button', 'login');
    const url = this.reglevelStepupUrlBuilderService.createReglevelStepupUrl();
    // Joined with '&', so the built address must already contain its question mark. The language
    // is read at the click, not at creation: with 'fr' the address ends in '&lang=fr'.
    this.urlService.navigateToUrl(`${url}&lang=${this.language()}`);
  }
}
