/** Marks what a call-centre agent may or may not use in the customer's session. */
export type AgentIconType = 'AGENT_ONLY' | 'NON_AGENT_ONLY';
