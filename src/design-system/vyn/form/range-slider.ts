/*
 * Draws a range as a track with ticks and a thumb, and converts between pointer places and thumb
 * positions. It knows pixels only: the caller supplies the text and the position to show. Every
 * position passes through `limit`, both when read from the pointer and when the thumb is moved, so
 * the thumb stays on the track.
 */
import { animate, jump } from '../../web-components/foundation/animate';
import { EASE_IN_OUT_QUINT } from '../../web-components/foundation/easings';
import { DomElement } from '../dom-element';
import { create } from '../dom-functions';
import { clamp } from '../utils';
import { INSET, type RangeTicks } from './range-ticks';

const MOVE_DURATION = 200;

/** What one sees of a range, and its measures. A position is that of the thumb's left edge on the track. */
export class RangeSlider extends DomElement {
  /**
   * This initializer runs as soon as `super` returns, before the rest of the constructor, so the
   * children stand in the order track, ticks, thumb.
   */
  private readonly track = createBlock('range-track', this.element);
  private readonly progress?: HTMLElement;
  private readonly thumb: HTMLElement;
  private readonly bubble?: HTMLElement;

  constructor(
    private readonly ticks: RangeTicks,
    withProgress: boolean,
  ) {
    super('div');
    this.addClass('range-container').setAttribute('role', 'slider').appendChild(ticks);
    this.thumb = createBlock('range-thumb', this.element);
    if (withProgress) this.progress = createBlock('range-track__progress', this.track);
    if (!ticks.snaps) this.bubble = createBlock('range-thumb__value', this.thumb);
  }

  /** The way from the lowest value to the highest. */
  get trackWidth(): number {
    // The inset is taken off at both ends when the ticks snap, otherwise once.
    return this.track.offsetWidth - (this.ticks.snaps ? 2 * INSET : INSET);
  }

  get grabOffset(): number {
    return Math.round(this.thumb.offsetWidth / 2);
  }

  positionOf({ clientX }: MouseEvent): number {
    // `clientX` and the rectangle are both measured from the viewport, so a scrolled page does not
    // shift the result.
    return this.limit(clientX - (this.track.getBoundingClientRect().left + INSET) + this.grabOffset);
  }

  showValue(text: string): void {
    // A range that snaps has no bubble, and the call then does nothing.
    if (this.bubble) this.bubble.textContent = text;
  }

  moveThumb(position: number, animated: boolean): void {
    const pixels = `${this.limit(position)}px`;
    const move = animated ? glide : jump;
    move(this.thumb, { left: pixels });
    // The progress is as wide as the thumb is far from the left, and both move in the same way, so
    // they stay together.
    if (this.progress) move(this.progress, { width: pixels });
  }

  private limit(position: number): number {
    // NaN would otherwise end up in a length such as "NaNpx", which CSS ignores without a word.
    if (Number.isNaN(position)) throw new Error('Position is not a number');
    // With a track of 200 and a thumb of 20 pixels the highest position is 181: 250 becomes 181,
    // and -5 becomes 0.
    return clamp(position, 0, this.track.clientWidth - this.thumb.offsetWidth + 1);
  }
}

function createBlock(className: string, parent: HTMLElement): HTMLElement {
  return parent.appendChild(create('div', className));
}

function glide(element: HTMLElement, styles: Record<string, string>): void {
  // Nothing waits for the end of the animation, so `moveThumb` returns while the thumb is still on
  // its way.
  void animate(element, styles, MOVE_DURATION, { easing: EASE_IN_OUT_QUINT });
}
