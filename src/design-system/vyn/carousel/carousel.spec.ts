/*
 * Covers the starts that the carousel refuses, the step from the last slide to the first, and the
 * silence after destroy().
 */
import { KEY_ARROW_RIGHT } from '../inputs';
import { hit, place, usePage } from '../page.testing';
import { Carousel } from './carousel';

usePage();

const markup = (slides: number) => `<div><div class="carousel__container"><div class="carousel__slider">
  <div class="carousel__slider-wrapper">${'<p></p>'.repeat(slides)}</div></div></div></div>`;

it.each([
  { slides: 0, index: 0, error: 'Provide at least one slide to the slider' },
  { slides: 2, index: 2, error: "Argument 'index' is out of range, Value: 2 Min: 0, Max: 1" },
])('does not start with $slides slides at $index', ({ slides, index, error }) => {
  expect(() => new Carousel(place(markup(slides)), index)).toThrow(error);
});

it('keeps count while it has no place on the page, and hears nothing after it is destroyed', () => {
  const element = place(markup(5));
  const carousel = new Carousel(element, 4);
  // Set after the constructor, so its own call of reset() isn't counted.
  const reset = vi.spyOn(carousel, 'reset');
  carousel.next();
  expect(element.querySelector('.slide--active')?.getAttribute('js-index')).toBe('0');

  carousel.destroy();
  hit(element, KEY_ARROW_RIGHT);
  window.dispatchEvent(new Event('resize'));

  // The index is still 0 after the arrow key, the resize measured nothing, and only the container
  // is left, without the three probes.
  expect([carousel.index, reset.mock.calls.length, element.childElementCount]).toEqual([0, 0, 1]);
});
