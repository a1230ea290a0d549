/** The switches of the call filter, in the order in which they are listed and sent. */
export enum ReviRevidiType {
  SPAM = 'SPAM',
  ANONYMOUS = 'ANONYMOUS',
  UNAVAILABLE = 'UNAVAILABLE',
}

/** Which calls the filter turns away. */
export interface ReviRevidiState {
  /** Those that the operator knows as advertising. */
  globalSpam: boolean;
  anonymousCallRejection: boolean;
  /** Those whose source number cannot be traced. */
  unavailableCallRejection: boolean;
}

export const REVIREVIDI_FIELDS = {
  [ReviRevidiType.SPAM]: 'globalSpam',
  [ReviRevidiType.ANONYMOUS]: 'anonymousCallRejection',
  [ReviRevidiType.UNAVAILABLE]: 'unavailableCallRejection',
} as const;

export const getStateForType = (state: ReviRevidiState, type: ReviRevidiType) => state[REVIREVIDI_FIELDS[type]];

export const CallForwardingType = {
  Busy: 'BUSY',
  NoAnswer: 'NO_ANSWER',
  Unavailable: 'UNAVAILABLE',
  Unconditional: 'UNCONDITIONAL',
} as const;
export type CallForwardingType = (typeof CallForwardingType)[keyof typeof CallForwardingType];

export interface CallForwarding {
  type: CallForwardingType;
  active: boolean;
  targetPhoneNumber?: string;
  /** How often it rings before an unanswered call is forwarded. */
  numberOfRings?: number;
}

/** Which numbers a line may not call, in the order in which they are offered. BASE bars none. */
export enum CallBarringType {
  BASE = 'BASE',
  SP1 = 'SP1',
  SP3 = 'SP3',
  SP5 = 'SP5',
  SP4 = 'SP4',
  SP2 = 'SP2',
}

export interface CallBarringState {
  userBarring: CallBarringType;
}

export interface AnonymousStatus {
  /** The line hides its number. */
  active: boolean;
}

export interface DisplayedOutgoingNumber {
  /** What called parties see. */
  displayedOutgoingNumber?: string;
}

export enum CallHistoryStatus {
  RECEIVED = 'RECEIVED',
  MISSED = 'MISSED',
  BLOCKED_REVIREVIDI = 'BLOCKED_REVIREVIDI',
  BLOCKED_MANUAL = 'BLOCKED_MANUAL',
}

export interface CallHistory {
  calls: CallRecord[];
}

export interface CallRecord {
  /** The caller's number, or a word in its place. */
  targetPhoneNumber: string;
  dateTime: string;
  status: CallHistoryStatus;
  blacklistedSince?: string;
  whitelistedSince?: string;
}
