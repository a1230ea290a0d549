import { setPlatformHelpers } from '@stencil/core';

const LONGEST_WAIT = 50;

/**
 * All elements draw from one queue, which would wait for ever for a frame that does not come, as under a test's faked
 * clock. So a real timer runs beside each frame.
 */
export default function drawAlsoWithoutFrames(): void {
  const startTimer = window.setTimeout.bind(window);
  setPlatformHelpers({
    raf(draw: (time: number) => void) {
      let drawn = false;
      const drawOnce = () => {
        if (drawn) return;
        drawn = true;
        draw(performance.now());
      };
      startTimer(drawOnce, LONGEST_WAIT);
      return requestAnimationFrame(drawOnce);
    },
  });
}
