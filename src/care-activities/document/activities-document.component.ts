/*
 * Passes the `documentMetaData` of a loaded model on to the box that draws it, without loading or
 * changing anything.
 */
import { Component, input } from '@angular/core';
import { ActivitiesBoxComponent } from './activities-box.component';
import { DocumentDetailModel } from './document-detail.service';

@Component({
  selector: 'care-activities-document',
  imports: [ActivitiesBoxComponent],
  template: `<care-activities-box [document]="activityDetailModel().documentMetaData" />`,
})
export class ActivitiesDocumentComponent {
  readonly activityDetailModel = input.required<DocumentDetailModel>();
}
