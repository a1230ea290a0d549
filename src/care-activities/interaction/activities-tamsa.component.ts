/*
 * Lists an entry as label and value rows: first the date, the phone number and who changed it,
 * then one row for each generic pair in the order received. It holds no state beyond its input.
 */
import { Component, input } from '@angular/core';
import { CareDatePipe, CarePhoneNumberFormattedPipe } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { LabelValueComponent } from '../detail/label-value.component';
import { injectTexts } from '../texts/texts';
import { TamsaActivityDetailModel } from './tamsa-activity-details.service';

/** An entry of the operator's interaction system: a changed setting, a note about a call. */
@Component({
  selector: 'care-activities-tamsa',
  imports: [CareDatePipe, CarePhoneNumberFormattedPipe, LabelValueComponent, TranslatePipe],
  template: `
    @let entry = activityDetailModel();
    <care-activities-common-label-value [label]="t('ENTRY_DATE')" [value]="entry.creationTimestamp | careDate" />
    <care-activities-common-label-value
      [label]="t('TELEPHONE_NUMBER')"
      [value]="entry.accessNumber | carePhoneNumberFormatted"
    />
    <care-activities-common-label-value [label]="t('CHANGED_BY.LABEL')" [value]="entry.modifiedBy ?? '' | translate" />
    @for (pair of entry.genericLabelValues; track $index) {
      <care-activities-common-label-value [labelValuePair]="pair" />
    }
  `,
})
export class ActivitiesTamsaComponent {
  /**
   * The modifiedBy field must already be a text key, as the template translates it; a missing one
   * becomes an empty string. Pairs are tracked by position, so repeated labels do no harm.
   */
  readonly activityDetailModel = input.required<TamsaActivityDetailModel>();

  protected readonly t = injectTexts('ACTIVITIES.DETAIL');
}
