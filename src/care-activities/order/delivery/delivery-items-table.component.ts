/*
 * Shows the devices of a delivery as a table of names and quantities.
 */
import { Component, input } from '@angular/core';
import { injectTexts } from '../../texts/texts';
import { DeliveredDevice } from '../order-detail.model';

/**
 * Without a list there is no table at all, while any array brings the head row. Rows are tracked
 * by index because a device has no unique key: the same name may occur twice.
 */
@Component({
  selector: 'care-delivery-items-table',
  template: `
    @if (deviceDeliveryBody(); as devices) {
      <table>
        <thead>
          <tr>
            <th scope="col">{{ t('MATERIAL') }}</th>
            <th scope="col">{{ t('NUMBER') }}</th>
          </tr>
        </thead>
        <tbody>
          @for (device of devices; track $index) {
            <tr>
              <td>{{ device.deviceName }}</td>
              <td>{{ device.quantity }}</td>
            </tr>
          }
        </tbody>
      </table>
    }
  `,
  styleUrl: './delivery-items-table.component.scss',
})
export class DeliveryItemsTableComponent {
  readonly deviceDeliveryBody = input<DeliveredDevice[]>();

  protected readonly t = injectTexts('ACTIVITIES.DELIVERY');
}
