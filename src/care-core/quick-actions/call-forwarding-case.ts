/** When calls are forwarded, in the order in which the cases are sent. */
export enum CallForwardingCaseName {
  UNCONDITIONAL = 'unconditional',
  BUSY = 'busy',
  NOREPLY = 'noReply',
  NOTREACHABLE = 'notReachable',
}

export interface CallForwardingCaseModel {
  name: CallForwardingCaseName;
  isActive: boolean;
  /** The target in API form; empty when there is none. */
  phoneNumber: string;
  /** It belongs to what the line remembers while its forwarding is switched off. */
  wasActive: boolean;
}

export const isForwarding = (cases: CallForwardingCaseModel[]) => cases.some(({ isActive }) => isActive);

/** The cases that forward now, or else the remembered ones. */
export const getConfiguredCases = (cases: CallForwardingCaseModel[]) =>
  cases.filter(({ isActive, wasActive }) => (isForwarding(cases) ? isActive : wasActive));
