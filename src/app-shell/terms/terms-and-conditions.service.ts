/*
 * Opens the terms as a step of the onboarding and, once they are accepted there, leads on to the
 * slider.
 */
import { inject, Injectable } from '@angular/core';
import { PageId } from '../native/page-id';
import { NavigationService, withoutHeader } from '../navigation/navigation.service';
import { SettingsService } from '../settings/settings.service';

/** The way through the terms on the first run. The native app remembers that they were accepted. */
@Injectable({ providedIn: 'root' })
export class TermsAndConditionsService {
  private readonly navigationService = inject(NavigationService);
  private readonly settingsService = inject(SettingsService);

  openTermsAndConditions(): void {
    // The page compares these strings exactly. Together they leave only the button that calls
    // acceptTermsAndConditionsAndContinue.
    void this.navigationService.goTo(PageId.TERMS_AND_CONDITIONS, {
      queryParams: { onboardingButton: 'show', button: 'hide', changeBackground: 'true' },
    });
  }

  acceptTermsAndConditionsAndContinue(): void {
    // The acceptance is handed over before the navigation starts, and nothing here waits for its
    // outcome.
    this.settingsService.acceptTermsOfServices();
    void this.navigationService.goTo('onboarding/onboarding-slider', { queryParams: withoutHeader });
  }
}
