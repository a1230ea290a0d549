import { CallHistoryStatus, CallRecord } from '../telephony.model';

/** The newest comes first. */
export const compareCallsByDate = (first: CallRecord, second: CallRecord) =>
  second.dateTime.localeCompare(first.dateTime);

/** Only plain digits are a number that can be blocked or approved. */
export const canBlock = ({ targetPhoneNumber }: CallRecord) => /^\d+$/.test(targetPhoneNumber);

/** Whether the next call from this number would get through. */
export function isAllowed({ status, blacklistedSince, whitelistedSince }: CallRecord): boolean {
  const gotThrough = status === CallHistoryStatus.RECEIVED || status === CallHistoryStatus.MISSED;
  return !!whitelistedSince || (!blacklistedSince && gotThrough);
}
