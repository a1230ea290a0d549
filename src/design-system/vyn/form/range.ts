/*
 * Keeps a range input and a drawn slider in step. Keys and assignments start from a value and
 * derive the thumb's position; a drag starts from a position and derives the value. Both ways end
 * in one write, which limits the value, snaps it to a tick where there are several, stores it in
 * the input and refreshes the texts. Ticks have to be laid out before a value is placed, because
 * their pixel positions depend on the track's width. Layout, slider and drag listeners are held
 * apart, so that each group can end by itself.
 */
import { DomElement } from '../dom-element';
import * as Inputs from '../inputs';
import { Listeners, passesThrough } from '../listeners';
import { clamp, searchAndInitialize } from '../utils';
import { RangeSlider } from './range-slider';
import { RangeTicks, formatValue } from './range-ticks';

type Formatter = (value: number, short: boolean) => string;

/**
 * Counted in steps of the input, or in ticks where the slider snaps to them.
 */
const UNITS_BY_KEY: Partial<Record<number, number>> = {
  [Inputs.KEY_ARROW_LEFT]: -1,
  [Inputs.KEY_ARROW_RIGHT]: 1,
  [Inputs.KEY_ARROW_DOWN]: -10,
  [Inputs.KEY_PAGE_DOWN]: -10,
  [Inputs.KEY_ARROW_UP]: 10,
  [Inputs.KEY_PAGE_UP]: 10,
};
const UNIT_WITHOUT_STEP = 0.1;

export function initRange(): void {
  searchAndInitialize<HTMLInputElement>('input[type="range"]', (input) => new Range(input));
}

/** Draws a range input as a slider. The input keeps the value, and fires "input" whenever the slider sets it. */
export class Range extends DomElement<HTMLInputElement> {
  /**
   * These fields are filled in order once super() has set the element: the slider needs the ticks,
   * and the limits ask them whether they snap.
   */
  private readonly _wrapper = this.element.parentElement;
  private readonly _ticks = new RangeTicks(document.getElementById(this.getAttribute('list') ?? ''));
  private readonly _slider = new RangeSlider(this._ticks, !!this._wrapper?.classList.contains('range--light'));
  private readonly _min = this._ticks.snaps ? Math.min(...this._ticks.values) : parseFloat(this.element.min) || 0;
  /**
   * Without snapping ticks a missing max counts as 1, where a browser would assume 100.
   */
  private readonly _max = this._ticks.snaps ? Math.max(...this._ticks.values) : parseFloat(this.element.max) || 1;
  private readonly _format = findFormatter(this.getAttribute('formatter'));
  private readonly _output = findOutput(this.element);
  /** The browser's own control stays as it is. */
  private readonly _isNative = this.hasClass('html5');

  private readonly _windowListeners = new Listeners();
  private readonly _sliderListeners = new Listeners();
  private readonly _dragListeners = new Listeners();

  constructor(input: HTMLInputElement) {
    super(input);
    if (this._isNative) return;

    // Appending an output that is already in the page moves it behind the slider.
    this._wrapper?.append(this._slider.element, this._output ?? '');
    // The limits have to be in the input before the layout reads its value, or that would still be
    // cut to the browser's defaults. The layout then writes the value once, so "input" fires
    // during construction.
    this._prepareInput();
    this._describeSlider();
    this.layout();
    this._windowListeners.onLayout(() => this.layout());
    if (input.disabled) this.disable();
    else this.enable();
  }

  get value(): number {
    return parseFloat(this.element.value);
  }

  /**
   * In native mode the value is just handed to the browser, and no event is fired from here.
   */
  set value(value: number) {
    if (this._isNative) this.element.value = String(value);
    else this._setValue(value, { animated: true });
  }

  layout(): void {
    if (this._isNative) return;
    // A snapped thumb is placed by the left edge and width of its tick, so the ticks are measured
    // first. The unchanged value is then set again to move the thumb to its new pixel position.
    this._ticks.layout(this._slider.trackWidth, this._slider.element);
    this._setValue(this.value, { animated: false });
  }

  enable(): void {
    const slider = this._slider;
    this._markDisabled(false);
    // Cleared first, so that enabling twice does not handle each key and press twice.
    this._sliderListeners
      .clear()
      .add(slider.element, 'pointerdown', (event) => this._startDrag(event))
      .add(slider.element, 'keydown', (event) => this._onKeyDown(event))
      .add(slider.element, 'focus', () => slider.addClass('range--active'))
      .add(slider.element, 'blur', () => slider.removeClass('range--active'));
  }

  /** A drag under way goes on. */
  disable(): void {
    this._markDisabled(true);
    this._sliderListeners.clear();
  }

  /** The slider stays in the page. */
  destroy(): void {
    [this._windowListeners, this._sliderListeners, this._dragListeners].forEach((listeners) => listeners.clear());
  }

  /** Pages call it by this spelling too. */
  destoy(): void {
    this.destroy();
  }

  /** Nothing for the step "any". */
  private get _step(): number | undefined {
    return parseFloat(this.element.step) || undefined;
  }

  /** The browser keeps the value within the input's own limits and steps, so they have to be the slider's. */
  private _prepareInput(): void {
    const input = this.element;
    // Without "any" the browser would apply its default step of 1 and turn 0.25 into 0.
    Object.assign(input, { step: input.step || 'any', min: this._min, max: this._max });
    // With ticks from 200 to 400 and no max, the browser has cut a written 300 to 100. Setting the
    // same attribute again makes it read 300 under the new limits.
    const written = this.getAttribute('value');
    if (written) this.setAttribute('value', written); // is read again, unless the page has set another since
  }

  private _describeSlider(): void {
    const tabindex = this.getAttribute('tabindex');
    if (tabindex) this._slider.setAttribute('tabindex', tabindex);
    this._slider
      .setAttribute('aria-label', this.getAttribute('aria-label') ?? this.element.labels?.[0]?.textContent ?? '')
      .setAttribute('aria-valuemin', String(this._min))
      .setAttribute('aria-valuemax', String(this._max));
  }

  private _markDisabled(disabled: boolean): void {
    this.element.disabled = disabled;
    this._wrapper?.classList.toggle('range--disabled', disabled);
    this._slider.setAttribute('aria-disabled', String(disabled));
  }

  private _onKeyDown(event: KeyboardEvent): void {
    const key = Inputs.getKeyCode(event);
    if (key === Inputs.KEY_ESCAPE) this._slider.element.blur();
    const units = UNITS_BY_KEY[key];
    // Other keys, such as Tab, keep their usual effect.
    if (!units) return;

    event.preventDefault();
    // With the ticks 0, 25 and 50, the right arrow leads from 25 to 50, and ten ticks up ends
    // there too. Without ticks and step, the right arrow adds 0.1 and the up arrow 1.
    if (this._ticks.snaps) this.value = this._ticks.neighbour(this.value, units);
    else this.value += units * (this._step ?? UNIT_WITHOUT_STEP);
  }

  private _startDrag(press: PointerEvent): void {
    // The main button has the number 0; the others start no drag.
    if (press.button) return;
    let latest = press;
    this._wrapper?.classList.add('range--dragging');
    // Listening on the document keeps the drag going when the pointer leaves the slider.
    this._dragListeners
      .clear()
      .add(document, 'pointermove', (move) => this._drag((latest = move)))
      .add(document, 'pointerup', (release) => this._endDrag(release))
      .add(document, 'pointercancel', () => this._endDrag(latest)); // has no place of its own
    // A press on the thumb or a label moves nothing yet; the place of the release decides.
    if (!passesThrough(press, '.range-thumb, .range-tick__label'))
      this._setPosition(this._slider.positionOf(press), { animated: false });
  }

  private _drag(move: PointerEvent): void {
    move.preventDefault();
    document.getSelection()?.removeAllRanges();
    if (!passesThrough(move, '.range-tick__label'))
      this._setPosition(this._slider.positionOf(move), { animated: false });
  }

  private _endDrag(pointer: PointerEvent): void {
    this._wrapper?.classList.remove('range--dragging');
    this._slider.removeClass('range--active');
    this._dragListeners.clear();

    const position = this._slider.positionOf(pointer);
    // The release picks the tick by its area in pixels, not by proportion as during the drag, and
    // the setter then brings the thumb to that tick's centre.
    if (this._ticks.snaps) this.value = this._ticks.snapByPosition(position).value;
    else this._setPosition(position, { animated: true });
  }

  /**
   * The thumb follows the pointer exactly, even between ticks, while the stored value is already
   * snapped. The active tick is not marked anew until the release.
   */
  private _setPosition(position: number, { animated }: { animated: boolean }): void {
    this._slider.moveThumb(position, animated);
    this._write(this._valueAt(position));
    this.dispatchEvent('input');
  }

  private _setValue(value: number, { animated }: { animated: boolean }): void {
    this._slider.moveThumb(this._positionOf(value), animated);
    this._write(value);
    // Read back after the write, since the stored value may differ: 49 with the ticks 0, 25 and 50
    // marks 25.
    this._ticks.markActive(this.value);
    this.dispatchEvent('input');
  }

  private _positionOf(value: number): number {
    if (this._ticks.snaps) return this._ticks.snapByValue(value).centre - this._slider.grabOffset;
    // On a track of 200 pixels from 0 to 10, the value 2.5 lies at 50.
    return (this._slider.trackWidth / (this._max - this._min)) * (value - this._min);
  }

  private _valueAt(position: number): number {
    const value = ((this._max - this._min) / this._slider.trackWidth) * position + this._min;
    // On that same track, position 33 means 1.65, which a step of 0.5 rounds to 1.5.
    return this._step ? Math.round(value / this._step) * this._step : value;
  }

  private _write(wanted: number): void {
    const limited = clamp(Number(wanted.toPrecision(12)), this._min, this._max); // 0.7 + 0.1 shall be 0.8
    this.element.value = String(this._ticks.snaps ? this._ticks.snapByValue(limited).value : limited);

    // Formatted from what the input really holds after the browser's own rounding. The short form
    // goes to the slider, the long one to the output and the screen reader.
    const text = this._format(this.value, false);
    this._slider.showValue(this._format(this.value, true));
    this._slider.setAttribute('aria-valuenow', this.element.value).setAttribute('aria-valuetext', text);
    if (this._output) this._output.textContent = text;
  }
}

/**
 * The attribute names a global function of the page, which has to exist when the slider is built.
 * Otherwise formatValue serves, and ignores the wish for a short text.
 */
function findFormatter(name = ''): Formatter {
  const pageFunction: unknown = Reflect.get(window, name);
  return typeof pageFunction === 'function' ? (pageFunction as Formatter) : formatValue;
}

/**
 * Looks among the input's siblings and their descendants, and compares the whole "for" attribute,
 * so a list of several ids does not match.
 */
function findOutput({ id, parentElement }: HTMLInputElement): HTMLOutputElement | undefined {
  return [...(parentElement?.querySelectorAll('output') ?? [])].find((output) => output.getAttribute('for') === id);
}
