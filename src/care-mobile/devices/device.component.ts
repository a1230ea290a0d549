/*
 * Turns the route and the store's entry for a line into what the page shows: a loading or error
 * notice, or the cards of one selected device. The line's name leads to its entry, the entry to
 * its devices, and the route or a blocked SIM to the selected one. Nearly all of this is derived
 * by signals, so a new route parameter or a new entry moves the page by itself. Choosing another
 * device goes through the router and not through a local field, which keeps the URL in charge of
 * the selection.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import {
  CareTrackingService,
  createErrorStatusModel,
  createLoadingStatusModel,
  injectIsSme,
  ItemModel,
  MobileRoutePath,
  sideAnswer,
} from '@care-core';
import { SubpageComponent, subpageMobileLine } from '@care-ui';
import { DeepLinkParameters, DeepLinkUseCase, isRefusal, keepCard } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY, scan, startWith, switchMap } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { DeviceStatusComponent } from './device-status.component';
import { ReplacementSimDeviceComponent } from './replacement/replacement-sim-device.component';
import { ResidentialCustomerDeviceComponent } from './sections/residential-customer-device.component';
import { SmeCustomerDeviceComponent } from './sections/sme-customer-device.component';
import { DeviceConfig, MobileDevice } from './sims/device-config';
import { DevicesEntry, DeviceSimStoreService } from './sims/device-sim-store.service';

/** The devices of a line, and the cards of one of them. */
@Component({
  selector: 'care-device',
  imports: [
    DeviceStatusComponent,
    ReplacementSimDeviceComponent,
    ResidentialCustomerDeviceComponent,
    SmeCustomerDeviceComponent,
    SubpageComponent,
    TranslatePipe,
  ],
  templateUrl: './device.component.html',
  styles: 'care-device-status, .buttons { margin-bottom: var(--space-4); }',
})
export class DeviceComponent {
  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);
  private readonly deviceSimStoreService = inject(DeviceSimStoreService);

  protected readonly t = injectTexts();
  protected readonly line = subpageMobileLine('DEVICES_AND_SIM.NAVIGATION_TITLE');
  protected readonly isSmeCustomer = injectIsSme();

  private readonly path = toSignal(this.route.paramMap);
  private readonly query = toSignal(this.route.queryParamMap);
  private readonly msisdn = computed(() => this.line()?.name);
  /**
   * `scan` sits inside the `switchMap`, so its memory starts afresh with each line and
   * `keepDevices` cannot carry devices over from another one. `startWith` clears the entry of the
   * line before until the new one answers.
   */
  private readonly entry = toSignal(
    toObservable(this.msisdn).pipe(
      switchMap((msisdn) =>
        (msisdn === undefined ? EMPTY : this.deviceSimStoreService.selectDevices(msisdn)).pipe(
          scan(keepDevices),
          startWith(undefined),
        ),
      ),
    ),
  );
  private readonly isLoading = sideAnswer(this.msisdn, (msisdn) =>
    msisdn ? this.deviceSimStoreService.selectLoading(msisdn) : EMPTY,
  );
  /** A line must not show the devices of the one before, not even for a moment. */
  private readonly ownEntry = computed(() => (this.entry()?.msisdn === this.msisdn() ? this.entry() : undefined));

  /** Stays when it is unblocked here. */
  private readonly blockedDevice = linkedSignal<DeviceConfig | null | undefined, MobileDevice | undefined>({
    // The SIM chosen before is looked up first, whatever its status is now. When SIM 891 was
    // blocked and a new entry shows it as active, `getDevice('891')` still finds it and the page
    // does not jump; `getBlockedDevice` counts only when there is no such SIM.
    source: () => this.ownEntry()?.deviceConfig,
    computation: (config, before) => config?.getDevice(before?.value?.iccid ?? '') ?? config?.getBlockedDevice(),
  });
  /** The notice of a blocked line can be tapped before it knows which SIM to name. */
  protected readonly deviceId = computed(() => {
    // A device id in the path wins. The blocked SIM stands in for it only when the link is about
    // blocking, and is undefined until the devices are there.
    const isAboutBlocking = this.query()?.get(DeepLinkParameters.USE_CASE) === DeepLinkUseCase.BLOCK_SIM;
    return this.path()?.get('deviceId') ?? (isAboutBlocking ? this.blockedDevice()?.iccid : undefined);
  });

  protected readonly devices = computed(() => this.ownEntry()?.deviceConfig?.devices ?? []);
  protected readonly hasMultiDevice = computed(() => this.devices().length > 1);
  protected readonly selectedDeviceModel = computed(() => this.getCurrentDevice(this.devices()));
  /** Its card goes only when the customer has read that the SIM is activated. */
  protected readonly isReplacementSim = keepCard(
    () => this.selectedDeviceModel()?.connectivityStatus === 'pending',
    () => this.selectedDeviceModel()?.iccid,
  );
  /**
   * An old error does not count while a new attempt is running.
   */
  private readonly hasFailed = computed(() => !!this.ownEntry()?.error && !this.isLoading());
  protected readonly canLoadAgain = computed(() => this.hasFailed() && !isRefusal(this.ownEntry()?.error));
  protected readonly componentStatusModel = computed(() => {
    // The order matters: an empty list means loading as long as a request runs, and an error after
    // that. With two devices and a running reload there is no notice at all; if that reload fails,
    // the error notice appears while `devices` still has both.
    if (!this.ownEntry() || (!this.devices().length && this.isLoading())) return createLoadingStatusModel();
    return this.hasFailed() || !this.devices().length ? createErrorStatusModel() : undefined;
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/devices');
  }

  /**
   * The name of the item is the number of the line. Nothing is returned to wait for: the outcome
   * arrives through `entry` and `isLoading`.
   */
  protected loadAgain({ name }: ItemModel): void {
    this.deviceSimStoreService.loadDevice(name);
  }

  protected getDeviceName(device: MobileDevice): string {
    return device.getDisplayName(this.t('MAIN_DEVICE.UNKNOWN_DEVICE'));
  }

  protected switchDevice(iccid: string): void {
    // Replacing the URL makes the back button leave the page instead of stepping through the
    // devices looked at before.
    void this.router.navigate([MobileRoutePath.DEVICES, this.line()?.bundleIntegrationId, 'device', iccid], {
      queryParamsHandling: 'preserve',
      replaceUrl: true,
    });
  }

  private getCurrentDevice(devices: readonly MobileDevice[]): MobileDevice | undefined {
    // No id means the main device. An id that the line does not have falls back to the first
    // device, and an empty list gives undefined.
    if (!this.deviceId()) return this.ownEntry()?.deviceConfig?.getMainDevice();
    return devices.find(({ iccid }) => iccid === this.deviceId()) ?? devices.at(0);
  }
}

/** When a reload fails the cards stay: one of them may have to tell how its order ended. */
const keepDevices = (before: DevicesEntry, entry: DevicesEntry): DevicesEntry => ({
  ...entry,
  deviceConfig: entry.deviceConfig ?? before.deviceConfig,
});
