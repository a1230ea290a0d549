import { Component, input, model } from '@angular/core';
import { CommonBoxComponent, CommonBoxType } from '../../detail/common-box.component';
import { LabelValueComponent } from '../../detail/label-value.component';
import { TechSupportAppointment } from '../order-detail.model';
import { SubgroupHeaderComponent } from '../subgroup-header.component';

@Component({
  selector: 'care-activities-subgroup-tech-support-appointment',
  imports: [CommonBoxComponent, LabelValueComponent, SubgroupHeaderComponent],
  template: `
    @let appointment = techSupportAppointment();
    <care-activities-common-subgroup-header
      [orderHeader]="appointment.techSupportAppointmentHeader"
      [(expanded)]="expanded"
    />
    @if (expanded()) {
      <div animate.enter="step-opens" animate.leave="step-closes">
        <div class="detail-body">
          <care-activities-common-box iconClass="icon-calendar" [boxType]="CommonBoxType.OPEN">
            <p class="row__title">{{ appointment.appointmentDate?.value }}</p>
            <p>{{ appointment.appointmentTime?.value }}</p>
          </care-activities-common-box>
          <care-activities-common-label-value [labelValuePair]="appointment.dateCreated" />
          <care-activities-common-box [boxType]="CommonBoxType.HORIZON">
            <p>{{ appointment.additionalText }}</p>
            <p>{{ appointment.hint?.value }}</p>
          </care-activities-common-box>
        </div>
      </div>
    }
  `,
})
export class ActivitiesSubgroupTechSupportAppointmentComponent {
  readonly techSupportAppointment = input.required<TechSupportAppointment>();
  readonly expanded = model(false);

  protected readonly CommonBoxType = CommonBoxType;
}
