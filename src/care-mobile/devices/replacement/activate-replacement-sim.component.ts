/*
 * Lets the customer activate a replacement SIM through an order in the card's walk. Confirming
 * sends the activation, waits, and then marks the SIM in the shared store. Closing the success
 * message reloads the SIMs of the number before the walk closes.
 */
import { Component, inject, input } from '@angular/core';
import { toApiNumber } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { delay, tap } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { MobileDevice } from '../sims/device-config';
import { DeviceSimStoreService } from '../sims/device-sim-store.service';
import { SimStatusService } from '../sims/sim-status.service';

/** The time that the network is given before the customer is told to reload. */
const ACTIVATION_MS = 5000;

@Component({
  selector: 'care-activate-replacement-sim',
  imports: [CARD_KIT],
  templateUrl: './activate-replacement-sim.component.html',
})
export class ActivateReplacementSimComponent {
  readonly selectedDevice = input.required<MobileDevice>();
  readonly msisdn = input.required<string>();

  private readonly simStatusService = inject(SimStatusService);
  private readonly deviceSimStoreService = inject(DeviceSimStoreService);

  protected readonly t = injectTexts('MAIN_DEVICE.ACTIVATE_REPLACEMENT_SIM');
  protected readonly tracker = injectTracker('tile-activate-replacement-sim', 'devices');

  protected readonly walk = cardWalk({
    subject: () => this.selectedDevice().iccid,
    rest: () => CardState.PROCESS_START,
  });

  protected getDeviceName(): string {
    const { deviceBrand, deviceModel } = this.selectedDevice();
    // One part is enough: a model "A" without a brand gives "A", and the translated text is used
    // only when both are missing.
    return [deviceBrand, deviceModel].filter(Boolean).join(' ') || this.t('UNKNOWN_DEVICE');
  }

  protected onConfirmReplacementSimButtonClick(): void {
    // Number and SIM are read once, so the request and the store write after the wait mean the
    // same SIM even if the inputs change meanwhile.
    const msisdn = this.msisdn();
    const { iccid, connectivityCfsId } = this.selectedDevice();
    this.walk.order({
      title: this.deviceSimStoreService.titleOf(this.t('TITLE'), msisdn, this.selectedDevice()),
      // The store is written only after the delay has passed. An error is not delayed and skips
      // the write.
      send: () =>
        this.simStatusService.simActivate(toApiNumber(msisdn), iccid, connectivityCfsId).pipe(
          delay(ACTIVATION_MS),
          tap(() => this.deviceSimStoreService.setActivated(msisdn, iccid)),
        ),
    });
  }

  protected onSuccessClose(): void {
    // setActivated has only blanked a pending status; this asks how the SIM stands now.
    this.deviceSimStoreService.loadDevice(this.msisdn());
    this.walk.close();
  }
}
