/*
 * Checks the order and the thresholds of chooseRecommendation with a table of cases. Each case
 * names only what differs from a default line, and the test fills in the rest. The speeds pass
 * through the real getLineSpeedFigures, so the capping by the plan is tested along with the
 * choice.
 */
import { AccessTechnology } from '../../line/access-technology';
import { Speed } from '../../line/speed';
import { getLineSpeedFigures } from '../line-speed-figures';
import { chooseRecommendation, nameOf, SpeedFacts } from './recommendation-choice';

const { UNKNOWN, ADSL, VDSL, STANDALONE_FIBER: BX, SHARED_FIBER: XGSPON } = AccessTechnology;

/** Download speeds in Mbit/s. Unless a case says otherwise, VDSL carries exactly the plan's 100. */
type Case = Partial<SpeedFacts> &
  Partial<Record<'line' | 'bonding' | 'plan' | 'possible' | 'has' | 'available', number>>;

const booster = { isInternetBoosterEligible: true };
const expansion = { isNetworkExpansionInfoAvailable: true };
const toggle = { isXGSPONFeatureToggleActive: true };
/**
 * Must equal BundleProductName.KUBO_HOME; otherwise the case with 'Velmaro Top' would get an
 * upgrade instead of NONE.
 */
const kubo = { bundleElasticPathId: 'KUBO_Home' };

/**
 * Many cases meet several conditions at once to pin down which one wins. In the bonding case, 80 +
 * 40 is capped at the plan's 100, so the speed isn't poor, yet the line's own 80 is too little for
 * an upgrade: NONE.
 */
const cases: [ReturnType<typeof nameOf>, Case][] = [
  ['NONE', {}],
  ['POOR_SPEED', { isPoorSpeedReported: true, has: BX, line: 200, ...booster }],
  ['SUBSCRIPTION_UPGRADE', { has: BX, line: 110, available: XGSPON, ...toggle, ...booster }],
  ['SUBSCRIPTION_UPGRADE', { has: XGSPON, line: 1100, plan: 1000, ...booster }],
  ['SIDEGRADE', { has: BX, line: 109.9, available: XGSPON, ...toggle }],
  ['NONE', { has: BX, line: 109.9, available: XGSPON }],
  ['SIDEGRADE', { line: 80, available: BX, possible: 1000, ...booster }],
  ['NONE', { has: BX, available: BX }],
  ['WRONG_TECHNOLOGY', { has: ADSL, line: 10, available: VDSL, possible: 100, ...booster }],
  ['WRONG_TECHNOLOGY', { line: 80, available: XGSPON, possible: 10000 }],
  ['NONE', { has: ADSL, available: VDSL, possible: 200 }],
  ['CHECKER_NETWORK_EXPANSION_FORM', { has: ADSL, line: 10, available: VDSL }],
  ['CHECKER_NETWORK_EXPANSION_FORM', { has: ADSL, line: 10, available: VDSL, possible: 10 }],
  ['CHECKER_NETWORK_EXPANSION_FORM', { line: 80, available: VDSL, possible: 200 }],
  ['INTERNET_BOOSTER', { line: 200, ...booster }],
  ['SUBSCRIPTION_UPGRADE', { line: 200, ...expansion }],
  ['NONE', { line: 80, bonding: 40 }],
  ['NONE', { line: 200, ...kubo, internetName: 'Velmaro Top' }],
  ['SUBSCRIPTION_UPGRADE', { line: 200, ...kubo, internetName: 'Velmaro Top plus' }],
  ['SUBSCRIPTION_UPGRADE', { line: 200, internetName: 'Velmaro Top' }],
  ['NETWORK_EXPANSION', { line: 80, ...expansion }],
];

it.each(cases)('recommends %s for %j', (expected, given) => {
  // The speeds and technologies are taken out here; what remains in facts already has the names of
  // SpeedFacts.
  const { line = 100, bonding, plan = 100, possible, has = VDSL, available = UNKNOWN, ...facts } = given;
  const speeds = getLineSpeedFigures(
    {
      mainLineDownSpeed: new Speed(line),
      mainLineUpSpeed: new Speed(10),
      mainBondingSpeed: { downloadSpeed: bonding },
    },
    { downloadSpeed: `${plan} Mbit/s`, uploadSpeed: '10 Mbit/s' },
  );

  // The case's facts are spread last so that they override the defaults above them.
  const recommendation = chooseRecommendation({
    internetSpeeds: { ...speeds, maxPossibleDownSpeed: possible ? new Speed(possible) : undefined },
    mainAccessTechnology: has,
    availableAccessTechnology: available,
    internetName: 'Velmaro M',
    isPoorSpeedReported: false,
    isXGSPONFeatureToggleActive: false,
    isInternetBoosterEligible: false,
    isNetworkExpansionInfoAvailable: false,
    ...facts,
  });

  // Names are compared instead of numbers, so a failure reads "NONE" and not 0.
  expect(nameOf(recommendation)).toBe(expected);
});
