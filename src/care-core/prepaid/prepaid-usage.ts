type Quantity = number | string;

/** A package of a prepaid line. With `hasWarning`, a missing text is the key of a note that says so. */
export interface PrepaidFreeunitGroup {
  hasWarning: boolean;
  riloLink?: string;
  title?: string;
  renewal?: string | boolean;
  renewalText?: string;
  startDate: Date | null;
  endDate: Date | null;
  prepaidFreeunits: PrepaidFreeunit[];
}

/** What a package includes: minutes, messages or data. A missing title or rest is the key of a note that says so. */
export interface PrepaidFreeunit {
  usageTitle: string;
  titleKey: string;
  usage: { initialQuantity: Quantity; remainingQuantity: Quantity } | null;
  riloLink?: string;
  remainingText: string | null;
  countryTitle: string;
  unlimitedTitle: string | null;
  optionTitle: string;
  unlimited?: boolean;
  /** The numbers that the unit is tied to, then the slots that are still free. */
  numbers: PrepaidNumber[] | null;
}

export interface PrepaidNumber {
  number: string;
  name?: string;
}

export interface PrepaidUsageResponse {
  /** Any text means that figures may be missing. */
  warningMessage?: string | null;
  riloLink?: string;
  freeunitTypes: { freeunitGroups: FreeunitGroupResponse[] }[];
}

export interface FreeunitGroupResponse {
  title?: string;
  renewal?: string | boolean;
  renewalText?: string;
  startDate?: string | null;
  endDate?: string | null;
  freeunitAreas: FreeunitAreaResponse[];
}

export interface FreeunitAreaResponse {
  countryTitle?: string;
  freeunits: FreeunitResponse[];
}

export interface FreeunitResponse {
  usageTitle?: string;
  titleKey: string;
  initialQuantity?: Quantity | null;
  remainingQuantity?: Quantity | null;
  remainingText?: string | null;
  unlimitedTitle?: string | null;
  optionTitle?: string;
  unlimited?: boolean;
  phoneNumberInfo?: PhoneNumberInfo | null;
}

export interface PhoneNumberInfo {
  numbers?: PrepaidNumber[];
  included: number;
  used: number;
}
