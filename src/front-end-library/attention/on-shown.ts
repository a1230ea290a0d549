import { afterEveryRender, AfterRenderRef, ElementRef, inject } from '@angular/core';

/**
 * Calls back each time the host element comes to stand in the page and is displayed.
 * What a card does not draw right now, or what the style hides on this screen, does not count.
 */
export function onShown(callback: () => void): AfterRenderRef {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  let shown = false;

  return afterEveryRender({
    read: () => {
      const wasShown = shown;
      shown = element.isConnected && isDisplayed(element);
      if (shown && !wasShown) callback();
    },
  });
}

/** iOS before 17.4 cannot tell; there only the attribute counts. */
const isDisplayed = (element: HTMLElement) => element.checkVisibility?.() ?? !element.closest('[hidden]');
