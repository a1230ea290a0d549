import { Component, computed, inject, input } from '@angular/core';
import { injectIsSme, ItemModel } from '@care-core';
import { InfoBoxComponent } from '@care-ui';
import { devicesOf } from '../../devices/sims/devices-of';
import { MobilesComponentService } from '../../lines/mobiles-component.service';
import { PendingSimHintsComponent } from './pending-sim-hints.component';

/** Above the hub of a postpaid line: why it's blocked, and which SIMs wait to be activated. Only these need devices. */
@Component({
  selector: 'care-mobile-hub-notifications',
  imports: [InfoBoxComponent, PendingSimHintsComponent],
  template: `
    @let line = mobileItem().bundleIntegrationId;
    @let pendingDevices = devices()?.getPendingDevices() ?? [];
    @for (type of infoBoxes(); track mobileItem().id + $index + type) {
      <care-info-box
        isFixedWidth
        [infoType]="type"
        [integrationId]="line"
        [deviceId]="simToUnblock()"
        [isSme]="isSme()"
      />
    }
    @if (hasPendingSims() && pendingDevices.length) {
      <care-pending-sim-hints [pendingDevices]="pendingDevices" [mobileIntegrationId]="line" />
    }
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: 1px; }',
})
export class MobileHubNotificationsComponent {
  readonly mobileItem = input.required<ItemModel>();
  /** False where the hub has another place for them. */
  readonly hasPendingSims = input(true);

  private readonly mobilesComponentService = inject(MobilesComponentService);

  protected readonly isSme = injectIsSme();
  protected readonly devices = devicesOf(() => this.mobileItem().name);
  protected readonly simToUnblock = computed(
    () => this.devices()?.getBlockedDevice()?.iccid ?? this.devices()?.getMainDeviceId(),
  );
  /** For a reason that the app doesn't know it has no words. */
  protected readonly infoBoxes = computed(() =>
    this.mobilesComponentService.getMobileStatus(this.mobileItem()).filter((type) => type !== undefined),
  );
}
