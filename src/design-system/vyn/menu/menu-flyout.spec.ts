/*
 * Runs the flyout through opening, closing, presses outside and destruction, on a small page built
 * for each case. The events on the toggle show when its state changes, while display and class of
 * the flyout show how far the movement has come. Time is moved on by hand: 300 ms for a whole
 * movement, 50 ms for the watch on the outside to begin.
 */
import { all, place, usePage } from '../page.testing';
import { MenuFlyout } from './menu-flyout';

usePage();

let widget: MenuFlyout;

function create(attributes = 'data-target="#menu"') {
  place(`<button ${attributes}></button><div id="menu" class="js-flyout"><p></p></div><hr hidden>`);
  const [toggle, flyout, entry] = all('body *');
  const events: string[] = [];
  for (const name of ['opened', 'closed']) toggle.addEventListener(name, () => events.push(name));
  widget = new MenuFlyout(toggle);
  const look = () => [flyout.style.display, flyout.classList.contains('is-open'), flyout.ariaExpanded];
  return { toggle, entry, events, look };
}

afterEach(() => widget.destroy());

it('tells of opening and closing at once, and marks the flyout when it has stopped moving', async () => {
  const { toggle, events, look } = create();

  toggle.click();
  // Already open, so this must not fire a second "opened".
  widget.open();
  expect(look()).toEqual(['block', false, 'true']);
  await vi.advanceTimersByTimeAsync(300);
  expect(look()).toEqual(['block', true, 'true']);

  toggle.click();
  expect(look()).toEqual(['block', true, 'false']);
  await vi.advanceTimersByTimeAsync(300);
  expect(look()).toEqual(['none', false, 'false']);
  expect(events).toEqual(['opened', 'closed']);
});

it('stays when it is opened again while it closes', async () => {
  const { look } = create();

  // Opens, closes and opens before any movement ends; the overtaken closing must not hide the
  // flyout.
  [1, 2, 3].forEach(() => widget.toggle());
  await vi.advanceTimersByTimeAsync(600);

  expect(look()).toEqual(['block', true, 'true']);
});

it.each(['click', 'touchend', 'focusin'])('closes at a %s outside only', async (name) => {
  const { entry, events } = create();
  widget.open();
  await vi.advanceTimersByTimeAsync(50);

  entry.dispatchEvent(new Event(name, { bubbles: true }));
  expect(events).toEqual(['opened']);
  document.body.dispatchEvent(new Event(name, { bubbles: true }));
  expect(events).toEqual(['opened', 'closed']);
});

// A hidden indicator blocks in silence; a missing target is logged once, by the constructor.
it.each([
  { attributes: 'data-target="#menu" data-hidden="hr"', errors: 0 },
  { attributes: '', errors: 1 },
])('does not open with "$attributes"', ({ attributes, errors }) => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  const { toggle, events } = create(attributes);

  toggle.click();

  expect(events).toEqual([]);
  expect(error).toHaveBeenCalledTimes(errors);
});

it('hears nothing after it is destroyed', async () => {
  const { toggle, events } = create();
  widget.open();

  widget.destroy();
  // Long enough for the watch to have begun, had `destroy` not cancelled its timer.
  await vi.advanceTimersByTimeAsync(50);
  toggle.click();
  document.body.click();

  expect(events).toEqual(['opened']);
});
