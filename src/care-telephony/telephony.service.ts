/*
 * Reads and changes the settings of a number over HTTP, and bridges the time in which the back end
 * still answers with the old state. A successful change is noted in `written` under a subject, and
 * later reads of that subject lay it over their answer. A read and its update must therefore name
 * the same subject, or the change isn't seen. Numbers are converted for the requests, while the
 * subjects are formed from the number as it was passed in.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { getApiFormatRelaxed as relaxed, injectSharedGet } from '@care-core';
import { AnswerKey, backEndAddress, Written } from '@front-end-library';
import { forkJoin, map, Observable } from 'rxjs';
import { subjectOf } from './card-subject';
import {
  AnonymousStatus,
  CallBarringState,
  CallBarringType,
  CallForwarding,
  CallForwardingType,
  CallHistory,
  DisplayedOutgoingNumber,
  getStateForType,
  REVIREVIDI_FIELDS,
  ReviRevidiState,
  ReviRevidiType,
} from './telephony.model';

/** The settings of a fixed-line number. Phone numbers may come in any form; `bavn` is the home's account number. */
@Injectable({ providedIn: 'root' })
export class TelephonyService {
  private readonly http = inject(HttpClient);
  private readonly get = injectSharedGet();
  private readonly written = inject(Written);

  /**
   * A switch that is off is a complete answer; only one that isn't a boolean makes it fail.
   */
  getRevirevidiState(bavn: string, phoneNumber: string): Observable<ReviRevidiState> {
    return this.getComplete(
      subjectOf('filter', phoneNumber),
      backEndAddress`/qox/rir/telephony/revirevidi/v1?bavn=${bavn}&selectedPhoneNumber=${relaxed(phoneNumber)}`,
      (state) => Object.values(REVIREVIDI_FIELDS).every((field) => typeof state[field] === 'boolean'),
    );
  }

  /** One request for each switch, side by side. When one fails, those that got through stay applied. */
  updateRevirevidiState(
    bavn: string,
    assetId: string,
    phoneNumber: string,
    state: ReviRevidiState,
  ): Observable<unknown[]> {
    // The results come in the order of the enum: SPAM, ANONYMOUS, UNAVAILABLE. Each request notes
    // its own switch when it succeeds, so a failure of another doesn't take that back.
    return forkJoin(
      Object.values(ReviRevidiType).map((type) =>
        this.updateSpecificReviRevidi(bavn, assetId, phoneNumber, type, getStateForType(state, type)),
      ),
    );
  }

  updateSpecificReviRevidi(
    bavn: string,
    assetId: string,
    phoneNumber: string,
    reviRevidiType: ReviRevidiType,
    activate: boolean,
  ): Observable<unknown> {
    const order = {
      bavn,
      assetId,
      selectedPhoneNumber: relaxed(phoneNumber),
      reviRevidiType,
      activate,
    };
    // Noted as a function of the state, not as a finished state, so that it touches one switch.
    // With SPAM set to true, false/true/false for advertising, anonymous and unavailable becomes
    // true/true/false.
    return this.http.put('/qox/rir/telephony/revirevidi/v1', order).pipe(
      this.written.onceSaved(subjectOf('filter', phoneNumber), (state: ReviRevidiState) => ({
        ...state,
        [REVIREVIDI_FIELDS[reviRevidiType]]: activate,
      })),
    );
  }

  /** At most one of each type. */
  getCallForwardings(bavn: string, phoneNumber: string): Observable<CallForwarding[]> {
    // Null means that there are no forwardings, unlike in `getComplete`, where it is a failure. It
    // becomes an empty list before the saved changes are applied, as these map over a list.
    return this.get<CallForwarding[] | null>(
      backEndAddress`/qox/rir/telephony/callforwardings/v1?bavn=${bavn}&selectedPhoneNumber=${relaxed(phoneNumber)}`,
    ).pipe(map((forwardings) => this.written.over(subjectOf('forwardings', phoneNumber), forwardings ?? [])));
  }

  /**
   * Takes its parameters from `createCallForwardingUpdate`, so that the permission check and the
   * update cannot drift apart. The values are picked out by position: whoever reorders the
   * parameters there has to follow here.
   */
  updateCallForwarding(...order: Parameters<typeof createCallForwardingUpdate>): Observable<unknown> {
    const [, , phoneNumber, type, active, target, numberOfRings] = order;
    const change = (forwarding: CallForwarding) => {
      // Compared in converted form, since the customer may type 0790000001 where the back end says
      // 41790000001. If they are the same, the back end's notation stays, and the saved change
      // doesn't look like a difference.
      const isSameTarget = relaxed(forwarding.targetPhoneNumber ?? '') === relaxed(target);
      const targetPhoneNumber = isSameTarget ? forwarding.targetPhoneNumber : target;
      // The back end needn't keep the rings of a forwarding that doesn't wait for any.
      const rings = type === CallForwardingType.NoAnswer ? { numberOfRings } : {};
      return { ...forwarding, active, targetPhoneNumber, ...rings };
    };
    // Replaces the forwarding of the same type and leaves the others alone; a type that the answer
    // doesn't list is not added.
    return this.http
      .put('/qox/rir/telephony/callforwardings/v1/ownnumber', createCallForwardingUpdate(...order))
      .pipe(
        this.written.onceSaved(subjectOf('forwardings', phoneNumber), (forwardings: CallForwarding[]) =>
          forwardings.map((forwarding) => (forwarding.type === type ? change(forwarding) : forwarding)),
        ),
      );
  }

  /** Changes nothing, and fails when the customer may not make this change. */
  checkCallForwardingUpdatePermission(...change: Parameters<typeof createCallForwardingUpdate>): Observable<unknown> {
    // The same address and body as the real update; only `checkPermissionOnly` keeps it from being
    // carried out. Nothing is noted in `written`, as nothing was changed.
    return this.http.put(
      '/qox/rir/telephony/callforwardings/v1/ownnumber?checkPermissionOnly=true',
      createCallForwardingUpdate(...change),
    );
  }

  /**
   * A level outside the enum, such as SP9, counts as a failure, since no choice on offer would
   * match it.
   */
  getCallBarrings(phoneNumber: string): Observable<CallBarringState> {
    return this.getComplete(
      subjectOf('barring', phoneNumber),
      backEndAddress`/qox/rir/telephony/barring/v1?phoneNumber=${relaxed(phoneNumber)}`,
      ({ userBarring }) => Object.values(CallBarringType).some((level) => level === userBarring),
    );
  }

  updateCallBarrings(assetId: string, phoneNumber: string, callBarringType: CallBarringType): Observable<unknown> {
    const order = { assetId, phoneNumber: relaxed(phoneNumber), callBarringType };
    return this.http.put('/qox/rir/telephony/barring/v1', order).pipe(
      this.written.onceSaved(subjectOf('barring', phoneNumber), (state: CallBarringState) => ({
        ...state,
        userBarring: callBarringType,
      })),
    );
  }

  /**
   * Kept under 'outgoing number', the subject that `updateAnonymousStatus` writes to.
   */
  getAnonymousStatus(phoneNumber: string): Observable<AnonymousStatus> {
    return this.getComplete(
      subjectOf('outgoing number', phoneNumber),
      backEndAddress`/qox/rir/telephony/outgoingnumber/anonymousstatus/v1?phoneNumber=${relaxed(phoneNumber)}`,
      ({ active }) => typeof active === 'boolean',
    );
  }

  updateAnonymousStatus(assetId: string, phoneNumber: string, active: boolean): Observable<unknown> {
    const order = { assetId, phoneNumber: relaxed(phoneNumber), active };
    return this.http.put('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', order).pipe(
      this.written.onceSaved(subjectOf('outgoing number', phoneNumber), (status: AnonymousStatus) => ({
        ...status,
        active,
      })),
    );
  }

  /**
   * Passed on as it comes: `displayedOutgoingNumber` may be missing, so there is nothing to check
   * for completeness, and no saved change is laid over it.
   */
  getDisplayedOutgoingNumber(phoneNumber: string): Observable<DisplayedOutgoingNumber> {
    return this.http.get<DisplayedOutgoingNumber>(
      backEndAddress`/qox/rir/telephony/outgoingnumber/numberdisplayed/v1?phoneNumber=${relaxed(phoneNumber)}`,
    );
  }

  getCallHistory(bavn: string, phoneNumber: string): Observable<CallHistory> {
    return this.getComplete(
      subjectOf('calls', phoneNumber),
      backEndAddress`/qox/rir/telephony/callhistory/v1?bavn=${bavn}&phoneNumber=${relaxed(phoneNumber)}`,
      ({ calls }) => Array.isArray(calls),
    );
  }

  /**
   * Once saved, the caller's entries in the history get the blocked mark and lose the allowed one;
   * `allowNumber` does the reverse.
   */
  blockNumber(assetId: string, phoneNumber: string, numberToBlock: string): Observable<unknown> {
    const order = {
      selectedNumber: relaxed(phoneNumber),
      numberToBlock: relaxed(numberToBlock),
      assetId,
    };
    return this.http
      .put('/qox/rir/telephony/revirevidi/block/v1', order)
      .pipe(this.markCaller(phoneNumber, numberToBlock, 'blacklistedSince', 'whitelistedSince'));
  }

  allowNumber(assetId: string, phoneNumber: string, numberToAllow: string): Observable<unknown> {
    const order = {
      selectedNumber: relaxed(phoneNumber),
      numberToAllow: relaxed(numberToAllow),
      assetId,
    };
    return this.http
      .put('/qox/rir/telephony/revirevidi/allow/v1', order)
      .pipe(this.markCaller(phoneNumber, numberToAllow, 'whitelistedSince', 'blacklistedSince'));
  }

  /** An answer that lacks what the screen would state is a failure. */
  private getComplete<Answer>(
    key: AnswerKey<Answer>,
    address: string,
    isComplete: (answer: Partial<Answer>) => boolean,
  ): Observable<Answer> {
    // The check sees the bare answer, before saved changes are laid over it, so these can't fill a
    // gap and their functions can count on the checked fields. The error thrown in `map` reaches
    // the subscriber like a failed request.
    return this.http.get<Answer | null>(address).pipe(
      map((answer) => {
        if (!answer || !isComplete(answer)) throw new Error('incomplete answer');
        return this.written.over(key, answer);
      }),
    );
  }

  /**
   * Makes the operator that marks a caller in the history. Calls are matched by exact text, so
   * `caller` has to be the `targetPhoneNumber` of a call, as the history gives it.
   */
  private markCaller(
    phoneNumber: string,
    caller: string,
    mark: 'blacklistedSince' | 'whitelistedSince',
    other: 'blacklistedSince' | 'whitelistedSince',
  ) {
    // Taken once, outside the change, so that each use of it gives the same time.
    const now = new Date().toISOString();
    // A date that the back end already gives for the mark is kept; `now` only stands in until
    // then. Clearing the other mark keeps a call from being both blocked and allowed.
    return this.written.onceSaved(subjectOf('calls', phoneNumber), ({ calls }: CallHistory) => ({
      calls: calls.map((call) =>
        call.targetPhoneNumber === caller ? { ...call, [mark]: call[mark] ?? now, [other]: undefined } : call,
      ),
    }));
  }
}

/**
 * The body for both the update and the permission check. `numberOfRings` is passed on for each
 * type; when it is undefined, the JSON leaves it out.
 */
const createCallForwardingUpdate = (
  bavn: string,
  assetId: string,
  phoneNumber: string,
  callForwardingType: CallForwardingType,
  active: boolean,
  targetPhoneNumber: string,
  numberOfRings: number | undefined,
) => ({
  bavn,
  assetId,
  selectedPhoneNumber: relaxed(phoneNumber),
  callForwardingType,
  active,
  forwardToPhoneNumber: relaxed(targetPhoneNumber),
  numberOfRings,
});
