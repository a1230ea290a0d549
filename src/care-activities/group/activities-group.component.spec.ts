/*
 * Runs the list on fake timers with answers given by hand, so a case decides when an answer
 * arrives and how far the clock has moved. That makes the waiting times of loader and scrolling
 * exact to the millisecond. `openGroup` puts the doubles in place before it creates the list, and
 * returns them as `outside`.
 */
import { Activity, ActivityDetailsTemplate, ActivityStatus } from '@care-core';
import { answer, openCard, requestTo } from '@front-end-library/testing';
import { activity, expectNoRequest, orderConfirmation, setUp, viewsLoaded } from '../testing';
import { ActivitiesGroupComponent } from './activities-group.component';

const status = 'care-activities-group-status';
const noData = 'There is no further data available for this process.';

function openGroup(activities: Activity[], inputs: object = {}) {
  const outside = setUp();
  return {
    ...openCard(ActivitiesGroupComponent, { activities, activityStatus: ActivityStatus.OPEN, ...inputs }),
    outside,
  };
}

describe('care-activities-group', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  // An unreadable date is left out of the label. With three documents and one message the count is
  // 3, not the sum.
  it.each([
    [{}, 'A .', ''],
    [{ numberOfMessages: 1, creationDate: 'unreadable' }, 'A  with course of conversation.', '1'],
    [{ numberOfDocuments: 3, numberOfMessages: 1 }, 'A  with attachment and course of conversation.', '3'],
    [
      { lastUpdatedDate: '2021-03-05', numberOfDocuments: 2, details: 'Internet' },
      'A last update on 05.03.2021 with attachment. Affects: Internet',
      '2',
    ],
  ])('reads %j out as "%s", and counts "%s"', (differences, label, count) => {
    const group = openGroup([activity('A', differences)]);
    expect([group.find('h3 .sr-only')?.textContent, group.text('.count')]).toEqual([label, count]);
  });

  it('keeps the rows whose title or details hold the search term', () => {
    // The search ignores case, looks at both fields, and must cope with a missing title.
    const rows = [activity('Order'), activity('B', { details: 'your order' }), activity('C', { title: undefined })];
    const group = openGroup(rows, { searchTerm: 'ORDER' });

    expect(rows.map(({ integrationId }) => !!group.find(`#header_${integrationId}`))).toEqual([true, true, false]);
  });

  // An answer after 100 ms appears without any loader. One after 700 ms finds the loader up and
  // waits until 1200; one after 2000 ms waits no longer.
  it.each([
    { answered: 100, shown: 100, before: '' },
    { answered: 700, shown: 1200, before: 'STATUS.COMPONENT.LOADING' },
    { answered: 2000, shown: 2000, before: 'STATUS.COMPONENT.LOADING' },
  ])('shows a detail that comes after $answered ms at $shown ms', async ({ answered, shown, before }) => {
    const group = openGroup([activity('A')]);
    group.press('#header_A');
    const load = requestTo('/details/A');
    await viewsLoaded();
    setTimeout(() => load.flush({ orderConfirmation }), answered);

    // For 1200 the clock stops at 1199 and then moves on to 1201, so the change must fall between
    // the two.
    vi.advanceTimersByTime(shown - 1);
    expect([group.text(status), group.find('care-activities-order')]).toEqual([before, null]);
    vi.advanceTimersByTime(2);
    expect(group.find('care-activities-order')).not.toBeNull();
  });

  // A refusal (403) is explained in the row alone, whereas 404 also raises a warning.
  it.each([
    [403, noData, 0],
    [404, 'STATUS.COMPONENT.ERROR', 1],
  ])('explains status %s at once, and for good', (code, text, warnings) => {
    const group = openGroup([activity('A')]);
    group.press('#header_A');

    answer('/details/A', code);
    expect(group.text(status)).toBe(text);
    vi.advanceTimersByTime(2000);

    expect(group.text(status)).toBe(text);
    expect(group.outside.setWarning).toHaveBeenCalledTimes(warnings);
  });

  it.each(['INCIDENT', 'LEAD', 'REPAIR', 'DEFAULT'] as const)('takes an empty answer for a failure: %s', (template) => {
    const group = openGroup([activity('A', { activityDetailsTemplate: ActivityDetailsTemplate[template] })]);
    group.press('#header_A');

    answer('/details/A', {});

    expect(group.text(status)).toBe('STATUS.COMPONENT.ERROR');
  });

  it('has no further data for a template that it does not know', () => {
    const group = openGroup([activity('A', { activityDetailsTemplate: 'NEW' as ActivityDetailsTemplate })]);

    group.press('#header_A');

    expect(group.text(status)).toBe(noData);
    // For an unknown template nothing is asked of the back end.
    expectNoRequest();
  });

  it('opens the row of the address, gives it up for another, and scrolls to each', () => {
    const group = openGroup([activity('A', { title: 'Mobile 0791234567 Order' }), activity('B')], {
      srIntegrationId: 'A',
    });
    // The group looks up its headers in the document, so the element has to be attached for
    // scrolling to find them.
    document.body.append(group.fixture.nativeElement);
    const first = requestTo('/details/A');
    // The wait before the scroll to a row opened by its address.
    vi.advanceTimersByTime(500);

    group.press('#header_B');
    requestTo('/details/B').flush({ orderConfirmation });
    expect([first.cancelled, group.text('li.expanded .row__title')]).toEqual([true, 'B']);
    // Switching rows takes 400 ms of folding plus 500 ms of delay before the scroll.
    vi.advanceTimersByTime(900);
    group.press('#header_B');

    expect(group.find('li.expanded')).toBeNull();
    expect(group.outside.animate.mock.calls.map(([{ anchor }]) => anchor.id)).toEqual(['header_A', 'header_B']);
    // The phone number is cut out of the title, and the spaces on either side of it leave two
    // underscores.
    expect(group.events()).toEqual([
      'open activities accordion mobile__order_Open',
      'open activities accordion b:_Open',
      'close activities accordion b:_Open',
    ]);
  });
});
