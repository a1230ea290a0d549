/*
 * Opens the survey in a card with the English texts and checks what the customer's ticks turn
 * into. Whichever way the survey ends, one analytics event and one closing signal must come out.
 * The order of the reasons is pinned by fixing the random number.
 */
import { TestBed } from '@angular/core/testing';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import texts from '../texts/en.json';
import { CancelFeedbackSurveyComponent } from './cancel-feedback-survey.component';

describe('care-cancel-feedback-survey', () => {
  function open() {
    TestBed.configureTestingModule({ providers: [provideCardSurroundings(texts)] });
    return openCard(CancelFeedbackSurveyComponent, {
      cancelStep: 'SOME_STEP',
      location: 'tile-some',
      cancelFeedbackDescriptionTextQuery: 'PROFILE.CONTACT_DETAILS.USE_CASE.CANCEL_FEEDBACK_DESCRIPTION',
    });
  }

  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['Submit answer', 'button tile-some my-data lost:n,complicated:y,later:n,others:y,step:some_step'],
    ['care-close-icon button', 'close-survey tile-some my-data close,step:some_step'],
  ])('ends by "%s" with one event', (control, event) => {
    const survey = open();
    const closed = vi.fn();
    (survey.fixture.componentInstance as CancelFeedbackSurveyComponent).feedbackClosed.subscribe(closed);

    ['Other reasons', 'I will continue with it later', 'It is too complicated'].forEach(survey.press);
    // The second press unticks the box, hence `later:n`. The event names the reasons in a fixed
    // order, not in that of the presses.
    survey.press('I will continue with it later');
    survey.press(control);

    expect(survey.events()).toEqual([event]);
    expect(closed).toHaveBeenCalledOnce();
  });

  it.each([
    [0.1, /complicated .* later .* different Other reasons$/],
    [0.9, /later .* different .* complicated Other reasons$/],
  ])('orders its reasons by chance (%d), the other ones last', (chance, order) => {
    // Must precede `open`, as the order is drawn at creation. With 0.1 the shuffle swaps places 2
    // and 0, then 1 and 0: lost, complicated, later ends as complicated, later, lost.
    vi.spyOn(Math, 'random').mockReturnValue(chance);
    expect(open().text('fieldset')).toMatch(order);
  });
});
