/** A phone number within a sentence must not break in the middle. */
export const onOneLine = (phoneNumber: string) => phoneNumber.replaceAll(' ', '\u00a0');
