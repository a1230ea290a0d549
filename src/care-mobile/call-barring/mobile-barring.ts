export interface MobileBarringSummary {
  barrings: MobileBarring[];
  enforceYouthProtection?: boolean;
}

/** Is saved as it came, with whatever further fields it has. */
export interface MobileBarring {
  type: MobileBarringType;
  /** The only field that the app changes. */
  customerBarringActive: boolean;
  /** The customer cannot lift it. */
  operatorBarringActive: boolean;
}

interface MobileBarringType {
  /** The back end may know further names. */
  name: MobileBarringName;
  isYouthSensitive?: boolean;
}

export enum MobileBarringName {
  BARRING_VAS_ADULT = 'BARRING_VAS_ADULT',
  BARRING_VAS_PREMIUM = 'BARRING_VAS_PREMIUM',
  ROAMING_RESTRICTION = 'ROAMING_RESTRICTION',
  BARRING_0900X_0901X = 'BARRING_0900X_0901X',
  BARRING_0906X = 'BARRING_0906X',
  INTERNATIONAL_RESTRICTION = 'INTERNATIONAL_RESTRICTION',
  BLOCK_ROAMING_INFO_SMS_WORLDWIDE = 'BLOCK_ROAMING_INFO_SMS_WORLDWIDE',
  BLOCK_ROAMING_INFO_SMS_IN_NEIGHBOUR_COUNTRIES_ONLY = 'BLOCK_ROAMING_INFO_SMS_IN_NEIGHBOUR_COUNTRIES_ONLY',
}

export const isBarred = (barring: MobileBarring): boolean =>
  barring.customerBarringActive || barring.operatorBarringActive;

/** Those of the given names, in the back end's order. */
export const relevantBarrings = (summary: MobileBarringSummary | undefined, names: readonly MobileBarringName[]) =>
  summary?.barrings.filter(({ type }) => names.includes(type.name)) ?? [];

/** With the customer's settings of the saved ones. */
export const withBarrings = (summary: MobileBarringSummary, saved: readonly MobileBarring[]): MobileBarringSummary => ({
  ...summary,
  barrings: summary.barrings.map((barring) => {
    const { customerBarringActive } = saved.find(({ type }) => type.name === barring.type.name) ?? barring;
    return { ...barring, customerBarringActive };
  }),
});
