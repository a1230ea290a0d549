/*
 * Shows a loaded repair: order number, order date, replacement devices, and a text and a link
 * where the answer has them. It requests nothing and changes nothing.
 */
import { Component, input } from '@angular/core';
import { LabelValueListComponent } from '../detail/label-value-list.component';
import { LabelValueComponent } from '../detail/label-value.component';
import { RepairDetailModel } from './repair-detail.service';

@Component({
  selector: 'care-activities-repair',
  imports: [LabelValueComponent, LabelValueListComponent],
  template: `
    @let repair = activityDetailModel();
    <care-activities-common-label-value [labelValuePair]="repair.orderNumber" />
    <care-activities-common-label-value [labelValuePair]="repair.orderDate" />
    <care-activities-common-label-value-list [labelValueListPair]="repair.replacementDevices" />
    @if (repair.infoText) {
      <p>{{ repair.infoText }}</p>
    }
    @if (repair.repairManagerUrl; as link) {
      <a class="button" [attr.href]="link.value">{{ link.label }}</a>
    }
  `,
})
export class ActivitiesRepairComponent {
  /**
   * Replacement devices may be null and are handed on as such. The button depends on the link pair
   * being present, not on its address; without an address the anchor has no href.
   */
  readonly activityDetailModel = input.required<RepairDetailModel>();
}
