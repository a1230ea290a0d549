const DOUBLE_TAP_MS = 350;
const SAME_PLACE_PX = 24;

interface Tap {
  control?: Element;
  label?: string | null;
  time: number;
  x: number;
  y: number;
}

/**
 * A double tap on "Next" must not press the "Confirm" that has taken its place, nor one on a row's bin the bin of the
 * next row: when something else has come under the finger, the rest of the gesture goes nowhere. Not every phone counts
 * its taps in `detail`, so a finger is also timed.
 */
export function ignoreSecondTap(area: HTMLElement, isControl: (target: EventTarget) => target is Element): void {
  let first: Tap = { time: 0, x: 0, y: 0 };
  let isQuickTouch = false;

  const timeTouch = ({ pointerType, timeStamp }: PointerEvent) => {
    isQuickTouch = pointerType === 'touch' && timeStamp - first.time < DOUBLE_TAP_MS;
  };
  const filterClick = (event: MouseEvent) => {
    const control = event.composedPath().find(isControl);
    const tap = { control, label: labelOf(control), time: event.timeStamp, x: event.x, y: event.y };
    const isSecond = event.detail > 1 || (event.detail === 1 && isQuickTouch);
    if (isSecond && hasGivenWay(first, tap)) {
      event.preventDefault();
      event.stopImmediatePropagation();
    } else {
      first = tap;
    }
  };

  area.addEventListener('pointerdown', timeTouch, { capture: true });
  area.addEventListener('click', filterClick, { capture: true });
}

/** Two quick taps in different places are two wishes, as long as the first control is still there. */
function hasGivenWay({ control, label, x, y }: Tap, next: Tap): boolean {
  if (!control) return false;
  if (!control.isConnected) return true;

  const isSamePlace = Math.hypot(next.x - x, next.y - y) < SAME_PLACE_PX;
  return isSamePlace && (next.control !== control || next.label !== label);
}

const labelOf = (control?: Element) => control?.getAttribute('aria-label');
