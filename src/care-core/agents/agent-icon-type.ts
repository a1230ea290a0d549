/** Marks what a call-centre agent may or may not use in the customer's session. */
export enum AgentIconType {
  NONE,
  AGENT_ONLY,
  NON_AGENT_ONLY,
}
