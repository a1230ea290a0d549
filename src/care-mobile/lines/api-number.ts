import { createPhoneNumberModel } from '@care-core';

/** The number as the back end wants it. For a text that is no number it throws, so that nothing is sent. */
export function toApiNumber(msisdn: string): string {
  const { apiFormat } = createPhoneNumberModel(msisdn);
  if (!apiFormat) throw new Error('The line has no valid phone number');
  return apiFormat;
}
