import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CardState } from '../card/card-state';
import { CardComponent } from '../card/card.component';
import { TrackingDirective } from './tracking.directive';
import { TrackingService } from './tracking.service';

@Component({
  imports: [CardComponent, TrackingDirective],
  template: `
    <button qoxTracking trackingAction="button" [trackingLabel]="label()" (click)="label.set('new')">tap</button>
    <qox-card [currentState]="state()">
      <p card-content qoxTracking trackingMode="view" trackingAction="seen"></p>
    </qox-card>
  `,
})
class HostComponent {
  readonly label = signal('old');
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
    await fixture.whenStable();

    fixture.nativeElement.querySelector('button').click();

    expect(trackEvent).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ action: 'button', label: 'old' }));
  });

  it('reports a view once, and not before it is seen', async () => {
    const { fixture, trackEvent } = create();
    const seen: number[] = [];

    for (const state of [CardState.INITIAL_LOADING, CardState.DEFAULT, CardState.PROCESS_SUCCESS, CardState.DEFAULT]) {
      fixture.componentInstance.state.set(state);
      await fixture.whenStable();
      seen.push(trackEvent.mock.calls.length);
    }

    expect(seen).toEqual([0, 1, 1, 1]);
  });
});
