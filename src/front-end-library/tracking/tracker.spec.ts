/*
 * Checks how a tracker set on a card supplies location and category to the tracking elements
 * inside, and which card states report themselves. A host component binds the tracker, the tests
 * press, type and change inputs through the card helper, and the recorded events come back as
 * strings.
 */
import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CARD_ELEMENTS } from '../card/card-elements';
import { CardState } from '../card/card-state';
import { openCard, provideCardSurroundings } from '../testing';
import { injectTracker } from './tracker';

@Component({
  imports: [CARD_ELEMENTS],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="state()">
      <div card-content>
        <button qoxTracking trackingLabel="plain">Plain</button>
        <button qoxTracking trackingLabel="own" trackingLocation="elsewhere">Own</button>
        <label>Name <input (change)="tracker.track('field', 'name', 'selfCared')" /></label>
      </div>
      <qox-card-process-state card-process-for-success />
      <qox-card-error card-error tracked />
    </qox-card>
  `,
})
class LightComponent {
  readonly state = input<CardState>();
  readonly category = input('home');
  /**
   * The category goes in as a signal, not as its value, so each event reads it when it is sent:
   * "home" before the input changes, "garden" after.
   */
  readonly tracker = injectTracker('tile-light', this.category);
}

describe('a tracker', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideCardSurroundings()] }));

  it('gives place and category to the elements that name none', () => {
    const card = openCard(LightComponent);
    card.press('Plain');
    card.setInputs({ category: 'garden' });
    card.press('Own');
    // The field is found by the text of its label. Typing also dispatches `change`, whose handler
    // calls the tracker directly, without a tracking element.
    card.type('Name', 'Porch');

    expect(card.events()).toEqual([
      'button tile-light home plain',
      'button elsewhere garden own',
      'field tile-light garden name selfCared',
    ]);
  });

  it('serves only those steps and errors that are marked as tracked', () => {
    const card = openCard(LightComponent, { state: CardState.PROCESS_SUCCESS });
    card.setInputs({ state: CardState.PROCESS_ERROR });

    // The success step has no `tracked`, so passing through it leaves no event; the error that
    // follows does.
    expect(card.events()).toEqual(['view tile-light home process-error']);
  });
});
