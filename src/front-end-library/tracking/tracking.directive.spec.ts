/*
 * Checks when the tracking directive sends an event and which action it names. The host component
 * holds clickable elements with and without an action of their own, and a paragraph in view mode
 * inside a card. A mock stands in for the tracking service, and the tests read its calls after
 * clicking or after changing the host's signals.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CardButtonComponent } from '../card/card-button.component';
import { CardState } from '../card/card-state';
import { CardComponent } from '../card/card.component';
import { TrackingDirective } from './tracking.directive';
import { TrackingService } from './tracking.service';

@Component({
  imports: [CardButtonComponent, CardComponent, TrackingDirective],
  template: `
    <button qoxTracking [trackingLabel]="label()" (click)="label.set('new')">tap</button>
    <a qoxTracking>link</a>
    <a qoxTracking trackingAction="open">link that opens</a>
    <qox-card-button qoxTracking />
    <section [attr.inert]="isClosed() || null">
      <qox-card [currentState]="state()">
        <p card-content qoxTracking trackingMode="view"></p>
      </qox-card>
    </section>
  `,
})
class HostComponent {
  /**
   * The button's own click handler sets this to "new" during the same click that is tracked. The
   * event still carries "old", because the directive's input changes only when the template is
   * next checked.
   */
  readonly label = signal('old');
  readonly isClosed = signal(false);
  readonly state = signal<CardState>('INITIAL_LOADING');
}

describe('qoxTracking', () => {
  function create() {
    const trackEvent = vi.fn();
    TestBed.configureTestingModule({
      providers: [provideTranslateService(), { provide: TrackingService, useValue: { trackEvent } }],
    });
    return { fixture: TestBed.createComponent(HostComponent), trackEvent };
  }

  it('sends what was bound when the customer tapped', async () => {
    const { fixture, trackEvent } = create();
    // The first rendering has to be over, or the label would not be bound yet when the click
    // comes.
    await fixture.whenStable();

    fixture.nativeElement.querySelector('button').click();

    expect(trackEvent).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ action: 'button', label: 'old' }));
  });

  it('knows what one does with a link or a button, unless told otherwise', async () => {
    const { fixture, trackEvent } = create();
    await fixture.whenStable();

    // The card button is pressed on the `button` inside it; the click bubbles up to the host
    // element, where the directive listens and goes by the tag. The plain button at the top isn't
    // selected, so three actions are expected.
    fixture.nativeElement.querySelectorAll('a, qox-card-button button').forEach((one: HTMLElement) => one.click());

    expect(trackEvent.mock.calls.map(([{ action }]) => action)).toEqual(['link', 'open', 'button']);
  });

  it('reports a view once, and not before it is seen', async () => {
    const { fixture, trackEvent } = create();
    const { INITIAL_LOADING, DEFAULT, PROCESS_SUCCESS } = CardState;
    const seen: number[] = [];

    for (const [state, isClosed] of [
      [INITIAL_LOADING, false],
      [DEFAULT, true],
      [DEFAULT, false],
      [PROCESS_SUCCESS, false],
      [DEFAULT, false],
    ] as const) {
      fixture.componentInstance.state.set(state);
      fixture.componentInstance.isClosed.set(isClosed);
      await fixture.whenStable();
      seen.push(trackEvent.mock.calls.length);
    }

    // These are running totals, one after each step: nothing while the card loads or its section
    // is inert, one event once both are over, and no further one when the card goes to another
    // state and comes back.
    expect(seen).toEqual([0, 0, 1, 1, 1]);
    expect(trackEvent).toHaveBeenCalledWith(expect.objectContaining({ action: 'view' }));
  });
});
