import { ElementRef } from '@angular/core';

/** Focuses an element that is just being shown, as soon as it can take the focus. */
export function setFocus(elementRef: ElementRef<HTMLElement> | null | undefined): void {
  setTimeout(() => elementRef?.nativeElement?.focus());
}
