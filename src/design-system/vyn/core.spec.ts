/*
 * Exercises the shared helpers below the widgets: the start by attribute, the ready signal, the
 * element wrapper, visibility and text measurement, key characters and browser detection. Layout
 * and loading state are replaced by spies where a test needs a certain answer.
 */
import { DomElement } from './dom-element';
import { isHidden, textWidth } from './dom-functions';
import { getKeyValue } from './inputs';
import { place, the, usePage } from './page.testing';
import { internetExplorerOrEdgeVersion, onDocumentReady, searchAndInitialize } from './utils';

usePage();

it('starts only what is marked exactly, on the element or on its holder', () => {
  place(`<p data-init="auto"><b id="a"></b></p><b id="b" data-init="auto"></b><b data-init="Auto"></b>`);
  const started: string[] = [];

  searchAndInitialize('b', ({ id }) => started.push(id));
  // The third argument moves the check to another element. The first call starts only "b", since
  // "Auto" differs in case and "a" has no attribute of its own; this call asks the parents, and
  // only that of "a" is marked.
  searchAndInitialize(
    'b',
    ({ id }) => started.push(id),
    ({ parentElement }) => parentElement,
  );

  expect(started).toEqual(['b', 'a']);
});

it('tells once that a loading document is ready', () => {
  vi.spyOn(document, 'readyState', 'get').mockReturnValue('loading');
  const ready = vi.fn();
  onDocumentReady(ready);
  expect(ready).not.toHaveBeenCalled();

  document.dispatchEvent(new Event('DOMContentLoaded'));
  // Both events reach the page, yet the callback may run for only one of them.
  window.dispatchEvent(new Event('load'));
  expect(ready).toHaveBeenCalledOnce();
});

it('places wrappers around and beside each other, and refuses what it cannot place', () => {
  const inner = new DomElement('b');
  expect(() => inner.insertAfter(new DomElement('i'))).toThrow('Element is not attached');
  expect(() => inner.appendChild(document.body as never)).toThrow('Only other DomElements can be added as children');

  const outer = new DomElement('div').appendChild(inner);
  // Each call returns `inner`, not its argument, so the siblings go around `b`: first `i b`, then
  // `i b u`, and at last `p` takes the place of `b` and holds it.
  inner.insertBefore(new DomElement('i')).insertAfter(new DomElement('u')).wrapWithElement(new DomElement('p'));
  expect(outer.innerHtml).toBe('<i></i><p><b></b></p><u></u>');
});

it('finds a hidden ancestor only when asked to look deep', () => {
  place('<p style="display: none"><b></b></p>');
  const inner = the('b');

  // The computed `display` of a child does not become "none" through its parent, so only the deep
  // search finds this.
  expect([isHidden(inner), isHidden(inner, true)]).toEqual([false, true]);
});

it('measures markup as text', () => {
  // The width becomes the number of characters. Five can result only if `<img>` stayed text;
  // parsed as markup it would leave no text at all.
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockImplementation(function (this: HTMLElement) {
    return this.textContent.length;
  });

  expect(textWidth('<img>', '16px serif')).toBe(5);
});

it('knows the characters of keys', () => {
  // The numbers are key codes, not character codes: 97 gives "1" here, although it is the
  // character code of "a".
  expect([97, 65, 48, 13, 106].map(getKeyValue)).toEqual(['1', 'a', '0', '', '']);
});

it.each([
  ['Mozilla/5.0 Edge/18.17763', 18],
  ['Mozilla/5.0 (MSIE 10.0; Trident/6.0)', 10],
  ['Mozilla/5.0 (Trident/7.0; rv:11.0)', 11],
  ['Mozilla/5.0 (Linux) Mobile', 0],
])('reads the legacy version of %s', (userAgent, version) => {
  expect(internetExplorerOrEdgeVersion(userAgent)).toBe(version);
});
