import { injectTexts } from '../texts/texts';
import { Speed } from './speed';

/** For screen readers: "2.5 Gigabits per second". It follows the language like any text. */
export function injectSpokenSpeed(): (speed: Speed) => string {
  const t = injectTexts();
  return ({ speed, speedUnitTag }) => `${speed} ${t(speedUnitTag)}`;
}
