import { CIRCUMFERENCE } from '../foundation/ring';

export interface PieChartItem {
  value: number;
  /** A name of the chart's palette */
  color?: string;
  label?: string;
  srHint?: string;
}

interface Segment {
  /** In degrees, clockwise from twelve o'clock */
  rotation: number;
  /** Along the circumference */
  width: number;
}

const DEGREES_PER_UNIT = 360 / CIRCUMFERENCE;

/** A gap follows each segment. A value too small for an arc keeps only its gap, and the others share the rest. */
export function toSegments(values: number[], gap: number): Segment[] {
  const total = sum(values);
  const tiny = values.filter((value) => (value / total) * CIRCUMFERENCE < gap);
  const unitsPerValue = total > 0 ? (CIRCUMFERENCE - gap * tiny.length) / (total - sum(tiny)) : 0;
  let end = 0;
  return values.map((value) => {
    const start = end + gap;
    const width = tiny.includes(value) ? 0 : Math.max(value * unitsPerValue - gap, 0);
    end = start + width;
    return { rotation: start * DEGREES_PER_UNIT, width };
  });
}

function sum(values: number[]): number {
  return values.reduce((total, value) => total + value, 0);
}
