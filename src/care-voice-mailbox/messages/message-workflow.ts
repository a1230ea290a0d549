import { injectTracker, Tracker } from '@front-end-library';

export type MessageWorkflowStep = 'DEFAULT' | 'DELETE_CONFIRMATION' | 'ERROR' | 'SUCCESS';

/** To the analytics, whatever is not archived is new. */
export type MessageKind = 'new' | 'archived';

export const injectMessagesTracker = (kind: () => MessageKind): Tracker =>
  injectTracker(() => `${kind()}-voice-messages`, 'voxilo-messages');
