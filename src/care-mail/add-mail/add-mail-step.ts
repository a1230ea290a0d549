export enum AddMailStep {
  /** The card shows its own content. */
  OVERVIEW = 'OVERVIEW',
  MAIL = 'MAIL',
  PASSWORD = 'PASSWORD',
  CONFIRMATION = 'CONFIRMATION',
}
