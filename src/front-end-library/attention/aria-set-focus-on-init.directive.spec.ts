/*
 * Puts the directive on a paragraph inside a real card and watches which element holds the focus.
 * The card is led through several states, so that the paragraph appears, goes and appears again;
 * then the section around it is made inert and opened once more, which must not move the focus.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CardState } from '../card/card-state';
import { CardComponent } from '../card/card.component';
import { AriaSetFocusOnInitDirective } from './aria-set-focus-on-init.directive';

@Component({
  imports: [AriaSetFocusOnInitDirective, CardComponent],
  template: `
    <section [attr.inert]="isClosed() || null">
      <qox-card [currentState]="state()">
        <p card-process-start qoxAriaSetFocusOnInit>Read me first</p>
      </qox-card>
    </section>
  `,
})
class HostComponent {
  /**
   * The template turns false into null, which removes the inert attribute. Written as the text
   * "false" it would still make the section inert.
   */
  readonly isClosed = signal(false);
  readonly state = signal<CardState>('DEFAULT');
}

describe('qoxAriaSetFocusOnInit', () => {
  it('takes the focus each time it is shown, but not when its section was only closed meanwhile', async () => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(HostComponent);
    const focused: (string | null)[] = [];

    for (const state of [CardState.DEFAULT, CardState.PROCESS_START, CardState.SPINNER, CardState.PROCESS_START]) {
      fixture.componentInstance.state.set(state);
      // The directive acts in a hook after rendering, so the focus can be read only once the
      // fixture is stable.
      await fixture.whenStable();
      focused.push(document.activeElement?.tagName ?? null);
    }

    // One entry per state: nothing is focused at first, the paragraph takes the focus in
    // PROCESS_START, loses it to a DIV in SPINNER, and takes it again on its return.
    expect(focused).toEqual(['BODY', 'P', 'DIV', 'P']);

    // Takes the focus off the paragraph; otherwise it would still be there at the end and the last
    // check could not tell whether it had been set again.
    (document.activeElement as HTMLElement).blur();
    for (const isClosed of [true, false]) {
      fixture.componentInstance.isClosed.set(isClosed);
      await fixture.whenStable();
    }
    expect(document.activeElement?.tagName).toBe('BODY');
  });
});
