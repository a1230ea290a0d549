type Setting = 'barring' | 'calls' | 'filter' | 'forwardings' | 'outgoing number';

/** What a card is about. Each setting of a number is one by itself: who changes it makes nobody wait for the others. */
export const subjectOf = (setting: Setting, phoneNumber: string) => `${setting} ${phoneNumber}`;
