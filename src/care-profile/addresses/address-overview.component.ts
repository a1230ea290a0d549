/*
 * Shows a card whose button opens the address overview in the portal.
 */
import { Component, inject } from '@angular/core';
import { BoreaUrlFactoryService } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { injectAddressPortal } from './address-portal';

/** Leads to the further addresses, which the portal keeps. */
@Component({
  selector: 'care-address-overview',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-address-overview"
      trackingCategory="my-data"
      trackingLabel="address-overview"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="onAddressOverviewButtonClick()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class AddressOverviewComponent {
  private readonly boreaUrlFactoryService = inject(BoreaUrlFactoryService);
  /**
   * Set up in a field because it injects services and ends its session stream with this component;
   * a click handler has no injection context for that.
   */
  private readonly openAddressPortal = injectAddressPortal();

  protected readonly t = injectTexts('PROFILE.ADDRESSES.ADDRESS_OVERVIEW');

  protected onAddressOverviewButtonClick(): void {
    // The function is handed over uncalled, and runs once session context and customer number are
    // known. It is called on its own, so it mustn't depend on being called as a method of the
    // factory.
    this.openAddressPortal(this.boreaUrlFactoryService.createAddressOverviewUrl);
  }
}
