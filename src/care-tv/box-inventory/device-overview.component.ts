import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { injectPortal, TvUrlFactoryService, UserStoreService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Leads to the portal's list of the devices that are registered for TV. */
@Component({
  selector: 'care-device-overview',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content qoxTracking trackingMode="view" trackingAction="view" trackingLabel="show-device-overview-widget">
        {{ t('DESCRIPTION') }}
      </p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="device-manage"
        [buttonText]="t('BUTTON_DEVICES_OVERVIEW')"
        (onButtonClick)="openTvAuthorizedDevices()"
      />
    </qox-card>
  `,
})
export class DeviceOverviewComponent {
  private readonly urls = inject(TvUrlFactoryService);
  private readonly openPortal = injectPortal();
  private readonly user = toSignal(inject(UserStoreService).selectUser());

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.DEVICE_OVERVIEW');
  protected readonly tracker = injectTracker('tile-device-overview', 'box-inventory');

  /** The portal wants the user's own account number, not the bundle's. */
  protected openTvAuthorizedDevices(): void {
    this.openPortal((context) => this.urls.createTvDevicesUrl(this.user()?.bavn ?? '', context));
  }
}
