/** The part of the window in which an element can be seen: a page that scrolls by itself may begin below a header. */
export function visibleArea(element: Element): { top: number; bottom: number } {
  let scroller = element.parentElement;
  while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY)) scroller = scroller.parentElement;
  const { top, bottom } = scroller?.getBoundingClientRect() ?? { top: 0, bottom: Infinity };
  return { top: Math.max(top, 0), bottom: Math.min(bottom, window.innerHeight) };
}
