import { injectTracker, Tracker } from '@front-end-library';

export const MessageWorkflowStep = {
  DEFAULT: 'DEFAULT',
  DELETE_CONFIRMATION: 'DELETE_CONFIRMATION',
  ERROR: 'ERROR',
  SUCCESS: 'SUCCESS',
} as const;
export type MessageWorkflowStep = (typeof MessageWorkflowStep)[keyof typeof MessageWorkflowStep];

/** To the analytics, whatever is not archived is new. */
export type MessageKind = 'new' | 'archived';

export const injectMessagesTracker = (kind: () => MessageKind): Tracker =>
  injectTracker(() => `${kind()}-voice-messages`, 'voxilo-messages');
