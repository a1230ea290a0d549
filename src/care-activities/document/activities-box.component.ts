/*
 * Puts date, subject and recipient at the top of a framed box and then parts by media type. An SMS
 * goes to a child that fetches its text with a request of its own; anything else goes to the child
 * with the links, which needs no further request to draw them. Both children get the same
 * `ActivityDocument`, whose icon also heads the box.
 */
import { Component, input } from '@angular/core';
import { CareDatePipe } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { CommonBoxComponent } from '../detail/common-box.component';
import { ActivitiesBoxCommunicationComponent } from './activities-box-communication.component';
import { ActivitiesBoxSmsComponent } from './activities-box-sms.component';
import { ActivityDocument, isSms } from './activity-document';

/** One document: when and to whom it was sent, and its text or the links that open it. */
@Component({
  selector: 'care-activities-box',
  imports: [
    ActivitiesBoxCommunicationComponent,
    ActivitiesBoxSmsComponent,
    CareDatePipe,
    CommonBoxComponent,
    TranslatePipe,
  ],
  template: `
    @let sent = document();
    <care-activities-common-box class="box--icon-from-md" fullWidth boxType="HORIZON" [iconClass]="sent.icon">
      <p>
        {{ sent.documentDate | careDate }} <strong>{{ sent.subject }}</strong>
        @if (sent.sentTo) {
          <span class="recipient">{{ 'TO' | translate }} {{ sent.sentTo }}</span>
        }
      </p>
      @if (isSms(sent)) {
        <care-activities-box-sms [orderDocument]="sent" />
      } @else {
        <care-activities-box-communication [orderDocument]="sent" />
      }
    </care-activities-common-box>
  `,
  styles: `
    .recipient {
      display: block;
      color: var(--text-quiet);
    }
  `,
})
export class ActivitiesBoxComponent {
  readonly document = input.required<ActivityDocument>();

  /**
   * A template reaches only members of its class, so the imported function is made one.
   */
  protected readonly isSms = isSms;
}
