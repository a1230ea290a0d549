import { ignoreSecondTaps } from './second-tap';

const finger = { pointerType: 'touch', detail: 1 };
const mouse = { pointerType: 'mouse', detail: 2 };
const key = { pointerType: 'touch', detail: 0 };

interface SecondTap {
  after: number;
  x?: number;
  by?: typeof finger;
}

function open(html: string): HTMLElement {
  const page = document.implementation.createHTMLDocument();
  ignoreSecondTaps(page);
  page.body.innerHTML = html;
  return page.body;
}

/** Says whether the control gets to know of it. */
function tap(control: HTMLElement | null, { after, x = 0, by = finger }: SecondTap): boolean {
  const onClick = vi.fn();
  control?.addEventListener('click', onClick);
  for (const type of ['pointerdown', 'click']) {
    const event = new MouseEvent(type, { bubbles: true, cancelable: true, detail: by.detail, clientX: x });
    Object.defineProperties(event, { pointerType: { value: by.pointerType }, timeStamp: { value: 1000 + after } });
    control?.dispatchEvent(event);
  }
  return onClick.mock.calls.length > 0;
}

it.each<[string, string, string | undefined, SecondTap, boolean]>([
  ['a link in its place', 'main', '<a></a>', { after: 300 }, false],
  ['a link in its place, by a mouse', 'main', '<a></a>', { after: 300, by: mouse }, false],
  ['a link in its place, by a key', 'main', '<a></a>', { after: 300, by: key }, true],
  ['the next row, a moment later', 'main', '<button></button>', { after: 500 }, true],
  ['another place', 'main', '<button></button>', { after: 300, x: 50 }, true],
  ['the next step of a card', 'qox-card', '<button></button>', { after: 600 }, false],
  ['the next step of a card, in another place', 'qox-card', '<button></button>', { after: 600, x: 50 }, false],
  ['the next step of a card, once it can be read', 'qox-card', '<button></button>', { after: 700 }, true],
  ['the same button', 'qox-card', undefined, { after: 100 }, true],
])('of two quick taps, the second on %s', (_, area, next, second, counts) => {
  const place = open(`<${area}><button></button></${area}>`).querySelector(area);
  const control = () => place?.querySelector<HTMLElement>('*') ?? null;
  tap(control(), { after: 0 });
  if (place && next) place.innerHTML = next;

  expect(tap(control(), second)).toBe(counts);
});

it('takes the options of a list for one control, and what the list had covered for another', () => {
  const page = open('<div role="listbox"><i></i><b></b></div><button></button>');
  tap(page.querySelector('i'), { after: 0 });

  expect(tap(page.querySelector('b'), { after: 200 })).toBe(true);
  expect(tap(page.querySelector('button'), { after: 400 })).toBe(false);
});

it('takes a button with another label for another button', () => {
  const button = open('<button aria-label="remove 1"></button>').querySelector('button');
  tap(button, { after: 0 });
  button?.setAttribute('aria-label', 'remove 2');

  expect(tap(button, { after: 300 })).toBe(false);
});

it('lets a label tick its box', () => {
  const page = open('<label><span></span><input type="checkbox" /></label>');
  tap(page.querySelector('span'), { after: 0 });

  expect(page.querySelector('input')?.checked).toBe(true);
});
