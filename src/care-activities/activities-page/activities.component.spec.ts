/*
 * Drives the activities component through its requests: a test opens the page, answers the lists
 * by hand and compares the titles of the visible rows. The order of the answers matters, because
 * the component treats a failure differently depending on what has arrived before. The return of
 * the customer is played by a subject, and rows and comeBack let the effects run before anything
 * is read.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { ActivityDetailsTemplate, ActivityType } from '@care-core';
import { CUSTOMER_BACK } from '@front-end-library';
import { answer, openCard, requestTo } from '@front-end-library/testing';
import { of, Subject } from 'rxjs';
import { activity, expectNoRequest, setUp, viewsLoaded } from '../testing';
import { ActivitiesComponent } from './activities.component';

/**
 * These parts of the addresses tell the requests for the lists apart.
 */
const open = 'status=Open,In Progress';
const completed = 'status=Empty,Completed';
const documents = '/document-activities';
/**
 * The cursor "-1" marks the last page, so a list without a second argument offers no others.
 */
const listOf = (ids: string[], nextCursor = '-1') => ({ activities: ids.map((id) => activity(id)), nextCursor });

function openPage(query: object = {}, parameters: object = {}) {
  const route = { snapshot: { queryParamMap: convertToParamMap(query) }, paramMap: of(convertToParamMap(parameters)) };
  const customerBack = new Subject<void>();
  const outside = setUp(
    { provide: ActivatedRoute, useValue: route },
    { provide: CUSTOMER_BACK, useValue: customerBack },
  );
  const page = openCard(ActivitiesComponent);
  // The tick brings signals and templates up to date first. Groups that are hidden don't count,
  // even though their rows are still in the document.
  function rows(): string[] {
    TestBed.tick();
    const element: HTMLElement = page.fixture.nativeElement;
    return [...element.querySelectorAll('care-activities-group:not([hidden]) h3 .row__title')].map(
      ({ textContent }) => textContent,
    );
  }
  // The subject only marks the lists as old; the tick runs the effect that renews them.
  function comeBack(): void {
    customerBack.next();
    TestBed.tick();
  }
  return { ...page, outside, rows, comeBack };
}

describe('care-activities', () => {
  it('adds each page of completed activities once, even after a failure', () => {
    const page = openPage();
    requestTo(completed).flush(listOf(['B'], 'second'));
    expect(page.rows()).toEqual([]);
    requestTo(open).flush(listOf(['A']));

    page.press('Load others');
    // The second press asks for nothing, since the first request is still under way.
    page.press('Load others');
    // The failure hides B but leaves the cursor at "second", so the next press asks for the same
    // page.
    answer('cursor=second', 500);
    expect([page.rows(), page.text('section h2')]).toEqual([['A'], 'Completed activities & documents:']);

    page.press('Load others');
    // B comes a second time and is dropped: B and then B, C make B, C.
    requestTo('cursor=second').flush(listOf(['B', 'C']));
    expect(page.rows()).toEqual(['A', 'B', 'C']);
    expect(page.text('.ways-on')).toBe('To the documents');
    // The visit is noted when the lists are loaded, not again for further pages.
    expect(page.outside.postActivitiesTamsaInteraction).toHaveBeenCalledExactlyOnceWith();
  });

  it('offers another try when no completed activity could be loaded', () => {
    const page = openPage();
    requestTo(open).flush(listOf(['A']));
    answer(completed, 500);
    page.press('section .button');
    // With no rows to show and a failure before, the status changes to loading instead of
    // disappearing.
    expect(page.text('section')).toContain('STATUS.COMPONENT.LOADING');
    requestTo(completed).flush(listOf(['B']));
    expect(page.rows()).toEqual(['A', 'B']);
    expect(page.find('section')).toBeNull();
  });

  it('brings completed activities back that a failed page has hidden, even with an open row', () => {
    const page = openPage();
    requestTo(open).flush(listOf(['A']));
    requestTo(completed).flush(listOf(['B'], 'second'));
    page.press('#header_B');
    requestTo('/details/B');
    page.press('Load others');
    answer('cursor=second', 500);
    expect(page.rows()).toEqual(['A']);

    // The open row B is hidden behind the failed status and so doesn't hold the renewal up. The
    // page that arrives clears the status, and B shows again.
    page.comeBack();
    requestTo(completed).flush(listOf(['B']));
    expect(page.rows()).toEqual(['A', 'B']);
  });

  it('says no to the completed activities while it asks for them again, until there are some', () => {
    const page = openPage();
    requestTo(open).flush(listOf(['A']));
    answer(completed, 403);
    const refusal = () => page.find('care-activities-group-status vyn-icon');
    expect(refusal()).toHaveProperty('iconName', 'icon-lock');

    page.comeBack();
    expect(refusal()).toHaveProperty('iconName', 'icon-lock');
    // A failed renewal is swallowed, so the earlier refusal stays and isn't replaced by an error.
    answer(completed, 500);
    expect(refusal()).toHaveProperty('iconName', 'icon-lock');

    page.comeBack();
    requestTo(completed).flush(listOf(['B']));
    expect(page.rows()).toEqual(['A', 'B']);
  });

  it('renews both lists when the customer is back, but not under an open row', () => {
    const page = openPage();
    requestTo(open).flush(listOf(['A', 'B']));
    requestTo(completed).flush(listOf(['C'], 'second'));
    page.press('Load others');
    requestTo('cursor=second').flush(listOf(['D']));

    page.press('#header_B');
    requestTo('/details/B');
    // Only the open row asks for its details again. The lists stay marked as old until it is
    // closed.
    page.comeBack();
    requestTo('/details/B');
    expectNoRequest();

    page.press('#header_B');
    answer(open, 500);
    // The newest page A, C goes above C, D without repeating C, which makes A, C, D. The failed
    // open list keeps A and B.
    requestTo(completed).flush(listOf(['A', 'C'], 'another'));
    expect(page.rows()).toEqual(['A', 'B', 'A', 'C', 'D']);

    page.comeBack();
    requestTo(open).flush(listOf(['B']));
    // Each list is renewed by itself: the open ones shrink to B while the completed ones stay as
    // they were.
    answer(completed, 500);
    expect(page.rows()).toEqual(['B', 'A', 'C', 'D']);
  });

  it('leaves a row alone that is opened while the lists are renewed, and asks once more after it', () => {
    const page = openPage();
    requestTo(open).flush(listOf(['A', 'B']));
    requestTo(completed).flush(listOf(['C']));

    page.comeBack();
    page.press('#header_B');
    // The answer without B arrives while B is open. It is thrown away, and the lists count as old
    // again.
    requestTo(open).flush(listOf(['A']));
    expect(page.rows()).toEqual(['A', 'B', 'C']);

    // Closing the row starts the renewal that was put off, and now B may go.
    page.press('#header_B');
    requestTo(open).flush(listOf(['A']));
    expect(page.rows()).toEqual(['A', 'C']);
  });

  // The order of the failures decides the counts. If the open list fails first, the completed one
  // hasn't failed yet, so two failures give two warnings and no error. If the completed list was
  // refused before, the open one's failure gives one warning and one error. Refusals alone give
  // neither.
  it.each([
    { failures: [[open, 403]], warnings: 0, errors: 0 },
    {
      failures: [
        [open, 500],
        [completed, 500],
      ],
      warnings: 2,
      errors: 0,
    },
    {
      failures: [
        [completed, 403],
        [open, 500],
      ],
      warnings: 1,
      errors: 1,
    },
    { failures: [[documents, 401]], warnings: 0, errors: 0 },
    { failures: [[documents, 500]], warnings: 1, errors: 1 },
  ] as const)('shows only the error box after $failures', ({ failures, warnings, errors }) => {
    const { find, press, outside, comeBack, rows } = openPage({
      documents: failures[0][0] === documents ? 'invoice' : '',
    });

    failures.forEach(([list, status]) => answer(list, status));

    expect(find('care-hub-loader vyn-icon')).toHaveProperty('iconName', 'icon-warning');
    // Counted before the next try, which would raise the numbers again.
    expect([outside.setWarning.mock.calls.length, outside.setError.mock.calls.length]).toEqual([warnings, errors]);

    // A refusal would only be repeated, so just a 500 brings the button.
    const canTryAgain = failures.some(([, status]) => status === 500);
    expect(!!find('care-hub-loader .button')).toBe(canTryAgain);
    if (canTryAgain) {
      press('care-hub-loader .button');
      failures.forEach(([list, status]) => answer(list, status));
    }
    // The main list was never loaded, so the return starts a full load instead of a quiet renewal.
    comeBack();
    failures.forEach(([list]) => requestTo(list).flush(listOf(['A'])));
    expect(rows()).toContain('A');
  });

  it.each([
    [listOf([]), true],
    [{}, false],
  ])('says that there is nothing only when both lists do: %j', (answer, isEmpty) => {
    const page = openPage();
    requestTo(open).flush(listOf([]));
    // One empty list proves nothing while the other is still on its way.
    expect(page.find('care-activities-empty-state')).toBeNull();

    // An answer without a list must not pass for an empty list.
    requestTo(completed).flush(answer);

    expect(!!page.find('care-activities-empty-state')).toBe(isEmpty);
  });

  it('opens the first of the documents that the address asks for, and confirms an e-mail address', () => {
    const page = openPage({ documents: 'invoice&x=1', skivCustomerDataExchangeId: 'E1' });

    requestTo('POST /qox/rir/interactions/v1/update/email/confirmed/E1');
    // The type is sent in capitals and encoded, so "&x=1" stays part of its value and doesn't
    // become a parameter.
    requestTo('documentType=INVOICE%26X%3D1').flush(listOf(['D1', 'D2']));

    requestTo('/details/D1');
    expectNoRequest();
    // No visit of the lists is noted for documents; the single call belongs to D1, which opened by
    // itself.
    expect(page.outside.postActivitiesTamsaInteraction).toHaveBeenCalledExactlyOnceWith('INT-D1', 'Activities Details');
  });

  it('takes only the deleted lead away when its note is closed, and renews the rest behind the page', async () => {
    const lead = activity('L', { type: ActivityType.LEAD, activityDetailsTemplate: ActivityDetailsTemplate.LEAD });
    const page = openPage({}, { srIntegrationId: 'L' });
    requestTo(open).flush({ activities: [lead, activity('A')] });
    requestTo(completed).flush(listOf(['B'], 'second'));
    requestTo('/details/L').flush({ deleteLink: '/delete' });
    await viewsLoaded();
    page.press('Delete entry');
    page.press('Confirm');
    requestTo('POST /delete').flush({});
    expect(page.rows()).toEqual(['The entry was deleted.', 'A', 'B']);

    // Closing the note drops L before the renewal is answered. Both answers fail, so A and B stay.
    page.press('#header_L');
    answer(open, 503);
    answer(completed, 503);
    expect(page.rows()).toEqual(['A', 'B']);

    page.comeBack();
    // The answer still contains the deleted lead, yet its row must not come back.
    requestTo(open).flush({ activities: [lead, activity('N')] });
    requestTo(completed).flush(listOf(['B'], 'second'));
    expect(page.rows()).toEqual(['N', 'B']);
    expectNoRequest();
  });
});
