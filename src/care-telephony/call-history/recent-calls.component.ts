/*
 * Loads a number's calls, sorts and filters them, and sends orders to block or approve a caller.
 * `cardWalk` drives the loading and the orders, and `calls` and `filteredCalls` are derived from
 * its content. After an order the written change is laid over the calls, so the row is right even
 * if the reload fails. Failures appear in the notification header, which the next order clears.
 */
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import {
  CareDatePipe,
  CarePhoneNumberFormattedPipe,
  injectPortal,
  requireBavn,
  TelephonyUrlFactoryService,
  ViewStateStoreService,
} from '@care-core';
import { CARD_KIT, LoaderComponent } from '@care-ui';
import { cardWalk, injectTracker, TableFilterComponent, Written } from '@front-end-library';
import { forkJoin, map, Observable, timer } from 'rxjs';
import { subjectOf } from '../card-subject';
import { CallHistoryStatus, CallRecord } from '../telephony.model';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';
import { compareCallsByDate, isAllowed } from './call';
import { CallFunctionComponent } from './call-function.component';
import { CallStatusComponent } from './call-status.component';
import { TableFilterBodyComponent } from './table-filter-body.component';

/** The button stays and turns from "Block" into "Approve": a double tap must not press both. */
const SHORTEST_ORDER_MS = 500;

const BLOCKED_ERROR = 'TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS.BLOCKED_ERROR';
const ALLOWED_ERROR = 'TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS.ALLOWED_ERROR';

/** The last calls to a number. Their callers can be blocked and approved straight from the list. */
@Component({
  selector: 'care-recent-calls',
  imports: [
    CallFunctionComponent,
    CallStatusComponent,
    CARD_KIT,
    CareDatePipe,
    CarePhoneNumberFormattedPipe,
    LoaderComponent,
    TableFilterBodyComponent,
    TableFilterComponent,
  ],
  templateUrl: './recent-calls.component.html',
  styleUrl: './recent-calls.component.scss',
})
export class RecentCallsComponent {
  readonly item = input.required<VoipItem>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly viewStateStoreService = inject(ViewStateStoreService);
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly written = inject(Written);
  private readonly numbers = inject(CarePhoneNumberFormattedPipe);
  private readonly openPortal = injectPortal();
  private readonly phoneNumber = computed(() => this.item().phoneNumber);
  /**
   * Identifies these calls by setting and number; the walk and `written` must use the same subject
   * for a written change to find its list.
   */
  private readonly subject = computed(() => subjectOf('calls', this.phoneNumber()));

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS');
  protected readonly tracker = injectTracker('call-history-table', 'telephony-hub');

  protected readonly walk = cardWalk({
    subject: this.subject,
    load: () => this.loadCalls(),
  });

  /**
   * Empty while nothing has been loaded, so the filter below needs no check for a missing list.
   */
  protected readonly calls = computed(() => this.walk.content() ?? []);
  /**
   * Falls back to no filter when the phone number changes, but survives a reload for the same
   * number. A plain signal would carry the ticks over to another number.
   */
  protected readonly statusFilter = linkedSignal({
    source: this.phoneNumber,
    computation: (): CallHistoryStatus[] => [],
  });
  protected readonly numberOfActiveFilters = computed(() => this.statusFilter().length);
  /**
   * No ticked status means no filter: `[]` lets all calls through, `['MISSED']` only the missed
   * ones.
   */
  protected readonly filteredCalls = computed(() =>
    this.calls().filter(({ status }) => !this.numberOfActiveFilters() || this.statusFilter().includes(status)),
  );

  /**
   * Only the exact word "anonymous" is translated; any other text, even an empty one, is returned
   * as it is.
   */
  protected callerOf({ targetPhoneNumber }: CallRecord): string {
    return targetPhoneNumber === 'anonymous' ? this.t('ANONYMOUS') : targetPhoneNumber;
  }

  /**
   * `isAllowed` decides the direction for the title, the order and the error text alike, so the
   * three must keep using the same record. A missed call without dates is blocked; one with
   * `blacklistedSince` is approved.
   */
  protected updateBlacklistWhitelist(call: CallRecord): void {
    const change = [this.item().assetId, this.phoneNumber(), call.targetPhoneNumber] as const;
    // Non-breaking spaces keep the number on one line within the title.
    const caller = this.numbers.transform(call.targetPhoneNumber).replaceAll(' ', '\u00a0');
    const errorKey = isAllowed(call) ? BLOCKED_ERROR : ALLOWED_ERROR;
    this.walk.order({
      title: `${this.t(isAllowed(call) ? 'BLOCK' : 'ALLOW')} – ${caller}`,
      send: () => {
        // Clears the message of an earlier failure, so that it does not stand beside the new
        // attempt.
        this.viewStateStoreService.removeNotificationHeader();
        const order = isAllowed(call)
          ? this.telephonyService.blockNumber(...change)
          : this.telephonyService.allowNumber(...change);
        // Succeeds only when both are through: an answer after 80 ms still takes 500 ms, one after
        // 900 ms takes 900. An error of the order passes at once, without waiting for the timer.
        return forkJoin([order, timer(SHORTEST_ORDER_MS)]);
      },
      spinner: false,
      // Lays what was written for this subject over the loaded calls, which shows the new state
      // before or without a fresh list.
      update: (calls) => this.written.over(this.subject(), { calls }).calls,
      done: () => this.walk.close(),
      // The walk is closed here as well, so that the card returns to its list and the caller can
      // be tried again.
      failed: () => {
        this.walk.close();
        this.showError(errorKey);
      },
    });
  }

  protected goToDorva(): void {
    this.openPortal((context) => this.urls.createVoipCallBlockingUrl(context, this.item().bavn));
  }

  /**
   * Sorts a copy, since `sort` would reorder the array of the answer in place.
   */
  private loadCalls(): Observable<CallRecord[]> {
    return this.telephonyService
      .getCallHistory(requireBavn(this.item().bavn), this.phoneNumber())
      .pipe(map(({ calls }) => [...calls].sort(compareCallsByDate)));
  }

  private showError(messageKey: string): void {
    this.viewStateStoreService.showNotificationHeader({
      notificationType: 'ERROR',
      messageKey,
      messageParameters: null,
    });
  }
}
