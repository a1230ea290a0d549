import { visibleArea } from './visible-area';

export type ListDirection = 'bottom' | 'top';

/** Kept free between the list and the upper or lower edge of what is in sight. */
const minSpaceToWindow = 24;

/** Finds the side of the header that has room for the list, and shortens the list where neither has. */
export function fitList(
  select: HTMLElement,
  list: HTMLElement,
  header: HTMLElement,
  maxHeight?: number | string,
): ListDirection {
  list.style.maxHeight = Number(maxHeight) ? `${maxHeight}px` : String(maxHeight || '');
  const { top, bottom } = header.getBoundingClientRect();
  const area = visibleArea(select);
  const above = top - area.top - minSpaceToWindow;
  const below = area.bottom - bottom - minSpaceToWindow;

  if (below >= list.offsetHeight) return 'bottom';
  if (above >= list.offsetHeight) return 'top';
  list.style.maxHeight = `${Math.max(above, below)}px`;
  return above > below ? 'top' : 'bottom';
}
