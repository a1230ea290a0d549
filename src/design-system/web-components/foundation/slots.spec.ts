import { collectSlottedNodes, watchSlotContent } from './slots';

/** An element that hands what it shows on to an element inside it. */
function nested(content: string) {
  const outer = document.createElement('div');
  outer.innerHTML = content;
  const shadow = outer.attachShadow({ mode: 'open' });
  shadow.innerHTML = '<p>before <slot></slot></p>';
  const inner = shadow.querySelector('p') as HTMLElement;
  inner.attachShadow({ mode: 'open' }).innerHTML = '<slot></slot>';
  return { outer, inner };
}

it('collects what an element shows, through slots within slots', () => {
  const { inner } = nested('<b>bold</b> text');

  expect(collectSlottedNodes(inner).map((node) => node.textContent)).toEqual(['before ', 'bold', ' text']);
  expect(collectSlottedNodes(document.createElement('div'))).toEqual([]);
});

it('reports changed texts and children until it is stopped', async () => {
  const { outer } = nested('<b>bold</b>');
  const changed = vi.fn();
  const stop = watchSlotContent(outer, changed);

  outer.children[0].firstChild?.replaceWith('new');
  await Promise.resolve();
  expect(changed).toHaveBeenCalledExactlyOnceWith();

  stop();
  outer.append('more');
  await Promise.resolve();
  expect(changed).toHaveBeenCalledTimes(1);
});
