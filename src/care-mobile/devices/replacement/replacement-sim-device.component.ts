/*
 * Puts the activation card and the information card of one SIM into a grid. It keeps no state of
 * its own: the device goes to both cards, and the number to the activation card only.
 */
import { Component, input } from '@angular/core';
import { SimInformationComponent } from '../information/sim-information.component';
import { MobileDevice } from '../sims/device-config';
import { ActivateReplacementSimComponent } from './activate-replacement-sim.component';

/** The cards of a SIM that waits to be activated. */
@Component({
  selector: 'care-replacement-sim-device',
  imports: [ActivateReplacementSimComponent, SimInformationComponent],
  template: `
    <care-activate-replacement-sim [selectedDevice]="selectedDevice()" [msisdn]="msisdn()" />
    <care-sim-information [selectedDeviceModel]="selectedDevice()" />
  `,
  host: { class: 'card-grid' },
})
export class ReplacementSimDeviceComponent {
  readonly selectedDevice = input.required<MobileDevice>();
  readonly msisdn = input.required<string>();
}
