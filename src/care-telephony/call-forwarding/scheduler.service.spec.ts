/*
 * Checks how `hasSchedule` turns the portal's answer, its silence or its failure into true or
 * false. `askForBusy` subscribes and collects each answer in an array. The tests then answer the
 * HTTP request by hand and emit on `customerBack` to provoke another one.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CUSTOMER_BACK } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { Subject } from 'rxjs';
import { CallForwardingType } from '../telephony.model';
import { setUpTelephony } from '../testing';
import { SchedulerService } from './scheduler.service';

/**
 * The service reads all nine lists and throws when one is missing, so a valid answer must carry
 * every one of them, even if empty.
 */
const lists = ['allWeek', 'allDay', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
const empty = Object.fromEntries(lists.map((list) => [list, []]));
const rule = (type: string, allWeek: boolean, allDay: boolean) => [{ type, allWeek, allDay }];

/**
 * Subscribes before it returns, so the first request is already waiting. `request` is a function
 * because each call claims one new request; the plus of the number must arrive as `%2B`.
 */
function askForBusy() {
  const customerBack = new Subject<void>();
  setUpTelephony({}, { provide: CUSTOMER_BACK, useValue: customerBack });
  const answers: boolean[] = [];
  TestBed.inject(SchedulerService)
    .hasSchedule('+41440000011', CallForwardingType.Busy)
    .subscribe((answer) => answers.push(answer));
  const http = TestBed.inject(HttpTestingController);
  const request = () => http.expectOne('/telephony/online/app/rest/voip/schedules/%2B41440000011');
  return { answers, customerBack, request };
}

describe('SchedulerService', () => {
  afterEach(() => vi.useRealTimers());

  // A rule counts only if its type fits and it is not both `allWeek` and `allDay`. The last two
  // rows make the check itself throw: an undefined list cannot be spread, and `null` has no
  // `type`. Both end in true, the cautious answer.
  it.each([
    ['a rule for one day', { sunday: rule('CALL_FORWARDING_BUSY', false, true) }, true],
    ['a rule for some hours', { allWeek: rule('CALL_FORWARDING_BUSY', true, false) }, true],
    ['a rule that always holds', { allWeek: rule('CALL_FORWARDING_BUSY', true, true) }, false],
    ['a rule of another type', { monday: rule('CALL_FORWARDING_NO_ANSWER', false, false) }, false],
    ['a missing list', { friday: undefined }, true],
    ['an empty entry', { friday: [null] }, true],
  ])('judges %s', (_, rules, isScheduled) => {
    const { answers, request } = askForBusy();
    request().flush({ ...empty, ...rules });
    expect(answers).toEqual([isScheduled]);
  });

  it('assumes a schedule when the portal is silent for five seconds, and asks again when the customer is back', () => {
    // Must come before the subscription, or the five-second limit would run on the real clock.
    vi.useFakeTimers();
    const { answers, customerBack, request } = askForBusy();
    const silent = request();
    vi.advanceTimersByTime(4999);
    expect(answers).toEqual([]);

    // 4999 + 1 reaches the limit of 5000 ms: the fallback true is emitted, and the request that
    // was still open is cancelled.
    vi.advanceTimersByTime(1);

    expect(answers).toEqual([true]);
    expect(silent.cancelled).toBe(true);

    customerBack.next();
    request().flush(empty);
    expect(answers).toEqual([true, false]);
  });

  it('learns of a schedule that was made in the portal meanwhile', () => {
    const { answers, customerBack, request } = askForBusy();
    request().flush(empty);
    customerBack.next();
    // A failed repeat adds no answer: once false is known, the fallback true does not replace it.
    request().flush(...failure());
    expect(answers).toEqual([false]);

    customerBack.next();
    request().flush({ ...empty, sunday: rule('CALL_FORWARDING_BUSY', false, true) });
    expect(answers).toEqual([false, true]);
  });
});
