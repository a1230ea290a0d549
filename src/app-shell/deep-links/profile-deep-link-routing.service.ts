import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { CustomerProfileAccordion } from '@care-core';
import { DeepLinkUseCase } from '@front-end-library';

const profileSections = new Map<string | undefined, CustomerProfileAccordion>([
  [DeepLinkUseCase.CHANGE_CONTACT_DETAILS, CustomerProfileAccordion.PERSONAL_DATA],
  [DeepLinkUseCase.CHANGE_CUSTOMER_INFORMATION, CustomerProfileAccordion.PERSONAL_DATA],
  [DeepLinkUseCase.MANAGE_BILLING_PROFILE, CustomerProfileAccordion.PAYMENT],
  [DeepLinkUseCase.TAKE_OVER, CustomerProfileAccordion.PERMISSIONS],
  [DeepLinkUseCase.CHANGE_LOGIN_USERNAME, CustomerProfileAccordion.LOGIN_AND_PASSWORD],
]);

/** Leads on from a deep link, whose address stays. */
@Injectable({ providedIn: 'root' })
export class ProfileDeepLinkRoutingService {
  private readonly router = inject(Router);

  async routeForUseCase(useCase?: string): Promise<void> {
    const accordion = this.getDeepLinkUserCaseLocation(useCase);
    const isOpen = !!accordion && (await this.openProfile({ useCase, accordion }));
    // A navigation that overtook this one is where the customer wants to go.
    if (!isOpen && !this.router.currentNavigation()) await this.routeToDashboard();
  }

  routeToDashboard(): Promise<boolean> {
    return this.router.navigate(['/'], { skipLocationChange: true });
  }

  /** The section of the profile in which the use case is at home. */
  getDeepLinkUserCaseLocation(useCase?: string): CustomerProfileAccordion | undefined {
    return profileSections.get(useCase);
  }

  private openProfile(queryParams: { useCase?: string; accordion: string }): Promise<boolean> {
    return this.router
      .navigate(['myprofile'], { queryParams, queryParamsHandling: 'merge', skipLocationChange: true })
      .catch(() => false);
  }
}
