import { Component, input } from '@angular/core';
import { MobileDevice } from '../../devices/sims/device-config';
import { PendingSimHintComponent } from './pending-sim-hint.component';

@Component({
  selector: 'care-pending-sim-hints',
  imports: [PendingSimHintComponent],
  template: `
    @for (device of pendingDevices(); track device.iccid) {
      <care-pending-sim-hint [device]="device" [mobileIntegrationId]="mobileIntegrationId()" />
    }
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: 1px; }',
})
export class PendingSimHintsComponent {
  readonly pendingDevices = input.required<readonly MobileDevice[]>();
  /** The line's `bundleIntegrationId`. */
  readonly mobileIntegrationId = input.required<string>();
}
