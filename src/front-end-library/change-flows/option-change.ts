/** What the element that changes options is told by the card that places it. */
export const OPTION_MODIFICATION = 'OPTION_MODIFICATION';

export enum BundleOptionTileView {
  SwitchOnly = 'SwitchOnly',
}
