/*
 * Renders `qox-card` in small host components and reads the resulting DOM: which slots a state
 * shows, which clicks get through under an agent view, and where the focus lands. Tests that use
 * the first host go through `create`, then move the card on with the `show` it returns. Clicks are
 * logged by the host in `pressed`, so a blocked click shows as a missing entry. The last test sets
 * up its own host, because there a whole card disappears.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CARD_ELEMENTS } from './card-elements';
import { CardAgentView } from './card-options';
import { CardState } from './card-state';

/**
 * Nearly every slot carries a text of its own, so the joined texts tell which slots are rendered.
 * The icon inside the link has no handler: a click on it counts only by bubbling up to the link.
 */
@Component({
  imports: [CARD_ELEMENTS],
  template: `
    <qox-card [currentState]="state()" [agentView]="agentView()">
      <span card-title><button id="switch" (click)="pressed.push('switch')">title</button></span>
      <div card-content>
        <input />
        <span><button id="plain" (click)="pressed.push('plain')">content</button></span>
        <a id="link" href="#" (click)="pressed.push('link')"><i id="inside-link"></i></a>
        <qox-card-button id="kit" (onButtonClick)="pressed.push('kit')" />
      </div>
      <span button-section>buttons</span>
      <span card-footer>footer</span>
      <span card-process-start>start</span>
      <span card-process-choose>choose</span>
      <span card-process-check>check</span>
      <span card-process-for-success>
        success <qox-card-process-state id="outcome" (onClose)="pressed.push('close')" />
      </span>
      <span card-process-for-warning>warning</span>
      <span card-error>error <qox-card-button id="kit-in-error" (onButtonClick)="pressed.push('kit-in-error')" /></span>
      <qox-card-agent-info>agent</qox-card-agent-info>
    </qox-card>
  `,
})
class HostComponent {
  readonly state = signal<CardState | null | undefined>(undefined);
  readonly agentView = signal<CardAgentView | undefined>(undefined);
  readonly pressed: string[] = [];
}

/**
 * Three cards in a row, where the button in the middle one removes its own card. A neighbour on
 * both sides makes it matter which card gets the focus.
 */
@Component({
  imports: [CARD_ELEMENTS],
  template: `
    <qox-card><span card-content>before</span></qox-card>
    @if (isNeeded()) {
      <qox-card><button card-content (click)="isNeeded.set(false)">close</button></qox-card>
    }
    <qox-card><span card-content>next</span></qox-card>
  `,
})
class PassingCardComponent {
  readonly isNeeded = signal(true);
}

describe('qox-card', () => {
  async function create(state?: CardState | null, agentView?: CardAgentView) {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(HostComponent);
    const element: HTMLElement = fixture.nativeElement;
    // Waits until the fixture is stable, so that the card's effects and its after-render focus
    // work are done before a test looks.
    const show = async (next?: CardState | null) => {
      fixture.componentInstance.state.set(next);
      await fixture.whenStable();
    };
    fixture.componentInstance.agentView.set(agentView);
    await show(state);
    return { element, show, pressed: fixture.componentInstance.pressed };
  }

  // No translations are loaded, so the waiting text appears as its bare key.
  it.each([
    [undefined, 'title content buttons footer'],
    [null, 'title content buttons footer'],
    [CardState.DEFAULT, 'title content buttons footer'],
    [CardState.DISABLED, 'title content footer'],
    [CardState.INITIAL_LOADING, 'title SCREEN_READER.LOADING_PLEASE_WAIT'],
    [CardState.SPINNER, 'title content buttons SCREEN_READER.LOADING_PLEASE_WAIT footer'],
    [CardState.INITIAL_ERROR, 'title error'],
    [CardState.PROCESS_ERROR, 'title error'],
    [CardState.PROCESS_START, 'title start'],
    [CardState.PROCESS_CHOOSE, 'title choose'],
    [CardState.PROCESS_CHECK, 'title check'],
    [CardState.PROCESS_SUCCESS, 'title success'],
    [CardState.PROCESS_WARNING, 'title warning'],
  ])('shows in state %s: %s', async (state, texts) => {
    const { element } = await create(state);

    // `querySelectorAll` returns matches in document order, whatever the order of the selectors,
    // so the expected texts also fix the order on screen.
    const parts = [
      ...element.querySelectorAll(
        '.title-section, .body-section fieldset > *, .body-section > :not(fieldset), .footer-section',
      ),
    ];
    // A part that is rendered but empty would leave a double space and fail the comparison.
    expect(parts.map((part) => part.textContent.trim()).join(' ')).toBe(texts);
  });

  it('keeps what was typed while the card shows something else', async () => {
    const { element, show } = await create(CardState.DEFAULT);
    const field = element.querySelector('input') as HTMLInputElement;
    // Set on the element and bound to nothing, so a newly created field would come back empty.
    field.value = 'typed';

    await show(CardState.SPINNER);
    expect(element.contains(field)).toBe(true);
    await show(CardState.PROCESS_SUCCESS);
    expect(element.contains(field)).toBe(false);
    await show(CardState.DEFAULT);
    // `toBe` compares identity: the very same node must return, not an equal copy.
    expect(element.querySelector('input')).toBe(field);
    expect(field.value).toBe('typed');
  });

  // In order of pressing. "link" stands twice, once for the link itself and once for the icon in
  // it.
  const everything = ['switch', 'plain', 'link', 'link', 'kit', 'kit-in-error', 'close'];

  // In the last row the title's button and the outcome's close button still work, while the
  // content, the link and the button in the error slot are dead.
  it.each([
    [undefined, false, everything],
    ['SHOW_AGENT_INFO', true, everything],
    ['SHOW_AGENT_INFO_AND_DISABLE_BUTTONS', true, ['switch', 'close']],
  ] as const)('under agent view %s tells agents (%s) and lets press %o', async (agentView, hasAgentInfo, usable) => {
    const { element, show, pressed } = await create(CardState.DEFAULT, agentView);
    // A selector that finds nothing is skipped without an error; the gap then shows in `pressed`.
    const press = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();

    ['#switch', '#plain', '#link', '#inside-link', '#kit button'].forEach(press);
    // The error and outcome buttons can be pressed only in a state that shows their slots, hence
    // the changes of state between the presses.
    await show(CardState.PROCESS_ERROR);
    press('#kit-in-error button');
    await show(CardState.PROCESS_SUCCESS);
    press('#outcome button');

    expect(pressed).toEqual(usable);
    expect(element.textContent.includes('agent')).toBe(hasAgentInfo);
  });

  it('keeps the focus in the card when the pressed button goes', async () => {
    const { element, show } = await create(CardState.DEFAULT);
    document.body.append(element);
    // The card moves the focus only if it was inside when the state changed, so the button must
    // hold it first.
    element.querySelector<HTMLElement>('#plain')?.focus();

    await show(CardState.PROCESS_CHECK);

    expect(document.activeElement).toBe(element.querySelector('.body-section'));
  });

  it('leaves the focus to the next card when the pressed button takes the whole card away', async () => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(PassingCardComponent);
    const element: HTMLElement = fixture.nativeElement;
    document.body.append(element);
    await fixture.whenStable();

    // `click()` alone does not move the focus, and the card takes the focused element for the
    // pressed one.
    element.querySelector('button')?.focus();
    element.querySelector('button')?.click();
    await fixture.whenStable();

    // The removed card's body had index 1 of three; among the two that remain, index 1 is the card
    // "next".
    expect(document.activeElement?.textContent).toBe('next');
  });
});
