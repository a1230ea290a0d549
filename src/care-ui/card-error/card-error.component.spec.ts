/*
 * Places two error cards in a small host and takes them from INITIAL_ERROR to PROCESS_ERROR,
 * checking texts, the advised link and the close button on the way. The host keeps the state and
 * the closed flag in signals, so the test steers it from outside and reads the outcome there.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CardState, LocationRef } from '@front-end-library';
import { provideTranslateService } from '@ngx-translate/core';
import { CareCardErrorComponent } from './card-error.component';

/**
 * The advised address carries both placeholders that the card has to fill, {sna} and {rurl}.
 */
const error = { status: 500, error: { advices: [{ url: '/{sna}/help?returnurl={rurl}' }] } };

/**
 * The first error card gets content, a failed response and a listener for closing, the second only
 * the state.
 */
@Component({
  selector: 'care-card',
  imports: [CareCardErrorComponent],
  template: `
    <care-card-error [currentState]="state()" [optionalHttpErrorResponse]="error" (onClose)="closed.set(true)">
      <p initial-error-content>Load again</p>
      <p process-error-content>Order again</p>
    </care-card-error>
    <care-card-error [currentState]="state()" />
  `,
})
class CardComponent {
  readonly error = error;
  readonly state = signal<CardState>('INITIAL_ERROR');
  readonly closed = signal(false);
}

describe('care-card-error', () => {
  it('shows what the card says about its error, completes advised addresses and can be closed', async () => {
    // This address must come back encoded in place of {rurl}: its '?a=1' turns into '%3Fa%3D1'.
    const nativeLocation = { href: 'https://tarvelo.example/?a=1' };
    TestBed.configureTestingModule({
      providers: [provideTranslateService(), { provide: LocationRef, useValue: { nativeLocation } }],
    });
    const fixture = TestBed.createComponent(CardComponent);
    await fixture.whenStable();
    const element: HTMLElement = fixture.nativeElement;
    expect(element.textContent).toContain('Load again');
    expect(element.querySelector('a')?.getAttribute('href')).toBe(
      '/vavavezir/help?returnurl=https%3A%2F%2Ftarvelo.example%2F%3Fa%3D1',
    );

    fixture.componentInstance.state.set(CardState.PROCESS_ERROR);
    // The new state reaches the DOM only with the next rendering, so the texts are read after this
    // wait.
    await fixture.whenStable();
    expect(element.textContent).toContain('Order again');
    expect(element.textContent).not.toContain('Load again');

    const closeButtons = element.querySelectorAll('button');
    expect(closeButtons).toHaveLength(1); // nobody listens to the second error
    closeButtons[0].click();
    // The emitter calls its listener synchronously, so no wait is needed here.
    expect(fixture.componentInstance.closed()).toBe(true);
  });
});
