const DOUBLE_TAP_MS = 350;
/** Until then a new step is on its way into its card and can't be read: `care-fade-and-height` takes 600 ms. */
const NEW_STEP_MS = 650;
const SAME_PLACE_PX = 24;

interface Tap {
  control?: Element;
  card?: Element;
  label?: string | null;
  time: number;
  x: number;
  y: number;
}

/**
 * A double tap on "Next" must not press the "Confirm" that has taken its place, nor one on a row's bin the bin of the
 * next row: when something else has come under the finger, the rest of the gesture goes nowhere. Not every phone counts
 * its taps in `detail`, so a finger is also timed; where a card's control has gone, as long as a new step takes to come.
 */
export function ignoreSecondTaps(page: Document): void {
  let first: Tap = { time: 0, x: 0, y: 0 };
  let touchTime = Infinity;

  const timeTouch = ({ pointerType, timeStamp }: PointerEvent) => {
    touchTime = pointerType === 'touch' ? timeStamp : Infinity;
  };
  const filterClick = (event: MouseEvent) => {
    const path = event.composedPath().filter((target) => target instanceof Element);
    const control = findControl(path);
    const card = path.find(({ localName }) => localName === 'qox-card');
    const label = control?.getAttribute('aria-label');
    const tap = { control, card, label, time: event.timeStamp, x: event.x, y: event.y };
    const hasLeftCard = !!first.card && first.control?.isConnected === false;
    const isQuickTouch = touchTime - first.time < (hasLeftCard ? NEW_STEP_MS : DOUBLE_TAP_MS);
    const isSecond = event.detail > 1 || (event.detail === 1 && isQuickTouch);
    if (isSecond && ((hasLeftCard && first.card === card) || hasGivenWay(first, tap))) {
      event.preventDefault();
      event.stopImmediatePropagation();
    } else {
      first = tap;
    }
  };

  page.addEventListener('pointerdown', timeTouch, { capture: true });
  page.addEventListener('click', filterClick, { capture: true });
}

/** A list of options counts as one: it may draw them anew when one is chosen. */
const CONTROLS = 'a, button, input, label, select, textarea, [role="button"], [role="link"], [role="listbox"]';

/** A tap on a label clicks its field as well. */
function findControl(path: Element[]): Element | undefined {
  const control = path.find((element) => element.matches(CONTROLS));
  return control instanceof HTMLLabelElement ? (control.control ?? control) : control;
}

/** Two quick taps in different places are two wishes, but in a card that goes on to its next step. */
function hasGivenWay({ control, label, x, y }: Tap, next: Tap): boolean {
  const isSamePlace = Math.hypot(next.x - x, next.y - y) < SAME_PLACE_PX;
  return !!control && isSamePlace && (next.control !== control || next.label !== label);
}
