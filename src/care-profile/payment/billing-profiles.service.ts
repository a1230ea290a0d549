import { keepSame, Written } from '@front-end-library';
import { inject, Injectable, signal } from '@angular/core';
import {
  BILLING_ACCOUNT_NAMES,
  BILLING_PROFILES,
  createTurns,
  CustomerBillingProfileDetail,
  injectWithVcn,
  NamesOnBills,
  onLogOut,
} from '@care-core';
import { map, Observable, switchMap, tap } from 'rxjs';
import { CustomerBillingProfileService } from './customer-billing-profile.service';

/** Gives the fields that change, whole. */
type ChangesTo = (stored: CustomerBillingProfileDetail) => Partial<CustomerBillingProfileDetail>;

/**
 * The billing accounts as they were last read or written. The back end takes only whole records, so a write from an
 * old one would undo the write before, here or on another device. So the requests go out in turn, and each change is
 * made to the record as a reading right before shows it.
 */
@Injectable({ providedIn: 'root' })
export class BillingProfilesService {
  private readonly backEnd = inject(CustomerBillingProfileService);
  private readonly written = inject(Written);
  private readonly withVcn = injectWithVcn();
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
    return this.inTurn(() => this.read(vcn));
  }

  save(id: string, changesTo: ChangesTo): Observable<unknown> {
    return this.inTurn(() => this.withVcn((vcn) => this.read(vcn)).pipe(switchMap(() => this.write(id, changesTo))));
  }

  keepMandate(id: string, mandate: Blob | undefined): void {
    this.openMandates.update((mandates) => ({ ...mandates, [id]: mandate }));
  }

  private read(vcn: string): Observable<unknown> {
    return this.backEnd.getCustomerBillingProfile(vcn).pipe(
      map((list) => this.written.over(BILLING_PROFILES, list)),
      tap((list) => this.records.update((before) => keepSame(before, list))),
    );
  }

  private write(id: string, changesTo: ChangesTo): Observable<unknown> {
    const before = this.find(id);
    if (!before) throw new Error('The billing profile is gone');

    const change = (record: CustomerBillingProfileDetail) => ({ ...record, ...changesTo(record) });
    return this.backEnd.putCustomerBillingProfile(before, change(before)).pipe(
      tap(() => {
        const changeList = (list: CustomerBillingProfileDetail[]) =>
          list.map((record) => (record.billingProfileIntegrationId === id ? change(record) : record));
        this.written.add(BILLING_PROFILES, changeList);
        this.records.update(changeList);
        if (changesTo(before).billingProfileName !== undefined) this.writeNameOnBills(before);
      }),
    );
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
