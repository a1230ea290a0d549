import { keepSame, Written } from '@front-end-library';
import { inject, Injectable, signal } from '@angular/core';
import {
  BILLING_ACCOUNT_NAMES,
  BILLING_PROFILES,
  createTurns,
  CustomerBillingProfileDetail,
  NamesOnBills,
  onLogOut,
} from '@care-core';
import { map, Observable, tap } from 'rxjs';
import { CustomerBillingProfileService } from './customer-billing-profile.service';

/**
 * The billing accounts as they were last read or written. The back end takes only whole records, so a write from an
 * old one would undo the write before. Here the requests go out in turn, and each change is made to the newest record.
 */
@Injectable({ providedIn: 'root' })
export class BillingProfilesService {
  private readonly backEnd = inject(CustomerBillingProfileService);
  private readonly written = inject(Written);
  private readonly records = signal<CustomerBillingProfileDetail[]>([]);
  private readonly openMandates = signal<Record<string, Blob | undefined>>({});
  private readonly inTurn = createTurns();

  readonly profiles = this.records.asReadonly();
  /** By account: the forms that the bank needs signed, until the customer has closed the note that says so. */
  readonly mandates = this.openMandates.asReadonly();

  constructor() {
    onLogOut(() => {
      this.records.set([]);
      this.openMandates.set({});
    });
  }

  load(vcn: string): Observable<unknown> {
    return this.inTurn(() =>
      this.backEnd.getCustomerBillingProfile(vcn).pipe(
        map((list) => this.written.over(BILLING_PROFILES, list)),
        tap((list) => this.records.update((before) => keepSame(before, list))),
      ),
    );
  }

  save(id: string, changes: Partial<CustomerBillingProfileDetail>): Observable<unknown> {
    return this.inTurn(() => {
      const before = this.find(id);
      if (!before) throw new Error('The billing profile is gone');

      return this.backEnd.putCustomerBillingProfile(before, { ...before, ...changes }).pipe(
        tap(() => {
          const change = (list: CustomerBillingProfileDetail[]) =>
            list.map((record) => (record.billingProfileIntegrationId === id ? { ...record, ...changes } : record));
          this.written.add(BILLING_PROFILES, change);
          this.records.update(change);
          if (changes.billingProfileName !== undefined) this.writeNameOnBills(before);
        }),
      );
    });
  }

  keepMandate(id: string, mandate: Blob | undefined): void {
    this.openMandates.update((mandates) => ({ ...mandates, [id]: mandate }));
  }

  /**
   * For an account without a name they may have words of their own: only its old name has to go. The newest name counts,
   * or one that was given and taken back would hide these words.
   */
  private writeNameOnBills(before: CustomerBillingProfileDetail): void {
    const id = before.billingProfileIntegrationId;
    this.written.add(BILLING_ACCOUNT_NAMES, (names: NamesOnBills) => {
      const name = this.find(id)?.billingProfileName;
      return name || names[id] === before.billingProfileName ? { ...names, [id]: name } : names;
    });
  }

  private find(id: string): CustomerBillingProfileDetail | undefined {
    return this.records().find(({ billingProfileIntegrationId }) => billingProfileIntegrationId === id);
  }
}
