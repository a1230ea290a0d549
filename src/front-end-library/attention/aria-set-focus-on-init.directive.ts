import { Directive, ElementRef, inject } from '@angular/core';
import { isDisplayed, onShown } from './on-shown';

/** Brings the screen reader to its element each time it is shown. Opening a section leaves the focus on its header. */
@Directive({ selector: '[qoxAriaSetFocusOnInit]' })
export class AriaSetFocusOnInitDirective {
  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    onShown(() => {
      if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
      element.focus();
    }, isDisplayed);
  }
}
