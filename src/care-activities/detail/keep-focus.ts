import { afterRenderEffect, ElementRef, inject } from '@angular/core';

/** When another view takes the pressed control away, the focus goes to the host and not to the top of the page. */
export function keepFocus(view: () => unknown): void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  let hasBeenUsed = false;
  host.tabIndex = -1;
  host.addEventListener('focusin', () => (hasBeenUsed = true));

  afterRenderEffect(() => {
    view();
    const { activeElement, body } = host.ownerDocument;
    if (hasBeenUsed && activeElement === body) host.focus({ preventScroll: true });
  });
}
