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

export const CASE_LABELS = {
  [CallForwardingCaseName.UNCONDITIONAL]: 'VOXILO.SETTINGS.ALL_CALLS',
  [CallForwardingCaseName.BUSY]: 'VOXILO.OCCUPIED.LABEL',
  [CallForwardingCaseName.NOREPLY]: 'VOXILO.NO_ANSWER.LABEL',
  [CallForwardingCaseName.NOTREACHABLE]: 'VOXILO.UNAVAILABLE.LABEL',
};

export const isForwarding = (cases: CallForwardingCaseModel[]) => cases.some(({ isActive }) => isActive);

/** The cases that forward now, or else the remembered ones. */
export const getConfiguredCases = (cases: CallForwardingCaseModel[]) =>
  cases.filter(({ isActive, wasActive }) => (isForwarding(cases) ? isActive : wasActive));

export const hasAllCases = (cases: CallForwardingCaseModel[]) =>
  Object.values(CallForwardingCaseName).every((wanted) => cases.some(({ name }) => name === wanted));
