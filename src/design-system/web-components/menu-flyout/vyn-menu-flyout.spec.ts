import { inside, place } from '../foundation/place.testing';

interface Flyout {
  direction: string;
  displayChangeCallback: unknown;
  open(): Promise<void>;
}

async function placeFlyout(attributes = '') {
  const markup = `<vyn-menu-flyout ${attributes}>
    <vyn-menu-flyout-toggle><span>More</span></vyn-menu-flyout-toggle>
    <vyn-menu-flyout-list>
      <vyn-menu-flyout-list-item href="#keep">Keep</vyn-menu-flyout-list-item>
      <vyn-menu-flyout-list-item disabled>Delete</vyn-menu-flyout-list-item>
    </vyn-menu-flyout-list>
  </vyn-menu-flyout>`;
  const displays: string[] = [];
  const flyout = await place<Flyout>(markup, { displayChangeCallback: (display: string) => displays.push(display) });
  const [toggle, , , entry, disabledEntry] = flyout.querySelectorAll<HTMLElement>('*');
  const reaches = (...expected: string[]) => vi.waitFor(() => expect(displays).toEqual(expected));
  return { flyout, toggle, entry, disabledEntry, displays, reaches };
}

it('opens once for two quick clicks, stays for a click inside and closes for one outside', async () => {
  const { toggle, entry, displays, reaches } = await placeFlyout();

  toggle.click();
  toggle.click();
  await reaches('opening', 'open');
  entry.click();
  expect(displays.at(-1)).toBe('open');

  document.body.click();
  await reaches('opening', 'open', 'closing', 'closed');
});

it('opens once for a key that is held down', async () => {
  const { toggle, displays, reaches } = await placeFlyout();
  const hold = (repeat: boolean) => toggle.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', repeat }));

  hold(false);
  await reaches('opening', 'open');
  hold(true);

  expect(displays.at(-1)).toBe('open');
});

it('closes on a click on an entry when told to, while nobody hears of one on a disabled entry', async () => {
  const { flyout, entry, disabledEntry, displays } = await placeFlyout('close-on-click');
  const heard = vi.fn();
  disabledEntry.addEventListener('click', heard);
  await flyout.open();

  disabledEntry.click();
  expect([displays.at(-1), heard.mock.calls]).toEqual(['open', []]);
  entry.click();
  expect(displays.at(-1)).toBe('closing');
});

it('closes when the focus leaves it, and lets it go', async () => {
  const { flyout, toggle, entry, reaches } = await placeFlyout();
  const outside = document.createElement('button');
  flyout.after(outside);
  await flyout.open();

  inside(toggle, 'button').focus();
  inside(entry, 'a').focus();
  outside.focus();
  await reaches('opening', 'open', 'closing', 'closed');
  expect(document.activeElement).toBe(outside);
});

it('closes and opens again for a new direction', async () => {
  const { flyout, reaches } = await placeFlyout();
  await flyout.open();

  flyout.direction = 'bottom-left';

  await reaches('opening', 'open', 'closing', 'closed', 'opening', 'open');
});
