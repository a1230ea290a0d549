import { afterEveryRender, ElementRef, inject } from '@angular/core';
import { getRowHeight } from './row-height';

/**
 * A row that moves or goes loses the focus. Keyboard users carry on from the same button of the row at the given index,
 * which a long list first has to scroll to and draw.
 */
export function injectKeepFocus(): (index: number) => void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  let wish: { index: number; button: number } | undefined;

  afterEveryRender(() => {
    if (!wish) return;

    scrollToRow(host.querySelector('cdk-virtual-scroll-viewport') ?? host.querySelector('.list'), wish.index);
    const row = host.querySelector<HTMLElement>(`[data-index="${wish.index}"]`);
    if (!row) return;

    const button = buttonsOf(row)[wish.button];
    (button.disabled ? row : button).focus({ preventScroll: true });
    wish = undefined;
  });

  return (index) => {
    const pressed = host.querySelector<HTMLButtonElement>('button:focus-visible');
    const row = pressed?.closest('[data-index]');
    wish = pressed && row && index >= 0 ? { index, button: buttonsOf(row).indexOf(pressed) } : undefined;
  };
}

const buttonsOf = (row: Element) => [...row.querySelectorAll('button')];

/** No further than it has to. */
function scrollToRow(list: Element | null, index: number): void {
  if (!list) return;

  const height = getRowHeight();
  const top = index * height;
  list.scrollTop = Math.min(top, Math.max(list.scrollTop, top + height - list.clientHeight));
}
