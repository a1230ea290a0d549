/*
 * Greets the customer and offers two buttons, both handled by `TermsAndConditionsService`: one
 * opens the terms, the other accepts them and goes on. The component holds no state, and reports
 * its page view once, when it is created.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NativeTrackingService } from '../native/native-tracking.service';
import { PicturePageComponent } from '../picture-page/picture-page.component';
import { TermsAndConditionsService } from '../terms/terms-and-conditions.service';

/** The first page of the first run. */
@Component({
  selector: 'kiv-onboarding',
  imports: [PicturePageComponent, TranslatePipe],
  template: `
    <kiv-picture-page
      [heading]="'ONBOARDING_SLIDES.WELCOME.TITLE' | translate"
      [text]="'ONBOARDING_SLIDES.WELCOME.TEXT' | translate"
    >
      <img picture src="assets/img/onboarding/welcome.svg" alt="" />
      <button class="button button--link" type="button" (click)="termsService.openTermsAndConditions()">
        {{ 'TITLES.TERMS_AND_CONDITIONS' | translate }}
      </button>
      <button class="button" type="button" (click)="termsService.acceptTermsAndConditionsAndContinue()">
        {{ 'ONBOARDING_SLIDES.WELCOME.BUTTON_TEXT' | translate }}
      </button>
    </kiv-picture-page>
  `,
})
export class OnboardingComponent {
  protected readonly termsService = inject(TermsAndConditionsService);

  /**
   * `trackedPages` has no entry for this page, so its path and module are written out here.
   * `inject` works at this place because a constructor runs in an injection context.
   */
  constructor() {
    inject(NativeTrackingService).page({ page: { path: 'onboarding', cfu: 'res', module: 'start' } });
  }
}
