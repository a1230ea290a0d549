import { HttpErrorResponse } from '@angular/common/http';
import { createAction, props } from '@ngrx/store';
import { VoxiloMessageState } from './message.model';

export type MessageAction = 'archive' | 'delete';

/** An order that failed: for one message, or for the group that begins with this state. */
export interface VoxiloMessageError {
  errorResponse: HttpErrorResponse;
  messageId?: string;
  /** What the customer wanted with this one message. */
  action?: MessageAction;
  errorMessageState?: VoxiloMessageState;
}

export interface MessageOrder {
  msisdn: string;
  messageId: string;
  /** Names what the customer has asked for. */
  title?: string;
}

const ofMessage = props<MessageOrder>();
const ofFailure = props<{ msisdn: string; error: VoxiloMessageError }>();

export const markMessageAsRead = createAction('[Voxilo] mark message as read', ofMessage);
export const markMessageAsReadSuccess = createAction('[Voxilo] mark message as read success', ofMessage);
export const markMessageAsReadError = createAction('[Voxilo] mark message as read error', ofFailure);

export const archiveMessage = createAction('[Voxilo] archive message', ofMessage);
export const archiveMessageSuccess = createAction('[Voxilo] archive message success', ofMessage);
export const archiveMessageError = createAction('[Voxilo] archive message error', ofFailure);

export const deleteMessage = createAction('[Voxilo] delete message', ofMessage);
export const deleteMessageSuccess = createAction('[Voxilo] delete message success', ofMessage);
export const deleteMessageError = createAction('[Voxilo] delete message error', ofFailure);

export const deleteMessageBulk = createAction(
  '[Voxilo] delete messages bulk',
  props<{ msisdn: string; messageStates: VoxiloMessageState[]; title: string; shownIds: string[] }>(),
);
export const deleteMessageBulkSuccess = createAction(
  '[Voxilo] delete messages bulk success',
  props<{ msisdn: string; messageState: VoxiloMessageState }>(),
);
export const deleteMessageBulkError = createAction('[Voxilo] delete messages bulk error', ofFailure);

export const clearMessagesError = createAction(
  '[Voxilo] clear old errors from messages state',
  props<{ msisdn: string; messageId?: string }>(),
);
