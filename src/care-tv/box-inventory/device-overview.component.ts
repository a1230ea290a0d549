/*
 * Shows a card whose button opens the portal's page for managing TV devices. The user is kept as a
 * signal from the user store, and the address is put together only after a press, from the account
 * number and the context that the portal opener hands over.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { injectPortal, TvUrlFactoryService, UserStoreService } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { injectTracker, TrackerDirective, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Leads to the portal's list of the devices that are registered for TV. */
@Component({
  selector: 'care-device-overview',
  imports: [ButtonCardComponent, TrackerDirective, TrackingDirective],
  template: `
    <care-button-card
      trackingLabel="device-manage"
      [qoxTracker]="tracker"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON_DEVICES_OVERVIEW')"
      (buttonClicked)="openTvAuthorizedDevices()"
    >
      <p qoxTracking trackingMode="view" trackingLabel="show-device-overview-widget">
        {{ t('DESCRIPTION') }}
      </p>
    </care-button-card>
  `,
})
export class DeviceOverviewComponent {
  private readonly urls = inject(TvUrlFactoryService);
  private readonly openPortal = injectPortal();
  /**
   * Has no initial value, so it is undefined until the store emits; readers need the optional
   * access. The subscription ends with the component.
   */
  private readonly user = toSignal(inject(UserStoreService).selectUser());

  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.DEVICE_OVERVIEW');
  protected readonly tracker = injectTracker('tile-device-overview', 'box-inventory');

  /** The portal wants the user's own account number, not the bundle's. */
  protected openTvAuthorizedDevices(): void {
    // Reads the user when the address is built, not when the card is created. Without a user or
    // number an empty string is passed on.
    this.openPortal((context) => this.urls.createTvDevicesUrl(this.user()?.bavn ?? '', context));
  }
}
