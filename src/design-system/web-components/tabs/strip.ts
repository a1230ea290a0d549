export type Side = 'left' | 'right';

type Edges = Record<Side, number>;

/** Where the parts of a row of tabs stand in the window at one moment. */
export interface Measures {
  header: Edges;
  list: Edges;
  arrowWidth: Record<Side, number>;
}

export function overflows({ header, list }: Measures, side: Side): boolean {
  return Math.floor(side === 'left' ? header.left - list.left : list.right - header.right) > 0;
}

/** On which side the tab reaches under an arrow or beyond it. */
export function hiddenSide({ header, arrowWidth }: Measures, tab: Edges): Side | undefined {
  if (Math.ceil(tab.left) < header.left + arrowWidth.left) return 'left';
  if (Math.floor(tab.right) > header.right - arrowWidth.right) return 'right';
  return undefined;
}

/** How far the strip must go to the left to show the tab, though never past the ends of the list. */
export function moveToShow(measures: Measures, tab: Edges): number {
  const { header, list, arrowWidth } = measures;
  const side = hiddenSide(measures, tab);
  if (!side) return 0;
  const limit = Math.floor(list[side] - header[side]);
  return side === 'left'
    ? Math.max(tab.left - header.left - arrowWidth.left, limit)
    : Math.min(tab.right - header.right + arrowWidth.right, Math.max(limit, 0));
}
