import type { Side } from './strip';

const SHORTEST_SWIPE = 30;

/** Tells where each sideways swipe over the element went, until the returned function is called. */
export function onSwipe(element: HTMLElement, callback: (towards: Side) => void): () => void {
  let start: PointerEvent | undefined;
  const begin = (event: PointerEvent) => {
    event.stopPropagation(); // the page has its own use for swipes
    start = event;
  };
  const end = ({ clientX, clientY }: PointerEvent) => {
    if (!start) return;
    const [across, down] = [clientX - start.clientX, clientY - start.clientY];
    start = undefined;
    if (Math.abs(across) >= Math.max(SHORTEST_SWIPE, Math.abs(down))) callback(across < 0 ? 'left' : 'right');
  };
  element.addEventListener('pointerdown', begin);
  element.addEventListener('pointerup', end);
  return () => {
    element.removeEventListener('pointerdown', begin);
    element.removeEventListener('pointerup', end);
  };
}
