import { defineIcon } from '../icon/vyn-icon';
import drawAlsoWithoutFrames from './frames';

/** Runs before the first element is drawn. Many of them hold icons, which a page may not have defined yet. */
export default function start(): void {
  defineIcon();
  drawAlsoWithoutFrames();
}
