/*
 * Works out the internet access of a home by laying the differences stored under its key over
 * common defaults. The contract, device and network routes all read their special cases from here,
 * so one changed entry can alter several answers. `connectionOf` builds a new object at each call
 * and keeps no state.
 */
import type { Home } from '../customers.ts';

/** The internet access of a home. Speeds are in Mbit/s. */
interface Connection {
  plan: [down: number, up: number];
  /** The best that the network has at the address. */
  capability: Home['access'];
  expansionPlanned?: boolean;
  outage?: 'INCIDENT' | 'CHANGE';
  /** The rule that recommends something. */
  recommendation?: 'qip_poor_speed_rule' | 'qip_wlan_rule';
  /**
   * The first two values show the teaser, the last two count as having a booster.
   */
  booster?: 'offered' | 'needs another plan' | 'no mobile network' | 'not set up';
  router: 'home' | 'business' | 'outdated' | 'none';
  phoneIsAway?: boolean;
  refusesPasswordChange?: boolean;
  hasFixedIps?: boolean;
  hasBackupStick?: boolean;
  hasSecurity?: boolean;
}

/**
 * The differences come last so that they win: 102-5 gets plan [50, 10] but keeps the home router.
 * A key without an entry spreads undefined, which adds nothing.
 */
export const connectionOf = (home: Home): Connection => ({
  plan: [100, 40],
  capability: home.access,
  router: 'home',
  ...differences[home.key],
});

export const hasBooster = ({ booster }: Connection) => booster === 'no mobile network' || booster === 'not set up';

const differences: Record<string, Partial<Connection>> = {
  '100-1': { plan: [100, 20], capability: ['BX', 1000, 1000], booster: 'offered', hasSecurity: true },
  '100-2': { plan: [100, 100] },
  '102-1': { outage: 'INCIDENT', recommendation: 'qip_wlan_rule' },
  '102-2': { plan: [100, 20], outage: 'CHANGE', recommendation: 'qip_poor_speed_rule' },
  '102-3': { plan: [1000, 1000], capability: ['XGSPON', 10000, 10000] },
  '102-4': {
    plan: [50, 10],
    expansionPlanned: true,
    recommendation: 'qip_wlan_rule',
    booster: 'no mobile network',
    phoneIsAway: true,
  },
  '102-5': { plan: [50, 10], booster: 'not set up', refusesPasswordChange: true },
  '102-6': { plan: [100, 20] },
  '102-7': { plan: [50, 10], capability: ['VDSL', 100, 40], router: 'outdated' },
  '102-8': { booster: 'needs another plan', router: 'business', hasFixedIps: true, hasBackupStick: true },
  '102-9': { router: 'none' },
};
