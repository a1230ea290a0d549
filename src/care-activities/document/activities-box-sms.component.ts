import { Component, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService } from '@care-core';
import { catchError, combineLatest, of, switchMap } from 'rxjs';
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
  protected readonly t = injectTexts('ACTIVITIES.SMS');

  protected readonly sms = toSignal(
    combineLatest([toObservable(this.orderDocument), inject(CustomerStoreService).selectCustomerVcn()]).pipe(
      switchMap(([document, vcn]) => this.orderSmsService.getDocumentSms(document, vcn).pipe(catchError(withoutText))),
    ),
  );
}

function withoutText({ status }: { status?: number }) {
  console.error(`The text of an SMS could not be loaded (status ${status}).`);
  return of(null);
}
