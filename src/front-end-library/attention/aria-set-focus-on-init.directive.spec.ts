import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CardState } from '../card/card-state';
import { CardComponent } from '../card/card.component';
import { AriaSetFocusOnInitDirective } from './aria-set-focus-on-init.directive';

@Component({
  imports: [AriaSetFocusOnInitDirective, CardComponent],
  template: `
    <qox-card [currentState]="state()">
      <p card-process-start qoxAriaSetFocusOnInit>Read me first</p>
    </qox-card>
  `,
})
class HostComponent {
  readonly state = signal<CardState>('DEFAULT');
}

describe('qoxAriaSetFocusOnInit', () => {
  it('takes the focus each time it is shown', async () => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(HostComponent);
    const focused: (string | null)[] = [];

    for (const state of [CardState.DEFAULT, CardState.PROCESS_START, CardState.SPINNER, CardState.PROCESS_START]) {
      fixture.componentInstance.state.set(state);
      await fixture.whenStable();
      focused.push(document.activeElement?.tagName ?? null);
    }

    expect(focused).toEqual(['BODY', 'P', 'DIV', 'P']);
  });
});
