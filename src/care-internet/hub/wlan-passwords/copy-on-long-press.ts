/*
 * Lets a long press on text inside a button copy that text, while a short press still reaches the
 * button. Pressing starts a timer and releasing stops it; when it runs out, the marked text is
 * selected and then copied. The selection left behind tells the click that follows to do nothing.
 */
import { contentChildren, DestroyRef, Directive, ElementRef, inject, input } from '@angular/core';
import { DocumentRef, injectNearestTracker, WindowRef } from '@front-end-library';

/**
 * In milliseconds.
 */
const LONG_PRESS = 750;

/** Marks the text that a long press on the surrounding `careSelectableButtonText` copies. */
@Directive({ selector: '[careSelectOnLongPress]' })
export class SelectOnLongPressDirective {
  readonly el = inject<ElementRef<HTMLElement>>(ElementRef);
}

/** An area inside a button. A long press selects and copies its marked text, and doesn't press the button. */
@Directive({
  selector: '[careSelectableButtonText]',
  host: {
    style: 'user-select: text; -webkit-user-select: text',
    '(click)': 'onClick($event)',
    '(mousedown)': 'onMouseDown()',
    '(touchstart)': 'onMouseDown()',
    '(mouseup)': 'onMouseUp()',
    '(touchend)': 'onMouseUp()',
    '(touchcancel)': 'onMouseUp()',
  },
})
export class SelectableButtonTextDirective {
  readonly trackingLocation = input<string>();
  readonly trackingCategory = input<string>();

  private readonly window = inject(WindowRef).nativeWindow;
  private readonly document = inject(DocumentRef).nativeDocument;
  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingCategory);
  private readonly selectOnLongPressElement = contentChildren(SelectOnLongPressDirective, { descendants: true });
  private timeout?: ReturnType<typeof setTimeout>;

  constructor() {
    inject(DestroyRef).onDestroy(() => clearTimeout(this.timeout));
  }

  protected onMouseDown(): void {
    // One touch can fire both touchstart and mousedown. Clearing first leaves a single timer
    // running.
    clearTimeout(this.timeout);
    const selection = this.window.getSelection();
    if (!selection) return;

    this.timeout = setTimeout(() => {
      this.select(selection);
      this.copy();
    }, LONG_PRESS);
  }

  protected onMouseUp(): void {
    clearTimeout(this.timeout);
  }

  protected onClick(event: Event): void {
    // A click with nothing selected passes on to the button. With selected text, wherever it is on
    // the page, the click ends here.
    if (!this.window.getSelection()?.toString()) return;
    event.stopPropagation();
    event.preventDefault();
  }

  private select(selection: Selection): void {
    const range = this.document.createRange();
    this.selectOnLongPressElement().forEach(({ el }) => range.selectNode(el.nativeElement));
    // Browsers may ignore a further range while another is selected, so the old one goes first.
    // `copy` takes whatever is selected, hence the order in the timer.
    selection.removeAllRanges();
    selection.addRange(range);
    this.tracker.track('button', 'select-wlan-key');
  }

  private copy(): void {
    try {
      this.document.execCommand('copy');
      this.tracker.track('button', 'copy-to-clipboard-success');
    } catch (error) {
      console.error('could not copy to clipboard', error);
      this.tracker.track('button', 'copy-to-clipboard-failed');
    }
  }
}
