/*
 * Shows one delivery step from the model that getDeviceDelivery builds. The delivery comes in as
 * an input, the shipping date is derived from its devices, and the open state is shared with the
 * parent.
 */
import { Component, computed, input, model } from '@angular/core';
import { CommonBoxComponent } from '../../detail/common-box.component';
import { InfoMessagesComponent } from '../../detail/info-messages.component';
import { LabelValueComponent } from '../../detail/label-value.component';
import { injectTexts } from '../../texts/texts';
import { DeviceDelivery } from '../order-detail.model';
import { OrderStepComponent } from '../order-step.component';
import { DeliveryItemsTableComponent } from './delivery-items-table.component';
import { HypeDeviceNotificationComponent } from './hype-device-notification.component';

/** One delivery: what comes, when, where to, and where the parcel is. */
@Component({
  selector: 'care-activities-subgroup-delivery',
  imports: [
    CommonBoxComponent,
    DeliveryItemsTableComponent,
    HypeDeviceNotificationComponent,
    InfoMessagesComponent,
    LabelValueComponent,
    OrderStepComponent,
  ],
  templateUrl: './activities-subgroup-delivery.component.html',
})
export class ActivitiesSubgroupDeliveryComponent {
  readonly deviceDelivery = input.required<DeviceDelivery>();
  readonly expanded = model(false);

  protected readonly t = injectTexts('ACTIVITIES.DELIVERY');
  /**
   * Takes the first device that has a date: with '', '12 May' and '14 May' the result is '12 May'.
   * Devices without a name were already filtered out, so their dates don't count here.
   */
  protected readonly deliveryDate = computed(
    () => this.deviceDelivery().deviceDeliveryBody?.find(({ shippingDate }) => shippingDate)?.shippingDate,
  );
}
