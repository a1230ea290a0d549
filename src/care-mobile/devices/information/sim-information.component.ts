/*
 * Shows the number and status of the selected device's SIM, taken from the device alone without a
 * request. A SIM without a number puts the card into its error state.
 */
import { Component, computed, input } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { MobileDevice, SimCardStatus } from '../sims/device-config';

/** Number and status of a SIM. */
@Component({
  selector: 'care-sim-information',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    @let sim = simInformation();
    <qox-card [currentState]="sim.simCardNumber ? 'DEFAULT' : 'INITIAL_ERROR'">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <dl card-content class="fact-list">
        <div>
          <dt>{{ t(isESim() ? 'ESIM_NR' : 'SIM_NR') }}</dt>
          <dd>{{ sim.simCardNumber }}</dd>
        </div>
        @if (sim.simStatus) {
          <div>
            <dt>{{ t(isESim() ? 'ESIM_STATE' : 'SIM_STATE') }}</dt>
            <dd>{{ sim.simStatus | translate }}</dd>
          </div>
        }
      </dl>
      <care-card-error card-error />
    </qox-card>
  `,
})
export class SimInformationComponent {
  readonly selectedDeviceModel = input.required<MobileDevice>();

  protected readonly t = injectTexts('MAIN_DEVICE.SIM_INFORMATION');

  /**
   * A device without a SIM card type is labelled as a plain SIM.
   */
  protected readonly isESim = computed(() =>
    ['eSIM', 'eSIM-signio'].includes(this.selectedDeviceModel().simCardType ?? ''),
  );
  protected readonly simInformation = computed((): SimCardStatus => {
    const { simCardNumber, connectivityStatus } = this.selectedDeviceModel();
    // This is a text key, not the status itself: "pending" becomes `STATUS.PENDING`, which the
    // template translates. Without a status it stays undefined, and the template leaves out that
    // row.
    return { simCardNumber, simStatus: connectivityStatus && `STATUS.${connectivityStatus.toUpperCase()}` };
  });
}
