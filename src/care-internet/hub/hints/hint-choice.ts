/*
 * Picks the hint for the internet hub from facts that the caller has gathered.
 * calcShowRecommendation goes through its rules in order of precedence and returns at the first
 * that holds, so moving a rule changes what customers see. The helpers below it decide about
 * bundle, plan and line, and keep no state.
 */
import { KuboProductId } from '@care-core';
import { AccessTechnology, mapToAccessTechnology } from '../../line/access-technology';
import { BundleProductName } from '../../line/bundle-product-name';
import { Outage, POOR_SPEED_RECOMMENDATION } from '../../line/outage';
import { Speed } from '../../line/speed';
import { HintHideKey } from './hint-hide.service';

/**
 * The order here is not the precedence. XGSPON_SIDEGRADE is 0 and therefore falsy, so compare a
 * result with undefined instead of testing its truth.
 */
export enum HintType {
  XGSPON_SIDEGRADE,
  DDSO_RECOMMENDATION,
  INTERNET_BOOSTER,
  OTHER,
  TEMP_SPEEDUP_CORONA,
}

export interface HintFacts {
  bundleId?: string;
  bundleElasticPathId?: string;
  internetName: string;
  mainAccessTechnology?: string | null;
  maxPossibleDownSpeed?: Speed;
  hasOutages: boolean;
  recommendation?: Pick<Outage, 'subType'>;
  showBoosterTeaser?: boolean;
  isWhitelistedForTempSpeedup?: boolean;
  isXGSPONFeatureToggleActive?: boolean;
  /** Hints that give way to the next. */
  skipped: HintHideKey[];
}

/** The one hint that the hub shows, if any: the first rule that holds. */
export function calcShowRecommendation(facts: HintFacts): HintType | undefined {
  const isWanted = (key: HintHideKey) => !facts.skipped.includes(key);

  // A skipped hint doesn't end the search: the rules below still get their chance.
  if (isSpedUp(facts) && isWanted(HintHideKey.HIDE_TEMP_SPEEDUP_CORONA_HINT)) return HintType.TEMP_SPEEDUP_CORONA;
  if (hasLargePlan(facts) && isXgsPonSidegradePossible(facts) && isWanted(HintHideKey.HIDE_XGSPON_SIDEGRADE)) {
    return HintType.XGSPON_SIDEGRADE;
  }
  // Stands before the check for outages, so a diagnosis of the line shows even during one. It
  // doesn't consult skipped.
  if (LINE_DIAGNOSES.includes(facts.recommendation?.subType)) return HintType.DDSO_RECOMMENDATION;
  // From here on an outage silences everything, the booster as well as other recommendations.
  if (facts.hasOutages) return undefined;
  if (facts.showBoosterTeaser && isWanted(HintHideKey.HIDE_INTERNET_BOOSTER)) return HintType.INTERNET_BOOSTER;
  return facts.recommendation ? HintType.OTHER : undefined;
}

/**
 * The element type admits undefined so that includes accepts a missing subType, which matches
 * nothing.
 */
const LINE_DIAGNOSES: (string | undefined)[] = ['qip_instable_access_line_rule_BT', POOR_SPEED_RECOMMENDATION];

const SMALL_BUNDLES: (string | undefined)[] = [
  BundleProductName.BASIC_BUNDLE,
  BundleProductName.KUBO_HOME_LIGHT,
  BundleProductName.TANDRA_XS_20,
  BundleProductName.TANDRA_XS_20_OHNE_FX,
  BundleProductName.TANDRA_XS_20_OHNE_FX_TV_LIGHT_NEW,
  BundleProductName.TANDRA_XS_20_TV_LIGHT_NEW,
  BundleProductName.TANDRA_XS,
  BundleProductName.TANDRA_XS_OHNE_FX,
  BundleProductName.TANDRA_XS_OHNE_FX_TV_LIGHT_NEW,
  BundleProductName.TANDRA_XS_TV_LIGHT_NEW,
];

const GIGABIT = new Speed(1000);

const isSpedUp = (facts: HintFacts) =>
  facts.isWhitelistedForTempSpeedup && SMALL_BUNDLES.includes(facts.bundleElasticPathId);

const hasLargePlan = ({ bundleId, internetName }: HintFacts) =>
  bundleId === KuboProductId.KUBO_HOME && internetName.includes('Velmaro Top');

/**
 * An unknown speed rules the hint out, just as the toggle does when it is off or missing.
 */
function isXgsPonSidegradePossible({ maxPossibleDownSpeed, ...facts }: HintFacts): boolean {
  if (!facts.isXGSPONFeatureToggleActive || !maxPossibleDownSpeed) return false;

  switch (mapToAccessTechnology(facts.mainAccessTechnology)) {
    case AccessTechnology.ADSL:
    case AccessTechnology.VDSL:
      // On copper exactly 1000 is enough, while 999 is not.
      return maxPossibleDownSpeed.isGreaterThanOrEqual(GIGABIT);
    case AccessTechnology.STANDALONE_FIBER:
      // On fibre the line must allow more than a gigabit: 1000 gives no hint, 10000 does.
      return maxPossibleDownSpeed.isGreaterThan(GIGABIT);
    default:
      return false;
  }
}
