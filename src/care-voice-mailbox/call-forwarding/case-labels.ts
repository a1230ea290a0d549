import { CallForwardingCaseName } from '@care-core';

export const CASE_LABELS = {
  [CallForwardingCaseName.UNCONDITIONAL]: 'VOXILO.SETTINGS.ALL_CALLS',
  [CallForwardingCaseName.BUSY]: 'VOXILO.OCCUPIED.LABEL',
  [CallForwardingCaseName.NOREPLY]: 'VOXILO.NO_ANSWER.LABEL',
  [CallForwardingCaseName.NOTREACHABLE]: 'VOXILO.UNAVAILABLE.LABEL',
};
