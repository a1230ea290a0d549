/*
 * Checks which hint wins for a given set of facts. Each row names small bundles of facts, which
 * are merged over a plain customer without any hint, and the member of HintType expected from
 * calcShowRecommendation.
 */
import { Speed } from '../../line/speed';
import { calcShowRecommendation, HintFacts, HintType } from './hint-choice';
import { HintHideKey } from './hint-hide.service';

type Facts = Partial<HintFacts>;

const spedUp: Facts = { bundleElasticPathId: 'TANDRA_XS', isWhitelistedForTempSpeedup: true };
/**
 * The defaults just meet the sidegrade rule: VDSL with exactly 1000. The rows then change one fact
 * at a time, such as 999, to fall on the other side.
 */
const fibre = (mainAccessTechnology = 'VDSL', mbits = 1000): Facts => ({
  bundleId: '5-2B7TI',
  internetName: 'Velmaro Top 2',
  isXGSPONFeatureToggleActive: true,
  mainAccessTechnology,
  maxPossibleDownSpeed: new Speed(mbits),
});
const recommends = (subType: string): Facts => ({ recommendation: { subType } });
/**
 * The first subtype counts as a diagnosis of the line and survives an outage; the second stands
 * for any other recommendation.
 */
const [slow, other] = [recommends('qip_poor_speed_rule'), recommends('qip_wlan_rule')];
const outage: Facts = { hasOutages: true };
const booster: Facts = { showBoosterTeaser: true };
/**
 * Replaces the whole list of skipped hints, so two of these in one row would leave only the later
 * one closed.
 */
const closed = (key: HintHideKey): Facts => ({ skipped: [key] });

describe('the hint of the internet hub', () => {
  // Later facts overwrite earlier ones, so a row can start from spedUp or fibre() and then spoil a
  // single condition.
  it.each<[string, Facts[], keyof typeof HintType | undefined]>([
    ['nothing to say', [], undefined],
    ['everything at once', [spedUp, fibre(), slow, outage, booster], 'TEMP_SPEEDUP_CORONA'],
    ['a large bundle on the whitelist', [spedUp, { bundleElasticPathId: 'KUBO_Home' }], undefined],
    ['a small bundle off the whitelist', [spedUp, { isWhitelistedForTempSpeedup: false }], undefined],
    [
      'a closed speed-up',
      [spedUp, fibre(), slow, closed(HintHideKey.HIDE_TEMP_SPEEDUP_CORONA_HINT)],
      'XGSPON_SIDEGRADE',
    ],
    ['ADSL where a gigabit is possible', [fibre('ADSLEMU'), outage], 'XGSPON_SIDEGRADE'],
    ['VDSL where it is not', [fibre('VDSL', 999)], undefined],
    ['fibre where exactly a gigabit is possible', [fibre('BX')], undefined],
    ['fibre where more is possible', [fibre('BX', 10000)], 'XGSPON_SIDEGRADE'],
    ['the new standard already', [fibre('XGSPON', 10000)], undefined],
    ['an unknown capability', [fibre(), { maxPossibleDownSpeed: undefined }], undefined],
    ['another plan', [fibre(), { internetName: 'Velmaro M' }], undefined],
    ['another bundle', [fibre(), { bundleId: '5-2B7WE' }], undefined],
    ['the toggle off', [fibre(), slow, { isXGSPONFeatureToggleActive: false }], 'DDSO_RECOMMENDATION'],
    ['a closed sidegrade', [fibre(), booster, closed(HintHideKey.HIDE_XGSPON_SIDEGRADE)], 'INTERNET_BOOSTER'],
    ['an unstable line in an outage', [recommends('qip_instable_access_line_rule_BT'), outage], 'DDSO_RECOMMENDATION'],
    ['anything else in an outage', [other, booster, outage], undefined],
    ['a booster and a recommendation', [other, booster], 'INTERNET_BOOSTER'],
    ['a closed booster', [other, booster, closed(HintHideKey.HIDE_INTERNET_BOOSTER)], 'OTHER'],
  ])('with %s', (_, facts, hint) => {
    // Built anew for each row, because Object.assign writes into its first argument and facts
    // would otherwise leak into the next row.
    const plain: HintFacts = { internetName: 'Velmaro M', hasOutages: false, skipped: [] };

    // Turns the expected name into the enum's number; undefined stays undefined and means no hint.
    expect(calcShowRecommendation(Object.assign(plain, ...facts))).toBe(hint && HintType[hint]);
  });
});
