import { answerKey } from '@front-end-library';
import { AnonymousStatus, CallBarringState, CallForwarding, CallHistory, ReviRevidiState } from './telephony.model';

interface Settings {
  barring: CallBarringState;
  calls: CallHistory;
  filter: ReviRevidiState;
  forwardings: CallForwarding[];
  'outgoing number': AnonymousStatus;
}

/**
 * What a card is about, and what was written to it. Each setting of a number is a subject of its own: a change of one
 * holds up no other.
 */
export const subjectOf = <Setting extends keyof Settings>(setting: Setting, phoneNumber: string) =>
  answerKey<Settings[Setting]>(setting, phoneNumber);
