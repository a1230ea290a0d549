/** What a card does while an agent works in the customer's session. */
export type CardAgentView = 'SHOW_AGENT_INFO' | 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS';

/** Where a card stands; it decides the level of the card's heading. */
export type AriaCardLocation = 'SUBPAGE' | 'HUB' | 'ACCORDION' | 'DASHBOARD';

export type CardSubtitleColor = 'GREEN' | 'RED' | 'DISABLED';
