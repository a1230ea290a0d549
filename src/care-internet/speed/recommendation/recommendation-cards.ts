/** For each recommendation: its events' location and labels, and the group of texts that holds its button. */
export const RECOMMENDATION_CARDS = {
  POOR_SPEED: card('tile-optimization', 'poor-speed', 'to-technical-support', 'SPEED_PROBLEM'),
  WRONG_TECHNOLOGY: card('tile-optimization', 'wrong-technology', 'to-technical-support', 'SPEED_PROBLEM'),
  SUBSCRIPTION_UPGRADE: card('tile-faster-internet', 'offers', 'to-offers', 'SUBSCRIPTION_UPGRADE'),
  SIDEGRADE: card('tile-latest-technology', 'sidegrade', 'check-it-now', 'SIDEGRADE'),
  INTERNET_BOOSTER: card('tile-increase-speed', 'internet-booster', 'to-internet-booster', 'INTERNET_BOOSTER'),
  NETWORK_EXPANSION: card('tile-expansion-planned', 'expansion', 'to-contact-form', 'NETWORK_EXPANSION'),
  CHECKER_NETWORK_EXPANSION_FORM: card(
    'tile-expansion-information',
    'expansion-checker',
    'to-contact-form',
    'NETWORK_EXPANSION',
  ),
};

/**
 * Has to stay a function declaration: it is hoisted, so the table above can call it while the
 * module loads. A const arrow function here would throw at that point.
 */
function card<Group extends string>(
  trackingLocation: string,
  trackingLabel: string,
  buttonTrackingLabel: string,
  group: Group,
) {
  // Group and "as const" keep the key's literal type. For 'SIDEGRADE' it is 'SIDEGRADE.BUTTON' and
  // not just string, so the compiler can check the key.
  return { trackingLocation, trackingLabel, buttonTrackingLabel, buttonText: `${group}.BUTTON` as const };
}
