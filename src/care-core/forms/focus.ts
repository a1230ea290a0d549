import { afterNextRender, ElementRef, inject, Injector } from '@angular/core';

/** Focuses an element that is just being shown, as soon as it can take the focus. */
export function setFocus(elementRef: ElementRef<HTMLElement> | null | undefined): void {
  setTimeout(() => elementRef?.nativeElement?.focus());
}

/** Gives a function that moves the focus to something that the next drawing brings, or leaves in place. */
export function injectFocusAfterRender(): (target: () => ElementRef<HTMLElement> | Focusable | undefined) => void {
  const injector = inject(Injector);

  return (target) => {
    const focus = () => {
      const found = target();
      (found instanceof ElementRef ? found.nativeElement : found)?.focus();
    };
    afterNextRender(focus, { injector });
  };
}

type Focusable = Pick<HTMLElement, 'focus'>;
