type Setting = 'barring' | 'calls' | 'filter' | 'forwardings' | 'outgoing number';

/** What a card is about. Each setting of a number is a subject of its own: a change of one holds up no other. */
export const subjectOf = (setting: Setting, phoneNumber: string) => `${setting} ${phoneNumber}`;
