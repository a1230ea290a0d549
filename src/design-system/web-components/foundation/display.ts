/** How far a list or a panel has come. */
export type Display = 'closed' | 'opening' | 'open' | 'closing';

export function isOpenOrOpening(display: Display): boolean {
  return display === 'open' || display === 'opening';
}
