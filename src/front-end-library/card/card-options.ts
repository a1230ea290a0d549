/** What a card does while an agent works in the customer's session. */
export const CardAgentView = {
  SHOW_AGENT_INFO: 'SHOW_AGENT_INFO',
  SHOW_AGENT_INFO_AND_DISABLE_BUTTONS: 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS',
} as const;
export type CardAgentView = (typeof CardAgentView)[keyof typeof CardAgentView];

/** Where a card stands; it decides the level of the card's heading. */
export const AriaCardLocation = {
  SUBPAGE: 'SUBPAGE',
  HUB: 'HUB',
  ACCORDION: 'ACCORDION',
  DASHBOARD: 'DASHBOARD',
} as const;
export type AriaCardLocation = (typeof AriaCardLocation)[keyof typeof AriaCardLocation];

export type CardSubtitleColor = 'GREEN' | 'RED' | 'DISABLED';
