/*
 * Lays out an appointment with technical support inside an order step: day and time in one box,
 * then the date of creation, then the notes in a second box. The data is only read, and the header
 * comes with it.
 */
import { Component, input, model } from '@angular/core';
import { CommonBoxComponent } from '../../detail/common-box.component';
import { LabelValueComponent } from '../../detail/label-value.component';
import { TechSupportAppointment } from '../order-detail.model';
import { OrderStepComponent } from '../order-step.component';

@Component({
  selector: 'care-activities-subgroup-tech-support-appointment',
  imports: [CommonBoxComponent, LabelValueComponent, OrderStepComponent],
  template: `
    @let appointment = techSupportAppointment();
    <care-order-step [header]="appointment.techSupportAppointmentHeader" [(expanded)]="expanded">
      <ng-template>
        <care-activities-common-box iconClass="icon-calendar" boxType="OPEN">
          <p class="row__title">{{ appointment.appointmentDate?.value }}</p>
          <p>{{ appointment.appointmentTime?.value }}</p>
        </care-activities-common-box>
        <care-activities-common-label-value [labelValuePair]="appointment.dateCreated" />
        <care-activities-common-box boxType="HORIZON">
          <p>{{ appointment.additionalText }}</p>
          <p>{{ appointment.hint?.value }}</p>
        </care-activities-common-box>
      </ng-template>
    </care-order-step>
  `,
})
export class ActivitiesSubgroupTechSupportAppointmentComponent {
  /**
   * The appointment itself must be there, but its date, time and hint may be missing: their
   * paragraphs then stay empty instead of failing.
   */
  readonly techSupportAppointment = input.required<TechSupportAppointment>();
  /**
   * Bound both ways to the step below, so a click on the header reaches the parent of this
   * component and the parent can open the step too.
   */
  readonly expanded = model(false);
}
