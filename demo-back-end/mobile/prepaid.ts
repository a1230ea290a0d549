import { Hono } from 'hono';
import { notFound } from '../answers.ts';
import { lineOf, linePlans, type Line } from '../customers.ts';
import { day, shownDay } from '../day.ts';
import { amountLeft, wordsFor, type Say } from './words.ts';

/** Credit and packages of a prepaid line. */
export const prepaid = new Hono();

prepaid.get('/qox/rir/v1/prepaidBalance/customers/:vcn/subscriptions/:id/prepaidBalance', (c) =>
  c.json(balances[prepaidLineOf(c.req.param('id')).key]),
);

prepaid.get('/qox/rir/v1/freeunitList/customers/:vcn/subscriptions/:id/prepaidFreeunits', (c) => {
  const line = prepaidLineOf(c.req.param('id'));
  return c.json({
    warningMessage: line.key === '111-3' ? 'Some figures are not available at the moment.' : null,
    riloLink: 'https://portal.example/rilo/online/prepaid',
    freeunitTypes: [{ freeunitGroups: packages[line.key](wordsFor(line)) }],
  });
});

function prepaidLineOf(id: string): Line {
  const line = lineOf(id);
  if (linePlans[line.plan].kind !== 'Mobile Prepaid') notFound(`${id} is not prepaid`);
  return line;
}

const balances: Record<string, { amount: string; state: string }> = {
  '100-4': { amount: '25', state: 'SUFFICIENT' },
  '111-1': { amount: '15', state: 'LOW' },
  '111-2': { amount: '-4.2', state: 'EXCEEDED' },
  '111-3': { amount: '60', state: 'SUFFICIENT' },
};

const packages: Record<string, (say: Say) => object[]> = {
  '100-4': (say) => [renewing(say, 'Daten 1 GB', 17, [data(say, 720, 1000)])],
  '111-1': (say) => [
    renewing(say, 'Combi S', 24, [favouriteNumbers, data(say, 499, 1000)]),
    {
      ...renewing(say, 'Data 500 MB', 6, [data(say, 410, 500)]),
      renewal: 'NONE',
      renewalText: `Ends on ${shownDay(6)}`,
    },
  ],
  '111-2': () => [],
  '111-3': (say) => [{ ...renewing(say, 'Data 2 GB', 0, [data(say, 1500, 2000)]), endDate: null, renewalText: '' }],
};

const renewing = (say: Say, title: string, daysLeft: number, freeunits: object[]) => ({
  title,
  renewal: 'AUTO',
  renewalText: `${say('Wird erneuert am', 'Renewed on')} ${shownDay(daysLeft)}`,
  startDate: day(daysLeft - 30),
  endDate: day(daysLeft),
  freeunitAreas: [{ countryTitle: say('Schweiz', 'Switzerland'), freeunits }],
});

const data = (say: Say, megabytesLeft: number, megabytes: number) => ({
  titleKey: 'DATA',
  usageTitle: say('Daten', 'Data'),
  optionTitle: `${megabytes} MB ${say('Daten', 'data')}`,
  initialQuantity: String(megabytes),
  remainingQuantity: String(megabytesLeft),
  remainingText: amountLeft(say, megabytesLeft, megabytes, 'MB'),
  unlimited: false,
});

const favouriteNumbers = {
  titleKey: 'VOICE',
  usageTitle: 'Calls',
  unlimitedTitle: 'Calls to your favourite numbers',
  optionTitle: '3 favourite numbers',
  unlimited: true,
  phoneNumberInfo: {
    numbers: [
      { number: '41790000001', name: 'Anna' },
      { number: '41790010001', name: 'Beat' },
    ],
    included: 3,
    used: 2,
  },
};
