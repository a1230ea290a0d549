export enum LabelValuePairType {
  DEFAULT = 'DEFAULT',
  /** A button with the label, which opens the value as an address. */
  BUTTON = 'BUTTON',
}

/** One row of a detail list. */
export interface LabelValuePair {
  label: string;
  value: string;
  type?: LabelValuePairType;
}

export interface LabelMultiValuePair {
  label: string;
  values: string[];
}
