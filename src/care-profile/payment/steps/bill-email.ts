import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, Validators } from '@angular/forms';
import { CustomerBillingProfileDetail, CustomerStoreService, injectFocusAfterRender } from '@care-core';
import { cardWalk } from '@front-end-library';
import { map } from 'rxjs';
import { CustomerContactChangeService } from '../../contact-details/customer-contact-change.service';

/** The address for bills in a step that can change it. To be made in an injection context. */
export class BillEmail {
  readonly control = new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.email] });
  readonly isInvalid = toSignal(this.control.statusChanges.pipe(map((status) => status === 'INVALID')));

  private readonly contactChangeService = inject(CustomerContactChangeService);
  private readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());
  private readonly walk = cardWalk({ subject: () => 'code-by-email' });
  private readonly focusAfterRender = injectFocusAfterRender();
  private retrievedEmail = '';

  /** The contact address is offered where the account has none. */
  start({ deliveryChannel }: CustomerBillingProfileDetail): void {
    this.retrievedEmail = deliveryChannel.billingEmailAddress || this.customer()?.email || '';
    this.dropTyped();
  }

  dropTyped(): void {
    this.control.setValue(this.retrievedEmail);
  }

  /** The field that is about to show takes the focus from the link that opened it. */
  focusField(field: Signal<{ focus(): void } | undefined>): void {
    this.focusAfterRender(field);
  }

  isSending(): boolean {
    return this.walk.isBusy();
  }

  /** A refused address shows as an invalid one. */
  hasSendingFailed(): boolean {
    const error = this.walk.error();
    return !!error && error.status !== 400;
  }

  /** Goes on with a valid address; with a changed or unconfirmed one only when a code is on its way to it. */
  submit(needsCode: (address: string) => boolean, done: () => void): void {
    const address = this.control.value;
    if (this.control.invalid) return;
    if (address === this.retrievedEmail && !needsCode(address)) return done();

    this.walk.ask({
      send: () => this.contactChangeService.postCustomerEmailVerificationToken(address),
      done: () => {
        if (this.control.value === address) done();
      },
      failed: ({ status }) => {
        if (status === 400 && this.control.value === address) this.control.setErrors({ incorrect: true });
      },
    });
  }
}
