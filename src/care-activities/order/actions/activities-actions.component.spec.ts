/*
 * Plays the question about an order through the wide bar, with one stub object standing in for
 * both the callback and the URL service. The helper open presses the button before the deferred
 * code has loaded and then waits for it, so these tests also prove that the early click is
 * replayed.
 */
import { CallbackService, UrlService } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { Observable, of, Subject, throwError } from 'rxjs';
import { setUp, viewsLoaded } from '../../testing';
import { ActivitiesActionsComponent } from './activities-actions.component';

const query = 'Query regarding this order';
const confirm = 'Have someone call you now';
const topics = { callbackTopic: 'order', callbackSubtopic: 'status' };
const event = (action: string, label: string) => `${action} activities activities-actions ${label}`;

async function open(differences: object, isAvailable: Observable<boolean>) {
  // Keeps the request pending until a test calls next, which leaves time to press again or to
  // close the dialog.
  const answer = new Subject<object>();
  const outside = {
    isContactAvailable: () => isAvailable,
    requestCallback: vi.fn(() => answer),
    navigateToUrl: vi.fn(),
  };
  setUp({ provide: CallbackService, useValue: outside }, { provide: UrlService, useValue: outside });
  const activityActions = { feedbackLink: '/feedback', ...differences };
  const bar = openCard(ActivitiesActionsComponent, { integrationId: 'A', activityActions });
  // Before the code that answers it has come.
  bar.press(query);
  await viewsLoaded();
  return { ...bar, ...outside, answer };
}

describe('the question about an order', () => {
  it.each([
    ['has no subtopic', { callbackTopic: 'order' }, of(true)],
    ['finds nobody', topics, of(false)],
    ['cannot be checked', topics, throwError(() => ({ status: 500 }))],
  ])('leads to the feedback form when it %s', async (_, differences, isAvailable) => {
    const bar = await open(differences, isAvailable);

    expect(bar.navigateToUrl).toHaveBeenCalledExactlyOnceWith('/feedback');
    // One event comes from the button and one from the redirect. Sorting makes their order
    // irrelevant.
    expect(bar.events().sort()).toEqual([event('link', 'feedback_button'), event('link', 'feedback_link')]);
    expect([bar.find('dialog[open]'), bar.find('care-loader')]).toEqual([null, null]);
  });

  it('asks once for a call to a Swiss mobile number, and tells the outcome although the dialog was closed', async () => {
    const bar = await open(topics, of(true));
    // Not a mobile number, so the first press sends nothing. Of the two presses after the
    // correction, the second meets a request still under way.
    bar.type('input.number', '44 123 45 67');
    bar.press(confirm);
    bar.type('input.number', '79 123 45 67');
    bar.press(confirm);
    bar.press(confirm);
    expect(bar.requestCallback).toHaveBeenCalledExactlyOnceWith('+41791234567', 'order', 'status');

    // The dialog closes while the request is pending. The answer then arrives unseen, and must
    // still be tracked and shown at the next question.
    bar.press('care-close-icon button');
    expect(bar.find('dialog[open]')).toBeNull();
    bar.answer.next({});
    bar.press(query);
    expect(bar.events()).toContain(event('button', 'callback_order_status'));

    // Closing the confirmation forgets the outcome but does not clear the form, so the next
    // question starts with the last number.
    bar.press('Close confirmation');
    bar.press(query);
    expect(bar.find<HTMLInputElement>('dialog[open] input.number')?.value).toBe('79 123 45 67');
  });
});
