/** The voice messages of one mailbox, in the back end's order. */
export interface VoxiloMessagesModel {
  newMessages: VoxiloMessageModel[];
  readMessages: VoxiloMessageModel[];
  archivedMessages: VoxiloMessageModel[];
}

export interface VoxiloMessageModel {
  id: string;
  durationInSeconds: number;
  /** The time of the call, as ISO 8601. */
  datetime: string;
  caller: string;
  state: VoxiloMessageState;
}

export enum VoxiloMessageState {
  NEW = 'new',
  READ = 'read',
  ARCHIVED = 'archived',
}

export type MessagesAnswer = Partial<Record<keyof VoxiloMessagesModel, MessageListAnswer>>;
type MessageListAnswer = (Omit<VoxiloMessageModel, 'state'> | null)[] | null;

export function mapToMessages(answer: MessagesAnswer | null): VoxiloMessagesModel {
  return {
    newMessages: mapToMessageList(answer?.newMessages, VoxiloMessageState.NEW),
    readMessages: mapToMessageList(answer?.readMessages, VoxiloMessageState.READ),
    archivedMessages: mapToMessageList(answer?.archivedMessages, VoxiloMessageState.ARCHIVED),
  };
}

function mapToMessageList(list: MessageListAnswer | undefined, state: VoxiloMessageState): VoxiloMessageModel[] {
  if (!list) throw new Error(`no list of ${state} messages`);
  return list
    .filter((message) => message !== null)
    .map(({ id, durationInSeconds, datetime, caller }) => ({ id, durationInSeconds, datetime, caller, state }));
}
