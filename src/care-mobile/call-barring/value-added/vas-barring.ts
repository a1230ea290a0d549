/*
 * Translates between the two stored barring records and the three choices offered to the customer.
 * One direction tells which records a choice bars, the other works out from the records which
 * choices are locked and which is selected at first. The choices build on each other: barring
 * premium includes barring adult.
 */
import { isBarred, MobileBarring, MobileBarringName } from '../mobile-barring';

export enum VasBarringAction {
  NO_VAS_BARRING = 'NO_VAS_BARRING',
  BARRING_VAS_ADULT = 'BARRING_VAS_ADULT',
  BARRING_VAS_PREMIUM = 'BARRING_VAS_PREMIUM',
}

/**
 * Read for each record when saving: a name in the list gets barred, a name that is not in it gets
 * released.
 */
export const BARRED_BY: Record<VasBarringAction, MobileBarringName[]> = {
  NO_VAS_BARRING: [],
  BARRING_VAS_ADULT: [MobileBarringName.BARRING_VAS_ADULT],
  BARRING_VAS_PREMIUM: [MobileBarringName.BARRING_VAS_ADULT, MobileBarringName.BARRING_VAS_PREMIUM],
};

interface VasBarringOption {
  action: VasBarringAction;
  disabled: boolean;
  preselected: boolean;
}

/**
 * Either result is undefined if its record is not in the list, and callers have to allow for that.
 */
export const findVasBarrings = (barrings: readonly MobileBarring[]) => ({
  adult: barrings.find(({ type }) => type.name === MobileBarringName.BARRING_VAS_ADULT),
  premium: barrings.find(({ type }) => type.name === MobileBarringName.BARRING_VAS_PREMIUM),
});

export function createViewBarrings(
  barrings: readonly MobileBarring[],
  isYouthProtectionActive: boolean,
): VasBarringOption[] {
  const { adult, premium } = findVasBarrings(barrings);
  // Premium is looked at first, since it includes the adult barring. With both set by the
  // customer, only the premium choice is preselected.
  const barsPayments = !!premium?.customerBarringActive;
  return [
    {
      action: VasBarringAction.NO_VAS_BARRING,
      disabled: !!adult?.operatorBarringActive || isYouthProtectionActive,
      preselected: !barsPayments && !adult?.customerBarringActive,
    },
    {
      action: VasBarringAction.BARRING_VAS_ADULT,
      disabled: false,
      preselected: !barsPayments && !!adult && isBarred(adult),
    },
    { action: VasBarringAction.BARRING_VAS_PREMIUM, disabled: false, preselected: barsPayments },
  ];
}
