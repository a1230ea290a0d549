/*
 * Finds out what an address is used for, by comparing it with the customer's data. The contact
 * address and the user name come from the stores, the recovery and billing addresses from two
 * requests that run side by side. When all are known, the matching uses are returned together in
 * one list.
 */
import { inject, Injectable } from '@angular/core';
import { CustomerStoreService, UserStoreService } from '@care-core';
import { combineLatest, forkJoin, map, Observable, of, switchMap, take } from 'rxjs';
import { BillingChannelService } from './billing-channel.service';
import { MailboxUsage } from './mailbox-usage';
import { RecoveryChannelService } from './recovery-channel.service';

@Injectable({ providedIn: 'root' })
export class MailboxUsageService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly billingChannelService = inject(BillingChannelService);
  private readonly recoveryChannelService = inject(RecoveryChannelService);

  /** `NONE` and every use of the address. Fails when one of them cannot be found out. */
  findUsages(address: string): Observable<MailboxUsage[]> {
    // One snapshot is enough. Without take(1) a later change in a store would make switchMap drop
    // the running requests and send them again.
    return combineLatest([this.customerStoreService.selectCustomer(), this.userStoreService.selectUser()]).pipe(
      take(1),
      switchMap(([{ vcn, email }, { bavn, username }]) => {
        // Thrown inside switchMap, this reaches the subscriber as an error of the Observable.
        if (!bavn) throw new Error('The user has no account number');
        // Waits for both answers and fails as soon as one fails. The replacement for a missing
        // customer number must emit a value, as forkJoin gives no result when a source completes
        // empty.
        return forkJoin([
          this.recoveryChannelService.getRecoveryEmail(bavn),
          // A user whose identity is not checked has no customer number.
          vcn ? this.billingChannelService.getBillDeliveryEmails(vcn) : of([]),
        ]).pipe(
          map(([recovery, billing]) =>
            usagesOf(address, [
              [MailboxUsage.EMAIL_AS_USERNAME, [username]],
              [MailboxUsage.EMAIL_AS_CONTACT, [email]],
              [MailboxUsage.EMAIL_FOR_RECOVERY, [recovery]],
              [MailboxUsage.EMAIL_FOR_BILLING, billing],
            ]),
          ),
        );
      }),
    );
  }
}

function usagesOf(address: string, uses: [MailboxUsage, (string | undefined)[]][]): MailboxUsage[] {
  const found = uses.filter(([, others]) => others.some((other) => other?.toLowerCase() === address.toLowerCase()));
  return [MailboxUsage.NONE, ...found.map(([usage]) => usage)];
}
