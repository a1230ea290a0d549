import { Component, computed, input } from '@angular/core';
import { ItemModel, ProductType } from '@care-core';
import { AccordionComponent } from '@care-ui';
import { CardSpotLightDirective, DeepLinkUseCase } from '@front-end-library';
import { devicesOf } from '../../devices/sims/devices-of';
import { injectTexts } from '../../texts/texts';
import { ActivateMultiDeviceSimComponent } from './activate-multi-device-sim.component';
import { AddDeviceComponent } from './add-device.component';
import { RemoveDeviceComponent } from './remove-device.component';

/** The section on further devices, for the lines that can have some. */
@Component({
  selector: 'care-multi-device-options',
  imports: [
    AccordionComponent,
    ActivateMultiDeviceSimComponent,
    AddDeviceComponent,
    CardSpotLightDirective,
    RemoveDeviceComponent,
  ],
  template: `
    @let subscriptionId = mobile()?.bundleIntegrationId;
    @let msisdn = mobile()?.name;

    @if (shouldShowMultiDevice()) {
      <care-accordion [accordionTitle]="t('TITLE')" [accordionSubtitle]="t('SUBTITLE')" [isExpanded]="isExpanded()">
        <div accordion-content class="card-grid">
          <care-activate-multi-device-sim qoxCardSpotLight [useCase]="useCases()?.ORDER_MULTI_DEVICE" />
          <care-add-device
            qoxCardSpotLight
            [useCase]="useCases()?.ADD_ADDTIONAL_DEVICE"
            [subscriptionId]="subscriptionId"
            [msisdn]="msisdn"
          />
          @for (device of getAdditionalDevices(); track device.iccid) {
            <care-remove-device [subscriptionId]="subscriptionId" [msisdn]="msisdn" [deviceModel]="device" />
          }
        </div>
      </care-accordion>
    }
  `,
})
export class MultiDeviceOptionsComponent {
  readonly mobile = input<ItemModel>();
  readonly isExpanded = input(false);
  /** Without them a deep link highlights no card. */
  readonly useCases = input<typeof DeepLinkUseCase>();

  private readonly devices = devicesOf(() => this.mobile()?.name);

  protected readonly t = injectTexts('MOBILE.OPTIONS.MULTI_DEVICE');
  /** A replacement SIM that waits to be activated is no further device. */
  protected readonly getAdditionalDevices = computed(
    () =>
      this.devices()?.devices.filter(({ main, connectivityStatus }) => !main && connectivityStatus !== 'pending') ?? [],
  );
  protected readonly shouldShowMultiDevice = computed(() => {
    const productType = this.mobile()?.productType;
    return productType !== ProductType.MOBILE_DATA && productType !== ProductType.MOBILE_PREPAID;
  });
}
