import { Hono } from 'hono';
import { customerOf, plainNumber } from './customers.ts';
import { silentSound } from './sound.ts';
import { remember } from './state.ts';

export const voiceMailbox = new Hono();

voiceMailbox.get('/voxilo/:context/app/rest/customers/s_id/users/*/services/voxiloes', (c) =>
  c.json({ data: [{ voxiloes: mailboxesOf(customerOf(c.req.header('mocked-vcn')).number) }] }),
);

voiceMailbox.get('/qox/rir/voxilo/v1/:number/greeting/:type/play', () => silentSound(4));

const mailboxesOf = remember((customer) =>
  (mailboxes[customer] ?? []).map(({ phoneNumber, isPro = false }) => ({
    id: encodeURIComponent(`+${plainNumber(phoneNumber)}`),
    phoneNumber,
    isPro,
  })),
);

const mailboxes: Record<string, { phoneNumber: string; isPro?: boolean }[]> = {
  '100': [{ phoneNumber: '079 000 00 01', isPro: true }],
  '101': [
    { phoneNumber: '079 001 00 01', isPro: true },
    { phoneNumber: '079 001 00 02' },
    { phoneNumber: '079 001 00 03', isPro: true },
  ],
  '102': [{ phoneNumber: '044 002 00 11' }],
  '104': [{ phoneNumber: '079 004 00 01' }],
  '111': [{ phoneNumber: '+423 790 00 01', isPro: true }],
  '150': [{ phoneNumber: '079 050 00 01' }],
  '200': [{ phoneNumber: '079 100 00 01', isPro: true }],
};
