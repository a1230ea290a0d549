/*
 * Loads the text of one SMS beside the document that is already on show, and draws nothing until
 * there is content. A failure is logged and leaves the surrounding box as it is.
 */
import { Component, inject, input } from '@angular/core';
import { injectWithVcn, sideAnswer } from '@care-core';
import { injectTexts } from '../texts/texts';
import { ActivityDocument } from './activity-document';
import { OrderSmsService } from './order-sms.service';

/** The text of an SMS that was sent to the customer. */
@Component({
  selector: 'care-activities-box-sms',
  template: `
    @if (sms()?.content; as content) {
      <p>
        <strong>{{ t('TITLE') }}</strong>
      </p>
      <p>{{ content }}</p>
    }
  `,
  styles: `
    p:first-child {
      margin-top: var(--space-2);
    }
  `,
})
export class ActivitiesBoxSmsComponent {
  readonly orderDocument = input.required<ActivityDocument>();

  private readonly orderSmsService = inject(OrderSmsService);
  private readonly withVcn = injectWithVcn();

  protected readonly t = injectTexts('ACTIVITIES.SMS');
  /**
   * The request needs both the document and a `vcn`, so the loader is wrapped in `withVcn`.
   */
  protected readonly sms = sideAnswer(
    this.orderDocument,
    (document) => this.withVcn((vcn) => this.orderSmsService.getDocumentSms(document, vcn)),
    {
      // The id identifies the document, as `buildDocumentModel` makes a new object at every call.
      subject: ({ id }) => id,
      ifFailed: ({ status }) => void console.error(`The text of an SMS could not be loaded (status ${status}).`),
    },
  );
}
