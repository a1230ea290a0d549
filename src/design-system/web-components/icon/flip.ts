export type FlipDirection = 'none' | 'horizontal' | 'vertical' | 'both';

const scales: Record<FlipDirection, string> = {
  none: 'scale(1, 1)',
  horizontal: 'scale(-1, 1)',
  vertical: 'scale(1, -1)',
  both: 'scale(-1, -1)',
};

/** As a transform. */
export const flipOf = (direction: FlipDirection) => scales[direction] ?? scales.none;
