/*
 * Opens a page whose address asks for the use case blockSim and follows which elements carry the
 * spot-light class as time passes. Three elements compete: one with another use case and two
 * nested ones with the right use case, which share a loading state.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { CardState } from '../card/card-state';
import { CardSpotLightDirective } from './card-spot-light.directive';

@Component({
  imports: [CardSpotLightDirective],
  template: `
    <section id="other" qoxCardSpotLight useCase="viewPuk"></section>
    <section id="outer" qoxCardSpotLight useCase="blockSim" [currentState]="state()">
      <div id="inner" qoxCardSpotLight useCase="blockSim" [currentState]="state()"></div>
    </section>
  `,
})
class PageComponent {
  readonly state = signal<CardState>('INITIAL_LOADING');
}

describe('qoxCardSpotLight', () => {
  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  it('highlights the first element of the use case, once and when it has loaded', async () => {
    TestBed.configureTestingModule({ providers: [provideRouter([{ path: '**', children: [] }])] });
    // The navigation comes before the page is created, since the service reads the use case from
    // the router's current state.
    await TestBed.inject(Router).navigateByUrl('/page?useCase=blockSim');
    const fixture = TestBed.createComponent(PageComponent);
    const highlightedAfter = async (ms: number) => {
      await vi.advanceTimersByTimeAsync(ms);
      return [...fixture.nativeElement.querySelectorAll('.spot-light')].map(({ id }) => id);
    };

    // Both blockSim elements are still loading, and the other one, which has no state, names a
    // different use case.
    expect(await highlightedAfter(1)).toEqual([]);
    fixture.componentInstance.state.set(CardState.DEFAULT);
    // The outer element comes first and uses up the navigation, so the inner one gets nothing.
    // 4990 ms is just short of the 5000 that a highlight lasts.
    expect(await highlightedAfter(4990)).toEqual(['outer']);
    // Together 5090 ms have passed, so the timer has ended the highlight.
    expect(await highlightedAfter(100)).toEqual([]);
    // A further state lets the directive check again, but this navigation has had its highlight.
    fixture.componentInstance.state.set(CardState.PROCESS_START);
    expect(await highlightedAfter(100)).toEqual([]);
  });
});
