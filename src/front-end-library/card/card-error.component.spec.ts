/*
 * Creates the error part of a card on its own, with inputs given by name, and checks what it
 * shows. No translations are loaded, so the expected texts are the translation keys themselves.
 * The cases cover which message wins, how markup and advised links are treated, and how closing
 * behaves.
 */
import { inputBinding, outputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { escapeMarkup } from '../texts/escape-markup';
import { CardErrorComponent } from './card-error.component';
import { CardState } from './card-state';

describe('qox-card-error', () => {
  // Each input becomes a binding to a fixed value, so a test sets everything up front and gets the
  // rendered host element back.
  async function create(inputs: Record<string, unknown>, onClose = vi.fn()) {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(CardErrorComponent, {
      bindings: [
        ...Object.entries(inputs).map(([name, value]) => inputBinding(name, () => value)),
        outputBinding('onClose', onClose),
      ],
    });
    await fixture.whenStable();
    return fixture.nativeElement as HTMLElement;
  }

  const { INITIAL_ERROR, PROCESS_ERROR, DEFAULT } = CardState;
  const forbidden = { status: 403, error: null };

  // The rows show the order of precedence. A refusal replaces the general text, asTile replaces
  // even the refusal, and a message of its own wins over a refusal, but only in PROCESS_ERROR:
  // after a failed first load it is ignored.
  it.each([
    [{ currentState: DEFAULT }, ''],
    [{ currentState: INITIAL_ERROR }, 'SHARED_FRONTEND.CARD.INITIAL_ERROR'],
    [{ currentState: INITIAL_ERROR, optionalProcessErrorMessage: 'No.' }, 'SHARED_FRONTEND.CARD.INITIAL_ERROR'],
    [
      { currentState: INITIAL_ERROR, optionalHttpErrorResponse: forbidden },
      'SHARED_FRONTEND.CARD.NOT_AUTHORIZED.DESCRIPTION',
    ],
    [
      { currentState: INITIAL_ERROR, optionalHttpErrorResponse: forbidden, asTile: true },
      'SHARED_FRONTEND.CARD.ERROR_TILE',
    ],
    [{ currentState: PROCESS_ERROR }, 'SHARED_FRONTEND.CARD.PROCESS_ERROR'],
    [
      { currentState: PROCESS_ERROR, optionalHttpErrorResponse: forbidden },
      'SHARED_FRONTEND.CARD.NOT_AUTHORIZED.DESCRIPTION',
    ],
    [{ currentState: PROCESS_ERROR, optionalHttpErrorResponse: forbidden, optionalProcessErrorMessage: 'No.' }, 'No.'],
  ])('says for %o: %s', async (inputs, text) => {
    const element = await create(inputs);

    expect(element.textContent.trim()).toBe(text);
  });

  it('takes a message as markup, without what could run', async () => {
    const element = await create({
      currentState: PROCESS_ERROR,
      optionalProcessErrorMessage: 'One<br>two<img src="x" onerror="alert(1)"><script>alert(1)</script>',
    });

    // Harmless markup such as the line break stays, while the onerror attribute and the whole
    // script element are gone.
    expect(element.querySelector('p')?.innerHTML).toBe('One<br>two<img src="x">');
  });

  it('shows what somebody typed as it was typed', async () => {
    const name = `<b>Tom</b> & "O'Neil"`;
    const element = await create({
      currentState: PROCESS_ERROR,
      optionalProcessErrorMessage: `<i>${escapeMarkup(name)}</i>`,
    });

    // Reading innerHTML writes angle brackets and the ampersand as entities but leaves quotes in
    // text alone. The typed b tag is therefore text here and not an element.
    expect(element.querySelector('i')?.innerHTML).toBe(`&lt;b&gt;Tom&lt;/b&gt; &amp; "O'Neil"`);
  });

  it('links what the back end advises and ignores anything else', async () => {
    // Four kinds of entries: a complete one, one without a label, one without an address, and
    // null. Only the first two can become links.
    const advices = [
      { label: 'Help', url: '/{sna}/help' },
      { url: 'javascript:alert(1)' },
      { label: 'no address' },
      null,
    ];
    const element = await create({
      currentState: INITIAL_ERROR,
      optionalHttpErrorResponse: { status: 500, error: { advices } },
      adviceUrlFilter: (url: string) => url.replace('{sna}', 'online'),
    });

    const links = [...element.querySelectorAll('a')].map((link) => [link.textContent, link.getAttribute('href')]);
    // The filter fills in the placeholder of the first address. The second has no label and gets
    // the general text, and the framework puts "unsafe:" before its javascript address, so that it
    // does not run.
    expect(links).toEqual([
      ['Help', '/online/help'],
      ['SHARED_FRONTEND.CARD.ADVICE', 'unsafe:javascript:alert(1)'],
    ]);
  });

  it('closes without a word to the card around it', async () => {
    const onClose = vi.fn();
    const onCardClick = vi.fn();
    const element = await create({ currentState: PROCESS_ERROR }, onClose);
    // The listener sits on the host, which a click on the inner button would reach by bubbling if
    // nothing stopped it.
    element.addEventListener('click', onCardClick);

    element.querySelector('button')?.click();

    expect(onClose).toHaveBeenCalledOnce();
    expect(onCardClick).not.toHaveBeenCalled();
  });

  it('has no close icon where nobody listens', async () => {
    // Closing is on by default, so it has to be switched off explicitly.
    const element = await create({ currentState: INITIAL_ERROR, closable: false });

    expect(element.querySelector('button')).toBeNull();
  });
});
