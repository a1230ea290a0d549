/*
 * Checks the two progress displays through clicks, keys and property changes, and looks at the
 * marks, styles and events that result. The events are collected in one shared list, which starts
 * anew whenever a page is placed.
 */
import { all, place, texts, usePage } from '../page.testing';
import { ProgressFull } from './progress-full';
import { ProgressLight } from './progress-light';

usePage();

let events: string[];

function placeHeard(markup: string): HTMLElement {
  const element = place(markup);
  events = [];
  // Listens before the component is created, so an event fired while it is set up would be noticed
  // as well.
  for (const name of ['changed', 'totalchanged']) element.addEventListener(name, () => events.push(name));
  return element;
}

describe('the steps', () => {
  const markup = `<div tabindex="0"><div class="progress-full__bar"></div>
    <div class="progress-full__sections"><span>a</span><span class="section--active">b</span><span>c</span></div></div>`;

  it('start at the marked caption, and end at one caption after quick changes', async () => {
    new ProgressFull(placeHeard(markup));
    expect([texts('.indicator--completed'), texts('.indicator--current')]).toEqual([['1'], ['2']]);
    expect(all('[tabindex]').map((element) => element.getAttribute('tabindex'))).toEqual(['', '0']);

    // The buttons count from 0 here, so the clicks ask for steps 3, 2 and 2. The last one changes
    // nothing, yet it fires the third event.
    [2, 1, 1].forEach((index) => all('button')[index].click());
    await vi.advanceTimersByTimeAsync(300);

    // Caption "b" is called back while it slides out, and has to end as the single active one
    // without inline styles.
    expect([texts('.section--active'), all('body [style]'), events.length]).toEqual([['b'], [], 3]);
  });

  // All cases start at step 2. Key code 55 is the digit 7, which the three captions limit to 3.
  it.each([
    { key: 'right', keyCode: 39, value: 3, taken: true },
    { key: 'left', keyCode: 37, value: 1, taken: true },
    { key: '7', keyCode: 55, value: 3, taken: true },
    { key: '0', keyCode: 48, value: 1, taken: true },
    { key: 'tab', keyCode: 9, value: 2, taken: false },
  ])('go to $value at the key $key', ({ keyCode, value, taken }) => {
    const steps = new ProgressFull(placeHeard(markup));
    const press = new KeyboardEvent('keydown', { keyCode, bubbles: true, cancelable: true });

    // Sent to a button, so it has to bubble up to the bar, where the keys are handled.
    all('button')[0].dispatchEvent(press);

    expect([steps.value, press.defaultPrevented]).toEqual([value, taken]);
  });
});

describe('the slim bar', () => {
  const markup = `<div total="4" value="3"><div class="progress-light__bar"><div class="bar__progress"></div></div>
    <b class="detail__currentpage"></b><b class="detail__totalpage"></b>
    <button class="arrow--left">back</button><button class="arrow--right">on</button></div>`;
  const look = () => ({
    figures: texts('b').join('/'),
    ticks: all('.bar__tick').map(({ style }) => style.left),
    width: all('.bar__progress')[0].style.width,
    complete: all('.bar__progress--complete').length === 1,
    disabled: texts('.arrow--disabled'),
  });

  it('moves by its arrows while it is enabled', async () => {
    const bar = new ProgressLight(placeHeard(markup));
    // The constructor has enabled the arrows already. One click must still go from 3 to 4 and fire
    // one event.
    bar.enable();

    all('.arrow--right')[0].click();
    bar.disable();
    all('.arrow--left')[0].click();
    await vi.advanceTimersByTimeAsync(200);

    const ticks = ['75%', '50%', '25%'];
    // The ticks come in reverse, as each was put in front of the others. The width is 4 * 25 plus
    // the surplus of 5.
    expect(look()).toEqual({ figures: '4/4', ticks, width: '105%', complete: true, disabled: ['on'] });
    expect(events).toEqual(['changed']);
  });

  it('takes the value down with the total, and tells only of the total', () => {
    const bar = new ProgressLight(placeHeard(markup));

    // The same total as before must fire nothing, so a single event is expected in the end.
    bar.total = 4;
    bar.total = 2;

    expect(look()).toMatchObject({ figures: '2/2', ticks: ['50%'], complete: true });
    expect(events).toEqual(['totalchanged']);
  });

  it('still fills when there are more pages than percent', () => {
    const bar = new ProgressLight(placeHeard(markup));

    bar.total = 200;
    bar.value = 100;

    // Rounded down, a page would be 0 percent wide; with 0.5 percent each, 100 of 200 pages fill
    // half.
    expect(look().width).toBe('50%');
  });
});
