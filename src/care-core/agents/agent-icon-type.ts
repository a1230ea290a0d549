/** Marks what a call-centre agent may or may not use in the customer's session. */
export const AgentIconType = {
  AGENT_ONLY: 'AGENT_ONLY',
  NON_AGENT_ONLY: 'NON_AGENT_ONLY',
} as const;
export type AgentIconType = (typeof AgentIconType)[keyof typeof AgentIconType];
