export enum CustomerSegment {
  RES = 'RES',
  SME = 'SME',
}

export enum SessionChannel {
  SELFCARE = 'selfcare',
  /** An agent of the call centre works in the customer's session. */
  VEKO = 'veko',
}

/** The values stand in the addresses of the operator's portals. */
export enum SessionContext {
  POLD = 'pold',
  NORVEL = 'norvel',
  ONLINE = 'online',
  ONLINE_4_POLD = 'online4pold',
}
