const DOUBLE_TAP_MS = 350;

/**
 * A double tap on "Next" must not press the "Confirm" that has taken its place: once the pressed control is gone,
 * the rest of the gesture goes nowhere. Not every phone counts its taps in `detail`, so a finger is also timed.
 */
export function ignoreSecondTap(area: HTMLElement, isControl: (target: EventTarget) => target is Element): void {
  let first: { control?: Element; time: number } = { time: 0 };
  let isQuickTouch = false;

  const timeTouch = ({ pointerType, timeStamp }: PointerEvent) => {
    isQuickTouch = pointerType === 'touch' && timeStamp - first.time < DOUBLE_TAP_MS;
  };
  const filterClick = (event: MouseEvent) => {
    const isSecond = event.detail > 1 || (event.detail === 1 && isQuickTouch);
    if (isSecond && first.control?.isConnected === false) {
      event.preventDefault();
      event.stopImmediatePropagation();
    } else {
      first = { control: event.composedPath().find(isControl), time: event.timeStamp };
    }
  };

  area.addEventListener('pointerdown', timeTouch, { capture: true });
  area.addEventListener('click', filterClick, { capture: true });
}
