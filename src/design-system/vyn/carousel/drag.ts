import { Listeners } from '../listeners';

/** Up to here a pointer that moves still clicks what it was pressed on. */
const CLICK_TOLERANCE = 5;

interface DragHandlers {
  begin(): void;
  /** By whole pixels, since the last call */
  move(step: number): void;
  end(distance: number, duration: number): void;
}

/** Follows one finger or mouse at a time sideways, until the returned function is called. */
export function watchDrags(area: HTMLElement, handlers: DragHandlers): () => void {
  const start = new Listeners();
  const drag = new Listeners();
  let isDragging = false;

  start.add(area, 'dragstart', (event) => event.preventDefault()); // of a picture or a link
  start.add(area, 'pointerdown', ({ button, pointerId, pageX: startX, timeStamp: startTime }) => {
    if (isDragging || button !== 0) return;
    let distance = 0;
    const move = (event: PointerEvent) => {
      if (event.pointerId !== pointerId) return;
      const step = Math.trunc(event.pageX - startX) - distance;
      distance += step;
      if (Math.abs(distance) > CLICK_TOLERANCE) area.setPointerCapture(pointerId);
      handlers.move(step);
    };
    const end = (event: PointerEvent) => {
      if (event.pointerId !== pointerId) return;
      isDragging = false;
      drag.clear();
      handlers.end(event.type === 'pointercancel' ? 0 : distance, event.timeStamp - startTime);
    };
    isDragging = true;
    drag.add(document, 'pointermove', move).add(document, 'pointerup', end).add(document, 'pointercancel', end);
    handlers.begin();
  });

  return () => [start, drag].forEach((listeners) => listeners.clear());
}
