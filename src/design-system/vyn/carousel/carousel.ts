/*
 * Shows slides in groups of one, two or three and moves on without end in both directions. The
 * constructor numbers the original slides, measures with reset() and goes to the start index;
 * after that keys, bullets, buttons and drags lead to slide(). This lengthens the track up to the
 * target, drops what is no longer needed, moves and marks. Two counts run side by side: _index is
 * a place among the originals, the wrapper's index a position in the track with its copies. The
 * js-index attribute ties them together.
 */
import { DomElement } from '../dom-element';
import { create, css, getOrDetached } from '../dom-functions';
import { KEY_ARROW_LEFT, KEY_ARROW_RIGHT, KEY_ESCAPE, getKeyCode } from '../inputs';
import { Listeners } from '../listeners';
import { searchAndInitialize } from '../utils';
import { watchDrags } from './drag';
import { Side, SliderWrapper, measure } from './slider-wrapper';

/** The style sheet makes one of them visible: for one, two or three slides in a group. */
const PROBES = ['js-phone', 'js-tablet', 'js-desktop'];
const INDEX = 'js-index';
const BULLET = 'pagination-bullet';
const SWIPE_TIME = 300;
const SWIPE_DISTANCE = 25;
const BUTTON_WIDTH = 60;

export function initCarousel(): void {
  searchAndInitialize('.carousel', (element) => new Carousel(element));
}

/** An endless row of slides: copies are added at the end it moves to, and what has left the view is dropped. */
export class Carousel extends DomElement {
  private readonly _slider = getOrDetached(this.element, '.carousel__container');
  private readonly _slideArea = getOrDetached(this.element, '.carousel__container .carousel__slider');
  private readonly _track = getOrDetached(this.element, '.carousel__container .carousel__slider-wrapper');
  private readonly _wrapper = new SliderWrapper(this._track, this._slideArea, this.element);
  /**
   * Read before any copy is added. The length of this list is the modulus of all index sums, and
   * each copy is made from one of its slides, even if that one has left the track.
   */
  private readonly _baseSlides = this._wrapper.slides;
  private readonly _probes = PROBES.map((name) => create('div', name));
  private _pagination = this._slider.querySelector('.carousel__pagination');
  private _buttons = this._findButtons();

  private _index: number;
  private _frameWidth = 0;
  /** Pushes the neighbours of a single slide out of view. */
  private _additionalSlideMargin = 0;

  private readonly _listeners = new Listeners();
  private readonly _stopWatchingDrags: () => void;

  constructor(element: HTMLElement, index = 0) {
    super(element);
    if (this._baseSlides.length === 0) throw new Error('Provide at least one slide to the slider');
    // Both counts must start out equal: _reach() counts its steps from _index, but walks the track
    // from the wrapper's index.
    this._index = this._wrapper.index = index;
    // A copy inherits the number from its original, which is how _reach() knows the slide it has
    // found.
    this._baseSlides.forEach((slide, position) => slide.setAttribute(INDEX, String(position)));
    element.append(...this._probes);

    // Comes before slide(), which needs the group size to find the start of the group. The probes
    // must be on the page by now, as their visibility gives that size.
    this.reset();
    this.slide(index, 0, false);
    this._placeButtons();
    this._listen();
    this._stopWatchingDrags = watchDrags(this._slideArea, {
      begin: () => this._wrapper.beginDrag(),
      move: (step) => this._drag(step),
      end: (distance, duration) => this._endDrag(distance, duration),
    });
  }

  /** Of the current slide, among the slides that were there at the start. */
  get index(): number {
    return this._index;
  }

  prev(): void {
    this.slide(undefined, -1);
  }

  next(): void {
    this.slide(undefined, 1);
  }

  slideTo(index: number, animate = true): void {
    this.slide(index, 0, animate);
  }

  /** Without an index, one group in the direction; without a direction, the way that does not wrap around. */
  slide(index?: number, direction: Side | 0 = 0, animate = true): void {
    if (typeof index !== 'number') {
      const side = direction > 0 ? 1 : -1;
      // With five slides in groups of three, next() from 3 asks for 6, which _groupStart() turns
      // into 0. The side is passed on, so the row moves forwards and not back.
      return this.slide(this._index + side * this._slidesPerGroup, side, animate);
    }
    const groupStart = this._groupStart(index);
    const side = direction || (groupStart < this._index ? -1 : 1);

    this._wrapper.halt();
    this._fill(this._wrapper.getEmptySpace());
    // Relies on _index still being the old one, so that is updated only after the move.
    const target = this._reach(groupStart, side);
    this._dropAndFill(this._wrapper.slides.indexOf(target));
    // Looked up again, because dropping or adding slides on the left has changed the positions.
    this._wrapper.moveTo(this._wrapper.slides.indexOf(target), animate);
    this._index = groupStart;
    this._mark();
  }

  /** Measures again. */
  reset(): void {
    // The third probe stands for three slides, so position 2 gives 3. If none is visible, the
    // former group size stays.
    const visibleProbe = this._probes.findLastIndex((probe) => css(probe, 'visibility') === 'visible');
    if (visibleProbe >= 0) this._wrapper.slidesPerGroup = visibleProbe + 1;
    this._frameWidth = this._slider.getBoundingClientRect().width || this._slider.offsetWidth;
    this._buttons?.forEach((button) => button.removeAttribute('disabled'));
    // Needs the frame's width from above. Larger groups get no extra margin, so that their
    // neighbours can look in.
    this._additionalSlideMargin = this._slidesPerGroup === 1 ? this._marginToHideNeighbours() : 0;
    this._wrapper.slides.forEach((slide) => this._setMargins(slide));

    this._wrapper.moveTo(this._wrapper.index, false);
    // After the margins and the position are set: both decide how much space is left empty.
    this._fill(this._wrapper.getEmptySpace());
    this._wrapper.moveTo(this._wrapper.index, false); // without what rounding has added up
    this._mark();
  }

  /** Slides, copies and bullets stay as they are. */
  destroy(): void {
    this._listeners.clear();
    this._stopWatchingDrags();
    this._probes.forEach((probe) => probe.remove());
    this._buttons = undefined;
    this._pagination = null;
  }

  private get _slidesPerGroup(): number {
    return this._wrapper.slidesPerGroup;
  }

  private _findButtons(): [prev: HTMLElement, next: HTMLElement] | undefined {
    const prev = this.element.querySelector<HTMLElement>('.carousel__button-prev');
    const next = this.element.querySelector<HTMLElement>('.carousel__button-next');
    return prev && next ? [prev, next] : undefined;
  }

  private _listen(): void {
    const layOut = () => {
      // The group size may change here, and the place of the buttons depends on it, so they come
      // second.
      this.reset();
      this._placeButtons();
    };
    this._listeners.onLayout(layOut).add(this.element, 'keydown', (event) => this._handleKey(event));
    if (this._pagination) this._listeners.add(this._pagination, 'click', (event) => this._handleBulletClick(event));
    if (!this._buttons) return;
    const [prev, next] = this._buttons;
    this._listeners.add(prev, 'click', () => this.prev()).add(next, 'click', () => this.next());
  }

  private _handleKey(event: KeyboardEvent): void {
    const key = getKeyCode(event);
    if (key === KEY_ARROW_LEFT) this.prev();
    if (key === KEY_ARROW_RIGHT) this.next();
    if (key === KEY_ESCAPE && event.target instanceof HTMLElement) event.target.blur();
  }

  private _handleBulletClick({ target }: Event): void {
    // A click between the bullets hits the pagination itself, gives -1 and does nothing. The
    // second bullet is page 1, which in groups of three starts at slide 3.
    const page = [...(this._pagination?.children ?? [])].findIndex(
      (one) => one === target && one.matches(`.${BULLET}`),
    );
    if (page >= 0) this.slideTo(page * this._slidesPerGroup);
  }

  private _drag(step: number): void {
    // During a drag the track only grows. What has left the view is dropped by the next slide().
    this._wrapper.move(step);
    this._fill(this._wrapper.getEmptySpace());
  }

  private _endDrag(distance: number, duration: number): void {
    const way = Math.abs(distance);
    // A short, quick move counts, and so does a slow one over more than a third of the frame. In a
    // frame of 300, 30 pixels in 200 ms are a swipe, and so are 120 in a second, but 80 in a
    // second are not.
    const isSwipe = (duration < SWIPE_TIME && way > SWIPE_DISTANCE) || way > this._frameWidth / 3;
    if (!isSwipe) return this._wrapper.cancelDrag();
    // A drag to the left has a negative distance and brings the next group.
    this.slide(undefined, distance < 0 ? 1 : -1);
    this._wrapper.endDrag();
  }

  private _groupStart(index: number): number {
    const count = this._baseSlides.length;
    // Any index below 0 means the last slide, however far below. With five slides in groups of
    // three, -3 becomes 4 and then 3, the start of the last group; 7 becomes 2 and then 0.
    const wrapped = index < 0 ? count - 1 : index % count;
    return wrapped - (wrapped % this._slidesPerGroup);
  }

  /** The nearest slide of this index on that side; the track is made longer until it holds one. */
  private _reach(index: number, side: Side): HTMLElement {
    // The number of steps on the wanted side, around the end if need be: from 4 to 0 among five
    // slides it is 1 forwards, and 4 backwards.
    const steps = this._wrap((index - this._index) * side);
    for (let step = 1; step <= steps; step++) {
      if (!this._wrapper.slides[this._wrapper.index + step * side]) this._cloneAt(side);
    }
    // The wrapper's index is read again here, since a copy added in front shifts the current
    // slide.
    const target = this._wrapper.slides[this._wrapper.index + steps * side];
    if (target?.getAttribute(INDEX) === String(index)) return target;
    throw new Error(`Cloud not find real index for slide ${index} in direction ${side}`);
  }

  private _dropAndFill(target: number): void {
    // Measured as if the target were in place already, and before anything is removed.
    const space = this._wrapper.getEmptySpace(this._wrapper.getSlideDelta(target));
    // From back to front, so that with rising positions a removal doesn't shift those still to
    // come: once 0 is gone, the slide at 5 is at 4.
    for (const index of this._wrapper.getRemovableSlides(target).reverse()) this._wrapper.removeSlide(index);
    this._fill(space);
  }

  private _fill({ left, right }: { left: number; right: number }): void {
    this._fillSide(-1, left);
    this._fillSide(1, right);
  }

  private _fillSide(side: Side, space: number): void {
    // Slides without a width would never fill it.
    while (space > 0) space -= measure(this._cloneAt(side)).width || space;
  }

  private _cloneAt(side: Side): HTMLElement {
    const end = side < 0 ? this._track.firstElementChild : this._track.lastElementChild;
    // Continues the numbers at that end: with five slides, 0 follows 4 on the right, and 4 comes
    // before 0 on the left.
    const source = this._baseSlides[this._wrap(Number(end?.getAttribute(INDEX)) + side)];
    const clone = source.cloneNode(true) as HTMLElement;
    // The original may be marked just now. The copy gets its own marks from the next _mark().
    clone.classList.remove('slide--active', 'slide--prev', 'slide--next');
    // An original that is off the track is passed over by reset() and may still carry an old
    // margin, so the copy gets the current one.
    this._setMargins(clone);
    this._wrapper.addSlide(clone, side);
    return clone;
  }

  private _wrap(index: number): number {
    const count = this._baseSlides.length;
    // The remainder of a negative number is negative in JavaScript: -1 % 5 is -1, and adding 5
    // makes it 4.
    return ((index % count) + count) % count;
  }

  private _marginToHideNeighbours(): number {
    const parent = this._slider.parentElement ?? this.element;
    const { marginLeft, marginRight } = measure(parent);
    // Half of the space beside the frame, rounded up, and one pixel more. A parent of 400 without
    // margins and a frame of 361 give 39, so 20 + 1 = 21.
    return Math.ceil(Math.ceil(parent.clientWidth + marginLeft + marginRight - this._frameWidth) / 2) + 1;
  }

  private _setMargins({ style }: HTMLElement): void {
    style.marginLeft = style.marginRight = this._additionalSlideMargin ? `${this._additionalSlideMargin}px` : '';
  }

  private _mark(): void {
    const group = this._slidesPerGroup;
    this._wrapper.slides.forEach(({ classList }, position) => {
      const offset = position - this._wrapper.index;
      // In a group of two, the slide after the current one is both active and next. In a group of
      // one, only the current slide is marked.
      classList.toggle('slide--prev', offset === -1 && group === 3);
      classList.toggle('slide--active', offset === 0 || (offset === 1 && group === 2));
      classList.toggle('slide--next', offset === 1 && group > 1);
    });
    if (this._pagination) {
      // Five slides in groups of three make 2 pages, and index 3 is on page 1, counted from 0.
      showPages(this._pagination, Math.ceil(this._baseSlides.length / group), Math.floor(this._index / group));
    }
  }

  /** On the inner edges of the slides that look in beside the group. */
  private _placeButtons(): void {
    const bounds = this.element.querySelector('.carousel__button-wrapper')?.getBoundingClientRect();
    if (!this._buttons || !bounds) return;
    const [prev, next] = this._buttons;
    const slides = this._wrapper.getSlideProperties();
    // A group of three reaches one slide to the left of the current one, so its outer neighbour is
    // two away. On the right it is two away in both cases.
    const before = slides[this._wrapper.index - (this._slidesPerGroup === 3 ? 2 : 1)];
    const after = slides[this._wrapper.index + 2];
    const width = prev.offsetWidth || BUTTON_WIDTH;
    const offsets =
      this._slidesPerGroup > 1 && before && after
        ? [before.right - bounds.left - width, bounds.right - after.left - width]
        : [0, 0];
    [prev.style.left, next.style.right] = offsets.map((offset) => (offset ? `${offset}px` : ''));
  }
}

function showPages(pagination: Element, pages: number, current: number): void {
  // This collection is live: its length follows each bullet that is removed or added, and both
  // loops end only because of that.
  const bullets = pagination.getElementsByClassName(BULLET);
  while (bullets.length > pages) bullets[bullets.length - 1].remove();
  while (bullets.length < pages) pagination.append(create('div', BULLET));
  [...bullets].forEach((bullet, page) => bullet.classList.toggle(`${BULLET}--active`, page === current));
}
