/*
 * Picks exactly one recommendation from the facts about a line. chooseRecommendation walks through
 * the conditions in order of priority and returns at the first that holds, so moving a line
 * changes what customers are told. The helpers below it compare download speeds and technologies;
 * they are pure and keep no state.
 */
import { AccessTechnology, isFirstTechnologyGreater } from '../../line/access-technology';
import { BundleProductName } from '../../line/bundle-product-name';
import { Speed } from '../../line/speed';
import { LineSpeedFigures } from '../line-speed-figures';

/** The members' names stand in the keys of their texts and in the log. */
export enum InternetSpeedRecommendation {
  /**
   * Its value is 0 and therefore falsy, so callers must compare with undefined to learn whether
   * there is a recommendation.
   */
  NONE,
  NETWORK_EXPANSION,
  CHECKER_NETWORK_EXPANSION_FORM,
  SUBSCRIPTION_UPGRADE,
  INTERNET_BOOSTER,
  SIDEGRADE,
  WRONG_TECHNOLOGY,
  POOR_SPEED,
}

/**
 * Relies on the reverse mapping of numeric enums, so 5 gives "SIDEGRADE". Members with string
 * values would have no such mapping.
 */
export const nameOf = (recommendation: InternetSpeedRecommendation) =>
  InternetSpeedRecommendation[recommendation] as keyof typeof InternetSpeedRecommendation;

export interface SpeedFacts {
  internetSpeeds: LineSpeedFigures;
  mainAccessTechnology: AccessTechnology;
  /** The best at the address; UNKNOWN when the network didn't tell. */
  availableAccessTechnology: AccessTechnology;
  bundleElasticPathId?: string;
  internetName: string;
  /** The back end finds the line slower than it should be. */
  isPoorSpeedReported: boolean;
  isXGSPONFeatureToggleActive: boolean;
  isInternetBoosterEligible: boolean;
  isNetworkExpansionInfoAvailable: boolean;
}

/** A faster plan is offered only where the line carries this much more than the present one. */
const ABO_UPGRADE_THRESHOLD_FACTOR = 1.1;

/** What would help this line most. */
export function chooseRecommendation(facts: SpeedFacts): InternetSpeedRecommendation {
  if (facts.isPoorSpeedReported) return InternetSpeedRecommendation.POOR_SPEED;
  // On fiber, a faster plan comes before a change of technology. With a line of 110 and a plan of
  // 100, the upgrade wins even if a better fiber is on offer.
  if (isFiber(facts.mainAccessTechnology) && isAboUpgradePossible(facts)) {
    return InternetSpeedRecommendation.SUBSCRIPTION_UPGRADE;
  }
  if (isSidegradePossible(facts)) return InternetSpeedRecommendation.SIDEGRADE;
  if (isTechnologyUpgradePossible(facts)) return InternetSpeedRecommendation.WRONG_TECHNOLOGY;
  // Stands before the second upgrade check, so a line without fiber that carries 200 on a plan of
  // 100 gets the booster first if it is eligible.
  if (facts.isInternetBoosterEligible) return InternetSpeedRecommendation.INTERNET_BOOSTER;
  if (isAboUpgradePossible(facts)) return InternetSpeedRecommendation.SUBSCRIPTION_UPGRADE;
  if (facts.isNetworkExpansionInfoAvailable) return InternetSpeedRecommendation.NETWORK_EXPANSION;
  // The last resort for a line below its plan that nothing above could help.
  if (hasPoorSpeed(facts)) return InternetSpeedRecommendation.CHECKER_NETWORK_EXPANSION_FORM;
  return InternetSpeedRecommendation.NONE;
}

export const isStandaloneFiber = (technology: AccessTechnology) => technology === AccessTechnology.STANDALONE_FIBER;
export const isSharedFiber = (technology: AccessTechnology) => technology === AccessTechnology.SHARED_FIBER;
const isFiber = (technology: AccessTechnology) => isStandaloneFiber(technology) || isSharedFiber(technology);

/**
 * The plan must be the limit: the customer gets all of it, and the line alone, without bonding,
 * carries at least 1.1 times as much. For a plan of 100, a line of 110 qualifies and 109.9
 * doesn't. Leave the comparison to Speed, since 1.1 * 100 is slightly above 110 in floating point.
 */
function isAboUpgradePossible({ internetSpeeds, bundleElasticPathId, internetName }: SpeedFacts): boolean {
  const { effectiveDownSpeed, aboDownSpeed, mainLineDownSpeed } = internetSpeeds;
  const threshold = new Speed(ABO_UPGRADE_THRESHOLD_FACTOR * aboDownSpeed.speedInMbit);
  const isLargestPlan = bundleElasticPathId === BundleProductName.KUBO_HOME && internetName === 'Velmaro Top';
  return (
    effectiveDownSpeed.isEqualTo(aboDownSpeed) && mainLineDownSpeed.isGreaterThanOrEqual(threshold) && !isLargestPlan
  );
}

function isSidegradePossible(facts: SpeedFacts): boolean {
  const available = facts.availableAccessTechnology;
  // Shared fiber counts only with the toggle on. With it off, a slow line can still reach
  // WRONG_TECHNOLOGY through the next check.
  const isOnOffer = isStandaloneFiber(available) || (isSharedFiber(available) && facts.isXGSPONFeatureToggleActive);
  return isOnOffer && hasBetterTechnology(facts);
}

function isTechnologyUpgradePossible(facts: SpeedFacts): boolean {
  const { maxPossibleDownSpeed, effectiveDownSpeed } = facts.internetSpeeds;
  // An unknown maximum makes this false, so a better technology alone isn't enough.
  return hasPoorSpeed(facts) && !!maxPossibleDownSpeed?.isGreaterThan(effectiveDownSpeed) && hasBetterTechnology(facts);
}

const hasBetterTechnology = (facts: SpeedFacts) =>
  isFirstTechnologyGreater(facts.availableAccessTechnology, facts.mainAccessTechnology);

/**
 * The effective speed is capped at the plan's, so it is either equal to it or lower, as with 10 on
 * a plan of 100.
 */
const hasPoorSpeed = ({ internetSpeeds }: SpeedFacts) =>
  internetSpeeds.aboDownSpeed.isGreaterThan(internetSpeeds.effectiveDownSpeed);
