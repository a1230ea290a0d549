/*
 * Plays one swipe per row against a small page that carries the directive, and counts how often
 * `goBack` is called. `NavigationService` is replaced by an object with just the two methods that
 * the directive uses, so no router takes part.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NavigationService } from './navigation.service';
import { SwipeBackDirective } from './swipe-back.directive';

@Component({ imports: [SwipeBackDirective], template: '<main kivSwipeBack></main>' })
class PageComponent {}

describe('SwipeBackDirective', () => {
  // The first row covers 150 pixels in 100 ms, which is 1.5 per millisecond against the 0.3 to be
  // exceeded; the slow one takes 1000 ms for the same way and reaches 0.15.
  it.each([
    ['from the edge', { from: 40, to: 190 }, true],
    ['from further in', { from: 60, to: 200 }, false],
    ['to the left', { from: 40, to: 0 }, false],
    ['rather down than right', { from: 40, to: 190, down: 200 }, false],
    ['slowly', { from: 40, to: 190, time: 1000 }, false],
    ['on a root page', { from: 40, to: 190, isRoot: true }, false],
  ])('a swipe %s', (_how, { from, to, down = 0, time = 100, isRoot = false }: Swipe, leadsBack) => {
    const goBack = vi.fn();
    TestBed.configureTestingModule({
      providers: [{ provide: NavigationService, useValue: { goBack, isRoot: () => isRoot } }],
    });
    const page = TestBed.createComponent(PageComponent).nativeElement.querySelector('main');
    // A plain `Event` has no `pageX`, and its `timeStamp` can't be assigned, so own properties are
    // defined over them.
    const touch = (type: string, pageX: number, pageY: number, timeStamp: number) =>
      page.dispatchEvent(Object.defineProperties(new Event(type), toProperties({ pageX, pageY, timeStamp })));

    touch('pointerdown', from, 0, 0);
    touch('pointerup', to, down, time);
    expect(goBack).toHaveBeenCalledTimes(leadsBack ? 1 : 0);
  });
});

interface Swipe {
  from: number;
  to: number;
  down?: number;
  time?: number;
  isRoot?: boolean;
}

const toProperties = (values: Record<string, number>): PropertyDescriptorMap =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));
