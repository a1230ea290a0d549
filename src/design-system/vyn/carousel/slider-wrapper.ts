import { motionTime } from '../../web-components/foundation/motion';

const MOVE_TIME = 350;

/** Towards the start or towards the end of the track. */
export type Side = -1 | 1;

/** Where a child of the track stands on the screen. */
interface SlideProperties {
  left: number;
  right: number;
  width: number;
  marginLeft: number;
  marginRight: number;
  visible: boolean;
}

/** Moves and measures the track of a carousel. */
export class SliderWrapper {
  slidesPerGroup = 1;

  private _index = 0;
  /** The track's offset in whole pixels; during a move, the one at which it will end. */
  private _position = 0;
  private _isDragging = false;

  constructor(
    private readonly _track: HTMLElement,
    private readonly _slideArea: HTMLElement,
    private readonly _carousel: HTMLElement,
  ) {}

  get slides(): HTMLElement[] {
    return [...this._track.children] as HTMLElement[];
  }

  /** Of the current slide, among the track's children. */
  get index(): number {
    return this._index;
  }

  set index(index: number) {
    this._index = this._checked(index);
  }

  beginDrag(): void {
    this.halt();
    this._isDragging = true;
  }

  cancelDrag(): void {
    this.endDrag();
    this.moveTo(this._index, true);
  }

  endDrag(): void {
    this._isDragging = false;
  }

  /** Stops a running move where it is, so that slides can come and go without a jump. */
  halt(): void {
    this._place(this._track.getBoundingClientRect().left - this._areaOffset, 0);
  }

  move(distance: number): void {
    if (Math.trunc(distance) !== 0) this._place(this._position + Math.trunc(distance), 0);
  }

  moveTo(index: number, animate: boolean): void {
    this.index = index;
    this._place(this._position + this.getSlideDelta(index), animate ? motionTime(MOVE_TIME) : 0);
  }

  /** Nothing moves on the screen. */
  addSlide(slide: HTMLElement, position: Side): void {
    if (!slide) throw new Error('Cannot add an undefined slide');
    if (position !== 1 && position !== -1) {
      throw new Error(`Argument out of range, 'position' must be either 1 or -1. Value ${position}`);
    }
    if (position === 1) return this._track.append(slide);
    this._track.prepend(slide);
    this._index += 1;
    this._place(this._position - outerWidth(slide), 0);
  }

  /** Nothing moves on the screen. */
  removeSlide(index: number): void {
    const slide = this.slides[this._checked(index)];
    if (index <= this._index) {
      this._index -= 1;
      this._place(this._position + outerWidth(slide), 0);
    }
    slide.remove();
  }

  /** How far the track has to move to have the group of this child in its middle. */
  getSlideDelta(index: number): number {
    const { left, right, width, marginRight } = this.getSlideProperties()[this._checked(index)];
    const anchor = this.slidesPerGroup % 2 === 0 ? right + marginRight : left + width / 2;
    return this._areaOffset + this._track.clientWidth / 2 - anchor;
  }

  /** Of every child, after a further move by `delta`. */
  getSlideProperties(delta = 0): SlideProperties[] {
    const bounds = this._carousel.getBoundingClientRect();
    const isInView = (edge: number) => edge > bounds.left && edge < bounds.right;
    let end = this._areaOffset + this._position + delta;
    return this.slides.map((slide) => {
      const { width, marginLeft, marginRight } = measure(slide);
      const left = end + marginLeft;
      const right = left + width;
      end = right + marginRight;
      return { left, right, width, marginLeft, marginRight, visible: isInView(left) || isInView(right) };
    });
  }

  /** The children at both ends that are out of view before and after the move to the target. */
  getRemovableSlides(target: number): number[] {
    if (this._isDragging) return [];
    const after = this.getSlideProperties(this.getSlideDelta(target));
    const stays = this.getSlideProperties().map(
      ({ visible }, index) => visible || after[index].visible || index === this._index || index === target,
    );
    return [...stays.keys()].filter((index) => index < stays.indexOf(true) || index > stays.lastIndexOf(true));
  }

  /** Between the ends of the track and the edges of the carousel, after a further move by `delta`. */
  getEmptySpace(delta = 0): { left: number; right: number } {
    const bounds = this._carousel.getBoundingClientRect();
    const slides = this.getSlideProperties(delta);
    return {
      left: Math.max(Math.ceil(slides[0].left - bounds.left), 0),
      right: Math.max(Math.ceil(bounds.right - slides[slides.length - 1].right), 0),
    };
  }

  private get _areaOffset(): number {
    return this._slideArea.getBoundingClientRect().left;
  }

  private _place(position: number, duration: number): void {
    if (duration > 0) this._track.getBoundingClientRect(); // the browser must have seen the place to start from
    this._position = Math.round(position);
    this._track.style.transition = `transform ${duration}ms ease-in-out`;
    this._track.style.transform = `translateX(${this._position}px)`;
  }

  private _checked(index: number): number {
    const last = this._track.childElementCount - 1;
    if (index >= 0 && index <= last) return index;
    throw new Error(`Argument 'index' is out of range, Value: ${index} Min: 0, Max: ${last}`);
  }
}

export function measure(element: Element): Pick<SlideProperties, 'width' | 'marginLeft' | 'marginRight'> {
  const { marginLeft, marginRight } = getComputedStyle(element);
  return {
    width: element.getBoundingClientRect().width,
    marginLeft: parseFloat(marginLeft) || 0,
    marginRight: parseFloat(marginRight) || 0,
  };
}

function outerWidth(slide: Element): number {
  const { width, marginLeft, marginRight } = measure(slide);
  return marginLeft + width + marginRight;
}
