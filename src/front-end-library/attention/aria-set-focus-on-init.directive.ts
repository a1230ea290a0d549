import { Directive, ElementRef, inject } from '@angular/core';
import { onShown } from './on-shown';

/** Brings the screen reader to its element each time the element is shown. */
@Directive({ selector: '[qoxAriaSetFocusOnInit]' })
export class AriaSetFocusOnInitDirective {
  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    onShown(() => {
      if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
      element.focus();
    });
  }
}
