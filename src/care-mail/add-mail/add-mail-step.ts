export const AddMailStep = {
  /** The card shows its own content. */
  OVERVIEW: 'OVERVIEW',
  MAIL: 'MAIL',
  PASSWORD: 'PASSWORD',
  CONFIRMATION: 'CONFIRMATION',
} as const;
export type AddMailStep = (typeof AddMailStep)[keyof typeof AddMailStep];
