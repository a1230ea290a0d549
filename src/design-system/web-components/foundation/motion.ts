interface Timing {
  duration: number;
  delay: number;
  easing: string;
}

/** No time at all for somebody who has asked for reduced motion. */
export function motionTime(milliseconds: number): number {
  return window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : milliseconds;
}

/** Lets the element wait in this look and then move to the one that it has, which leaves nothing to clear up. */
export function enter(element: Element, look: Keyframe, { duration, delay, easing }: Timing): void {
  element.getAnimations().forEach((earlier) => earlier.cancel());
  element.animate([{ ...look, offset: 0 }], {
    duration: motionTime(duration),
    delay: motionTime(delay),
    easing,
    fill: 'backwards',
  });
}
