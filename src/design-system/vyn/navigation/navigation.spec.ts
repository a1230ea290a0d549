/*
 * Checks both navigations on small pages, with fake timers that are moved to just before and just
 * after a change. Elements are told apart by id, and a result is the list of ids that carry a
 * state class. The header is built in a desktop or a mobile form, which differ only in whether the
 * hamburger is hidden.
 */
import { all, place, usePage } from '../page.testing';
import { Navigation } from './navigation';
import { NavigationSide } from './navigation-side';

usePage();

const press = (...ids: string[]) => ids.forEach((id) => document.getElementById(id)?.click());
/**
 * Gives the ids in document order, not in the order of pressing. Elements without an id, such as
 * the list items, are left out even when they carry the class.
 */
const marked = (mark: string) =>
  all(`[id].${mark}`)
    .map(({ id }) => id)
    .join(' ');
/**
 * The async variant also lets promises settle between timers, which the steps that follow a
 * finished slide need.
 */
const after = (time: number) => vi.advanceTimersByTimeAsync(time);

// A press outside closes what a header still has open and so ends its watch for such presses.
afterEach(() => document.body.click());

describe('the header', () => {
  function create(layout: 'desktop' | 'mobile') {
    // The link "nowhere" gets no section of its own, which covers a press that must change
    // nothing.
    const link = (id: string) => `<a id="to-${id}" class="nav-link nav-link--header" data-toggle="${id}"></a>`;
    const section = (id: string) => `<div id="${id}" class="nav-section"></div>`;
    const entry = (id: string) => `<li>${link(id)}
      <div id="${id}" class="nav-body"><p id="${id}1" class="nav-col"></p><p id="${id}2" class="nav-col"></p></div>
      <div id="${id}-footer" class="nav-footer"></div></li>`;
    const header = place(`<nav>
      <div class="nav__level0">${['x', 'y', 'z', 'nowhere'].map(link).join('')}
        <div id="panel" class="nav__subnav">${['x', 'y', 'z'].map(section).join('')}</div></div>
      <div class="nav__level1"><button id="burger" class="nav-hamburger" ${layout === 'desktop' ? 'hidden' : ''}></button>
        <div class="nav__mainnav"><ul id="menu" class="nav__primary">${['a', 'b', 'c'].map(entry).join('')}</ul></div>
      </div></nav>`);
    return new Navigation(header);
  }

  it('closes one entry before it opens the next, whose columns come one by one', async () => {
    create('desktop');
    press('to-a');
    await after(300);

    press('to-b');
    await after(200);
    // At 200 ms "a" is still folding, while the first column of "b" is already marked: columns are
    // timed from the press, not from the start of the unfolding.
    expect([marked('is-open'), marked('is-active')]).toEqual(['menu a', 'burger to-b b1']);
    await after(399);
    expect([marked('is-open'), marked('is-active')]).toEqual(['menu', 'burger to-b b1 b2']);
    // Closing takes 300 ms and opening another 300. The footer starts at 300 + 300 - 100 = 500 ms
    // and runs for 100, so both end at 600.
    await after(1);
    expect(marked('is-open')).toBe('menu b b-footer');
  });

  // In "to-x to-y to-y" the last press comes while the unfolding for "y" is still planned; closing
  // cancels that plan, so the panel stays shut. In "burger to-a burger" the entry keeps its mark
  // inside the closed menu.
  it.each([
    { layout: 'desktop', pressed: 'to-a to-b to-c', open: 'menu c c-footer' },
    { layout: 'desktop', pressed: 'to-a to-a to-a', open: 'menu a a-footer' },
    { layout: 'desktop', pressed: 'to-x to-y to-z to-nowhere', open: 'panel z menu' },
    { layout: 'desktop', pressed: 'to-x to-x to-x', open: 'panel x menu' },
    { layout: 'desktop', pressed: 'to-x to-y to-y', open: '' },
    { layout: 'desktop', pressed: 'to-a to-x', open: 'panel x menu a a-footer' },
    { layout: 'mobile', pressed: 'to-x', open: '' },
    { layout: 'mobile', pressed: 'burger to-a to-a', open: 'menu' },
    { layout: 'mobile', pressed: 'burger to-a burger', open: 'a a-footer' },
  ] as const)('leaves "$open" open after quick presses of $pressed ($layout)', async ({ layout, pressed, open }) => {
    create(layout);

    for (const id of pressed.split(' ')) {
      press(id);
      await after(100);
    }
    await after(600);

    // The null asserts that no inline style is left once the movements are over.
    expect([marked('is-open'), document.body.querySelector('[style]')]).toEqual([open, null]);
  });

  it('closes the main entry first, and the top bar only at the next call', async () => {
    const navigation = create('desktop');
    // The press on the panel is inside the header and must close nothing.
    press('to-x', 'to-a', 'panel');
    await after(300);

    document.body.click();
    await after(300);
    expect(marked('is-open')).toBe('panel x');
    // The first closing has ended the watch for outside presses, so the second one is called
    // directly.
    navigation.close();
    await after(300);
    expect([marked('is-open'), marked('is-active')]).toEqual(['', '']);
  });
});

it('opens the side navigation with its items in turn, and hears nothing after it is destroyed', async () => {
  const side = place(`<nav id="side"><a class="js-nav-item"></a><a class="js-nav-item"></a></nav>
    <div id="site" class="js-site-wrapper"><button id="burger" class="js-hamburger"></button></div>`);
  const navigation = new NavigationSide(side);

  press('burger');
  await after(300);
  // The first item starts at 300 ms; the second waits until 350 and still has the opacity it was
  // hidden with.
  expect(all('a').map(({ style }) => style.opacity)).toEqual(['1', '0']);

  navigation.destroy();
  press('burger', 'site');
  expect(marked('is-open')).toBe('side site');
});
