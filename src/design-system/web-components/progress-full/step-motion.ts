import { animate, jump } from '../foundation/animate';
import { EASE_OUT_QUAD } from '../foundation/easings';

const SHOWN = 'open';
const HIDDEN = 'hide-content';
const MOVE_TIME = 400;

/** `width` is in percent of the row. */
export function showStep(step: HTMLElement, width: number, animated: boolean): void {
  Object.assign(step.style, { display: 'inline-block', width: `${width}%` });
  const look = { 'margin-left': '0%', 'margin-right': '0%', opacity: '1' };
  move(step, look, animated && step.classList.contains(HIDDEN), () => mark(step, true));
}

export function hideStep(step: HTMLElement, width: number, side: 'left' | 'right', animated: boolean): void {
  const look = { 'margin-left': '0%', 'margin-right': '0%', [`margin-${side}`]: `-${width}%`, opacity: '0' };
  move(step, look, animated && step.classList.contains(SHOWN), () => {
    step.style.display = 'none';
    mark(step, false);
  });
}

function move(step: HTMLElement, look: Record<string, string>, animated: boolean, end: () => void): void {
  if (animated) {
    void animate(step, look, MOVE_TIME, { easing: EASE_OUT_QUAD }).then((finished) => finished && end());
    return;
  }
  jump(step, look);
  end();
}

function mark(step: HTMLElement, shown: boolean): void {
  step.classList.toggle(SHOWN, shown);
  step.classList.toggle(HIDDEN, !shown);
}
