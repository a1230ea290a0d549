/*
 * Places three tabs in a page and checks which one is open and what the page hears of it. Both
 * tests wait with `shows` between their steps, because a selection is drawn some time after it is
 * made.
 */
import { inside, place } from '../foundation/place.testing';

async function placeTabs(second = '') {
  const changeCallback = vi.fn();
  const tabs = await place<{ changeCallback: unknown }>(
    `<vyn-tabs>
      <vyn-tabs-item label="Mobile"></vyn-tabs-item>
      <vyn-tabs-item label="Internet" ${second}></vyn-tabs-item>
      <vyn-tabs-item label="TV"></vyn-tabs-item>
    </vyn-tabs>`,
    { changeCallback },
  );
  const items = [...tabs.children];
  const shows = (label: string) =>
    vi.waitFor(() => {
      // The button and the panels must agree: one selected button with this label, and this panel
      // alone open.
      expect(inside(tabs, '[aria-selected=true]').title).toBe(label);
      const open = [...tabs.children].filter((item) => inside(item, 'div').matches('.selected'));
      expect(open.map((item) => item.getAttribute('label'))).toEqual([label]);
    });
  return { tabs, items, shows, changeCallback };
}

it.each([
  ['', 'Mobile'],
  ['selected', 'Internet'],
])('starts without a word to the page: second tab <%s> shows %s', async (second, label) => {
  const { shows, changeCallback } = await placeTabs(second);

  await shows(label);
  expect(changeCallback).not.toHaveBeenCalled();
});

it('reports each new selection once, whether by click, by the page or because the tab is gone', async () => {
  const { tabs, items, shows, changeCallback } = await placeTabs();
  await shows('Mobile');

  inside(tabs, '[title=Internet]').click();
  // The second click selects the element that is already selected, so the callback stays silent
  // and Internet is listed once below.
  inside(tabs, '[title=Internet]').click();
  await shows('Internet');
  Object.assign(items[2], { selected: true });
  await shows('TV');
  // TV is selected when it goes, so the first tab takes over, and that counts as a reported
  // change.
  items[2].remove();
  await shows('Mobile');

  expect(changeCallback.mock.calls.map(([item]) => item.label)).toEqual(['Internet', 'TV', 'Mobile']);
});
