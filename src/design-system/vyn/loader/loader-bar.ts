/*
 * Shows a file's progress by writing into whichever parts the markup has. The parts are looked up
 * once, when the bar is created, and the setters write to them from then on. Progress works
 * without any of them, but name and size need their own element and throw without it.
 */
import { DomElement } from '../dom-element';
import { searchAndInitialize } from '../utils';

export function initLoaderBar(): void {
  searchAndInitialize('.loader-bar', (bar) => new LoaderBar(bar));
}

/** Shows how far the transfer of one file has come. */
export class LoaderBar extends DomElement {
  /**
   * Without an indicator, the bar itself gets the width.
   */
  private readonly _filling = this.element.querySelector('.indicator') ?? this.element;
  private readonly _filename = this.find('.detail > .name')?.element;
  private readonly _percentage = this.find('.progress')?.element;
  private readonly _fileSize = this.find('.file-size')?.element;
  private _progress = 0;

  constructor(bar: HTMLElement) {
    super(bar);
    // Inside the percentage, it would be written over.
    if (this._fileSize && this._percentage?.contains(this._fileSize)) this._percentage.after(this._fileSize);
  }

  /** From 0 to 1. */
  get progress(): number {
    return this._progress;
  }

  set progress(fraction: number) {
    this._progress = fraction;
    Object.assign(this.element, { value: String(fraction) });
    // Writes the whole style attribute, so no other inline style on this element is kept.
    this._filling.setAttribute('style', `width: ${100 * fraction}%`);
    // Only the text is rounded: 0.125 gives 13% here and 12.5% above.
    if (this._percentage) this._percentage.textContent = `${Math.round(100 * fraction)}%`;
  }

  get filename(): string | undefined {
    return this._filename?.textContent;
  }

  set filename(name: string | null | undefined) {
    if (!this._filename) throw new Error('Cannot set the filename, missing detail element');
    this._filename.textContent = name ?? '';
  }

  set fileSize(size: string) {
    if (!this._fileSize) throw new Error('Cannot set the fileSize, missing detail element');
    this._fileSize.textContent = size;
  }
}
