import { Component, inject } from '@angular/core';
import { BoreaUrlFactoryService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { injectAddressPortal } from './address-portal';

/** Leads to the further addresses, which the portal keeps. */
@Component({
  selector: 'care-address-overview',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="address-overview"
        [buttonText]="t('BUTTON')"
        (onButtonClick)="onAddressOverviewButtonClick()"
      />
    </qox-card>
  `,
})
export class AddressOverviewComponent {
  private readonly boreaUrlFactoryService = inject(BoreaUrlFactoryService);
  private readonly openAddressPortal = injectAddressPortal();

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('PROFILE.ADDRESSES.ADDRESS_OVERVIEW');
  protected readonly tracker = injectTracker('tile-address-overview', 'my-data');

  protected onAddressOverviewButtonClick(): void {
    this.openAddressPortal(this.boreaUrlFactoryService.createAddressOverviewUrl);
  }
}
