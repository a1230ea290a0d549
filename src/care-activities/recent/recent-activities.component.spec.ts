/*
 * Checks the dashboard card against a faked back end and clock: what it shows, where a click
 * leads, what is tracked and how a failure ends.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { CardState } from '@front-end-library';
import { answer, openCard, requestTo } from '@front-end-library/testing';
import { activity, setUp } from '../testing';
import { RecentActivitiesComponent } from './recent-activities.component';

/**
 * Follows the order in which the component names the statuses, because the service joins them
 * unsorted.
 */
const list = 'status=Empty,Completed,Open,In Progress';

describe('care-recent-activities', () => {
  // The clock must be faked before a card is opened, since the component starts its timer while it
  // is created.
  beforeEach(() => {
    vi.useFakeTimers();
    setUp();
  });
  afterEach(() => vi.useRealTimers());

  it('leads to the first three activities, after a moment of skeleton', () => {
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigateByUrl').mockResolvedValue(true);
    const card = openCard(RecentActivitiesComponent);
    requestTo(list).flush({ activities: ['A', 'B', 'C', 'D'].map((id) => activity(id)) });
    expect(card.text()).toBe('');

    // The answer has already arrived, yet the text stays empty until this time has passed.
    vi.advanceTimersByTime(500);
    card.press('15.01.2030 B');

    expect(card.text()).toBe('15.01.2030 A 15.01.2030 B 15.01.2030 C');
    expect(String(navigate.mock.calls[0][0])).toBe('/activities/B');
    expect(card.events()).toEqual(['link dashboard my-activites entry-2']);
  });

  it('does not take a failure for an empty list', () => {
    const card = openCard(RecentActivitiesComponent);

    answer(list, 500);
    vi.advanceTimersByTime(500);

    expect(card.state()).toBe(CardState.INITIAL_ERROR);
  });
});
