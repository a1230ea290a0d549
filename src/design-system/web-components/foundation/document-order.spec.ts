import { byDocumentOrder, findAncestorOrSelf } from './document-order';

it('sorts siblings as they stand in the document', () => {
  const list = document.createElement('ul');
  list.innerHTML = '<li>1</li><li>2</li><li>3</li>';
  const [first, second, third] = list.children;

  expect([third, first, second].sort(byDocumentOrder)).toEqual([first, second, third]);
});

it('looks for an ancestor within its own tree only', () => {
  const host = document.createElement('div');
  const shadow = host.attachShadow({ mode: 'open' });
  shadow.innerHTML = '<section><button></button></section>';
  const [section, button] = shadow.querySelectorAll('*');

  expect(findAncestorOrSelf(button, button)).toBe(button);
  expect(findAncestorOrSelf(button, 'section')).toBe(section);
  expect(findAncestorOrSelf(button, 'div')).toBeUndefined();
  expect(findAncestorOrSelf(button, host)).toBeUndefined();
});
