/*
 * Holds the base path, links and document data shared by the entries and the orders.
 */
import { pair } from '../answers.ts';
import { day } from '../day.ts';

export const v1 = '/qox/rir/interactions/v1';

export const link = (label: string, path: string) => pair(label, `https://portal.example/${path}`);

const recipients = { sms: '079 000 00 01', email: 'anna.muster@mail.example', letter: 'Musterweg 1, Musterstadt' };

export interface Sent {
  id: string;
  mediaType: keyof typeof recipients;
  offset: number;
  subject: string;
  attachments?: string[];
}

/**
 * Recipient and address follow from mediaType and id. An SMS gets no url; attachments are numbered
 * from 1, so the second one of DOC100-2 ends in DOC100-2-2.
 */
export function sentDocument({ id, mediaType, offset, subject, attachments }: Sent) {
  const url = `/qox/rir/documents/v1/demo/${id}`;
  return {
    id,
    mediaType,
    date: day(offset),
    subject,
    sentTo: recipients[mediaType],
    url: mediaType === 'sms' ? undefined : url,
    attachments: attachments?.map((subject, index) => ({ mediaType: 'letter', subject, url: `${url}-${index + 1}` })),
  };
}
