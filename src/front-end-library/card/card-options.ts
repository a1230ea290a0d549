/** What a card does while an agent works in the customer's session. */
export enum CardAgentView {
  SHOW_AGENT_INFO = 'SHOW_AGENT_INFO',
  SHOW_AGENT_INFO_AND_DISABLE_BUTTONS = 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS',
}

/** Where a card stands; it decides the level of the card's heading. */
export enum AriaCardLocation {
  SUBPAGE = 'SUBPAGE',
  HUB = 'HUB',
  ACCORDION = 'ACCORDION',
  DASHBOARD = 'DASHBOARD',
}

export enum CardSubtitleColor {
  GREEN = 'GREEN',
  RED = 'RED',
  DISABLED = 'DISABLED',
}
