/*
 * Checks the order of events, the backdrop, an early end and the touch lock of the dialog, with
 * time moved on by hand.
 */
import { KEY_ESCAPE } from '../inputs';
import { hit, place, the, usePage } from '../page.testing';
import { Modal } from './modal';

usePage();

let modal: Modal;
let events: string[];

beforeEach(() => {
  modal = new Modal(
    place(
      '<div id="ask"><p class="modal__body"></p></div><b class="modal-trigger" href="ask"></b><i class="modal-trigger" href="#ask"></i>',
    ),
  );
  events = [];
  for (const name of ['opened', 'closed', 'cancelled']) {
    // Records whether the dialog still had its open class when the event fired: "cancelled" comes
    // before the class goes, "closed" after.
    modal.addEventListener(name, () => events.push(modal.hasClass('modal--open') ? `${name} (open)` : name));
  }
});
afterEach(() => modal.destroy());

function click(selector: string): void {
  the(selector).click();
  vi.advanceTimersByTime(50);
}

it('opens from a trigger with its bare id, and tells each step in its place', () => {
  // Its `href` has a leading `#` and does not equal the id, so nothing opens and Escape is not
  // heard.
  click('i');
  hit(document, KEY_ESCAPE);
  click('b');
  modal.close();
  click('b');
  modal.destroy();
  click('b');

  expect(events).toEqual(['opened (open)', 'closed', 'opened (open)', 'cancelled (open)']);
});

it('keeps the backdrop of an opening that follows an end at once', () => {
  click('b');
  modal.close();
  click('b');
  // Well past the 300 ms after which the first end would have removed the backdrop.
  vi.advanceTimersByTime(1000);

  expect(the('.backdrop').className).toContain('backdrop--open');
});

it('stays closed when it is ended while it opens', () => {
  modal.open();
  modal.cancel();
  vi.advanceTimersByTime(1000);

  expect([events, document.querySelector('.backdrop')]).toEqual([['cancelled'], null]);
});

it('lets a finger scroll only a body that has more to show, while it is open', () => {
  const scrolls = () => the('p').dispatchEvent(new Event('touchmove', { bubbles: true, cancelable: true }));
  click('b');
  // False means that the default action, the scroll, was prevented.
  expect(scrolls()).toBe(false);
  vi.spyOn(the('p'), 'scrollHeight', 'get').mockReturnValueOnce(500);
  expect(scrolls()).toBe(true);
  modal.close();
  // The mocked height was used up by the call above; here the released lock lets the move through.
  expect(scrolls()).toBe(true);
});
