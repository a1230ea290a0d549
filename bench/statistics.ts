export function median(numbers: number[]): number {
  const sorted = numbers.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return (sorted[Math.floor(middle)] + sorted[Math.ceil(middle)]) / 2;
}

/** Holds 95 % of the medians that the same rounds give when each is drawn by lot, as often as there are rounds. */
export function findRange(numbers: number[]): [least: number, most: number] {
  const draw = () => numbers[Math.floor(Math.random() * numbers.length)];
  const medians = Array.from({ length: 10_000 }, () => median(numbers.map(draw))).sort((a, b) => a - b);
  return [medians[249], medians[9749]];
}
