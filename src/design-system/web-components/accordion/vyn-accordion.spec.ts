import { place } from '../foundation/place.testing';

type Method = 'toggle' | 'open' | 'close' | 'openAll' | 'closeAll';
type Accordion = Record<Method, (index?: number) => Promise<void>>;

const item = (attributes = '') =>
  `<div><vyn-accordion-item ${attributes}>
    <vyn-accordion-item-header></vyn-accordion-item-header><vyn-accordion-item-body></vyn-accordion-item-body>
  </vyn-accordion-item></div>`;

const openItems = (accordion: Element) =>
  [...accordion.querySelectorAll('vyn-accordion-item')].flatMap((one, at) =>
    one.getAttribute('open') === 'true' ? [at] : [],
  );

it.each<[attributes: string, method: Method, index: number | undefined, open: number[]]>([
  ['', 'toggle', 2, [2]],
  ['', 'toggle', 1, []],
  ['', 'open', 1, [1]],
  ['', 'close', 0, []],
  ['', 'openAll', undefined, [1]],
  ['keep-open', 'open', 2, [1, 2]],
  ['keep-open', 'open', 7, [1]],
  ['keep-open', 'openAll', undefined, [0, 1, 2]],
  ['keep-open', 'closeAll', undefined, []],
])('<%s> with the second item open: %s(%s) leaves %j open', async (attributes, method, index, open) => {
  const items = item('open="false"') + item('open') + item();
  const accordion = await place<Accordion>(`<vyn-accordion ${attributes}>${items}</vyn-accordion>`);

  await accordion[method](index);

  expect(openItems(accordion)).toEqual(open);
});

it('takes in an item that comes later', async () => {
  const accordion = await place(`<vyn-accordion arrow-position="left">${item('open')}</vyn-accordion>`);
  accordion.insertAdjacentHTML('afterbegin', item());
  const [header, body] = accordion.querySelectorAll<HTMLElement>('vyn-accordion-item > *');
  await vi.waitFor(() => expect(header.parentElement?.className).toContain('hydrated'));

  header.click();

  await vi.waitFor(() => expect(body.getAttribute('aria-expanded')).toBe('true'));
  expect(openItems(accordion)).toEqual([0]);
  expect(header.getAttribute('arrow-position')).toBe('left');
});
