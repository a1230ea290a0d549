import { afterEveryRender, AfterRenderRef, ElementRef, inject } from '@angular/core';

/**
 * Calls back each time the host element comes to stand in the page and is displayed.
 * What a card does not draw right now, or what the style hides on this screen, does not count.
 * What stands in a closed section counts as shown once that opens, or with `isDisplayed` at once.
 */
export function onShown(callback: () => void, isNew = isVisible): AfterRenderRef {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  let shown = false;

  return afterEveryRender({
    read: () => {
      const wasShown = shown;
      // A closed section has shown nothing yet, but one that opens again shows nothing new.
      shown = element.isConnected && (wasShown ? isDisplayed(element) : isNew(element));
      if (shown && !wasShown) callback();
    },
  });
}

/** iOS before 17.4 cannot tell; there only the attributes count. */
export const isDisplayed = (element: HTMLElement) => element.checkVisibility?.() ?? !element.closest('[hidden]');

/** Android before 121 knows only this older name of the option. */
const isVisible = (element: HTMLElement) =>
  element.checkVisibility?.({ checkVisibilityCSS: true }) ?? !element.closest('[hidden], [inert]');
