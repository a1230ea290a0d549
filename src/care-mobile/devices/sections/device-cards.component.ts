/*
 * Derives from the line and the selected device what the cards depend on: the kind of line,
 * whether the device is the main one, and whether instalments are left to pay. The section
 * components read the public signals through a template variable and choose their extra cards by
 * them. The instalment is fetched from the back end, and a payment is noted through the same
 * service.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DEVICE_INSTALMENT, injectVcn, ItemModel, ProductType, sideAnswer } from '@care-core';
import {
  CardSpotLightDirective,
  DeepLinkUseCase,
  keepCard,
  LibSimplePayTerminationComponent,
} from '@front-end-library';
import { EMPTY } from 'rxjs';
import { DeviceInformationComponent } from '../information/device-information.component';
import { SimInformationComponent } from '../information/sim-information.component';
import { BrokenDeviceComponent } from '../links/broken-device.component';
import { SignioComponent } from '../links/signio.component';
import { LockSimComponent } from '../lock/lock-sim.component';
import { PukInformationComponent } from '../puk/puk-information.component';
import { OrderSimReplacementComponent } from '../replacement/order-sim-replacement.component';
import { SimplePayService } from '../simple-pay.service';
import { MobileDevice } from '../sims/device-config';

/** The cards that every kind of customer has for a device. The section adds its `accessories`, and a last card. */
@Component({
  selector: 'care-device-cards',
  imports: [
    BrokenDeviceComponent,
    CardSpotLightDirective,
    DeviceInformationComponent,
    LibSimplePayTerminationComponent,
    LockSimComponent,
    OrderSimReplacementComponent,
    PukInformationComponent,
    SignioComponent,
    SimInformationComponent,
  ],
  templateUrl: './device-cards.component.html',
  host: { class: 'card-grid' },
})
export class DeviceCardsComponent {
  readonly line = input.required<ItemModel>();
  readonly selectedDevice = input.required<MobileDevice>();
  /** Without them a deep link highlights only the card that blocks the SIM, which asks for it itself. */
  readonly useCases = input<typeof DeepLinkUseCase>();

  /**
   * This and the three signals below are public because the sections use them in their own
   * templates, where protected members are out of reach.
   */
  readonly vcn = injectVcn();
  readonly isMobileDataAsset = computed(() => this.line().productType === ProductType.MOBILE_DATA);
  readonly isPrepaidMobile = computed(() => this.line().productType === ProductType.MOBILE_PREPAID);
  /**
   * On a mobile data line this stays false even for the main device, so the sections offer no
   * accessories there.
   */
  readonly isMainPhoneShowing = computed(() => this.isMainDeviceShowing() && !this.isMobileDataAsset());

  private readonly simplePayService = inject(SimplePayService);
  private readonly isSimplePayAsset = computed(() => this.line().productId === DEVICE_INSTALMENT);
  /**
   * Without an instalment product or a vcn the source is undefined, and EMPTY sends no request.
   * The restAmount in the answer may be text or null: Number turns "0", an empty string and null
   * into 0, which counts as nothing left.
   */
  private readonly instalment = sideAnswer(
    () => (this.isSimplePayAsset() ? this.vcn() : undefined),
    (vcn) => (vcn ? this.simplePayService.getSimplePayRestamount(this.line().bundleIntegrationId, vcn) : EMPTY),
  );

  /**
   * The flag is optional, and a device without it does not count as main.
   */
  protected readonly isMainDeviceShowing = computed(() => this.selectedDevice().main === true);
  /** Its card goes only when the customer has read that the rest is paid. */
  protected readonly hasRestAmount = keepCard(
    () => !!Number(this.instalment()?.restAmount),
    () => this.line().bundleIntegrationId,
  );
  /**
   * The id is bound when the callback is made, so the callback notes the payment for that line
   * even if another is selected later. A restAmount of 120 is then turned into 0.
   */
  protected readonly whenPaid = computed(() => {
    const { bundleIntegrationId } = this.line();
    return () => this.simplePayService.noteAsPaid(bundleIntegrationId);
  });
}
