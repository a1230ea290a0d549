import { inputBinding, outputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TimedContentComponent } from './timed-content.component';

describe('care-timed-content', () => {
  const start = 1_000_000;
  const isUnderWay = signal(false);
  let events: string[];

  function create() {
    const log = (event: string) => () => events.push(`${event} ${Math.floor((Date.now() - start) / 100) * 100}`);
    return TestBed.createComponent(TimedContentComponent, {
      bindings: [
        inputBinding('observedShowCondition', isUnderWay),
        outputBinding('onContentShow', log('show')),
        outputBinding('onContentHide', log('hide')),
      ],
    });
  }

  beforeEach(() => {
    vi.useFakeTimers({ now: start });
    events = [];
    isUnderWay.set(true);
  });

  afterEach(() => vi.useRealTimers());

  it.each([
    { lasts: 300, expected: [] },
    { lasts: 500, expected: ['show 400', 'hide 2400'] },
    { lasts: 5000, expected: ['show 400', 'hide 5000'] },
  ])('tells $expected when the wait lasts $lasts ms', async ({ lasts, expected }) => {
    create();

    await vi.advanceTimersByTimeAsync(lasts);
    isUnderWay.set(false);
    await vi.advanceTimersByTimeAsync(9000);

    expect(events).toEqual(expected);
  });

  it('ends with its component', async () => {
    const fixture = create();
    await vi.advanceTimersByTimeAsync(100);

    fixture.destroy();
    await vi.advanceTimersByTimeAsync(9000);

    expect(events).toEqual([]);
  });
});
