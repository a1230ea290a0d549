import { Hono } from 'hono';
import { notFound } from '../answers.ts';
import { lineOf, linePlans, type Line } from '../customers.ts';
import { day, shownDay } from '../day.ts';
import { amountLeft, wordsIn, type Say } from './words.ts';

/** Credit and packages of a prepaid line. */
export const prepaid = new Hono();

prepaid.get('/qox/rir/v1/prepaidBalance/customers/:vcn/subscriptions/:id/prepaidBalance', (c) =>
  c.json(balances[prepaidLineOf(c.req.param('id')).key]),
);

prepaid.get('/qox/rir/v1/freeunitList/customers/:vcn/subscriptions/:id/prepaidFreeunits', (c) => {
  const line = prepaidLineOf(c.req.param('id'));
  const say = wordsIn(c.req.query('language'));
  const warning = say(
    'Einige Angaben sind zurzeit nicht verfügbar.',
    'Some figures are not available at the moment.',
    'Certaines données ne sont pas disponibles pour le moment.',
    'Alcuni dati non sono al momento disponibili.',
  );
  return c.json({
    warningMessage: line.key === '111-3' ? warning : null,
    riloLink: 'https://portal.example/rilo/online/prepaid',
    freeunitTypes: [{ freeunitGroups: packages[line.key](say) }],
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
  '100-4': (say) => [renewing(say, `${dataIn(say)} 1 GB`, 17, [data(say, 720, 1000)])],
  '111-1': (say) => [
    renewing(say, 'Combi S', 24, [favouriteNumbers(say), data(say, 499, 1000)]),
    {
      ...renewing(say, `${dataIn(say)} 500 MB`, 6, [data(say, 410, 500)]),
      renewal: 'NONE',
      renewalText: `${say('Endet am', 'Ends on', 'Se termine le', 'Termina il')} ${shownDay(6)}`,
    },
  ],
  '111-2': () => [],
  '111-3': (say) => [
    { ...renewing(say, `${dataIn(say)} 2 GB`, 0, [data(say, 1500, 2000)]), endDate: null, renewalText: '' },
  ],
};

const renewing = (say: Say, title: string, daysLeft: number, freeunits: object[]) => ({
  title,
  renewal: 'AUTO',
  renewalText: `${say('Wird erneuert am', 'Renewed on', 'Renouvelé le', 'Si rinnova il')} ${shownDay(daysLeft)}`,
  startDate: day(daysLeft - 30),
  endDate: day(daysLeft),
  freeunitAreas: [{ countryTitle: say('Schweiz', 'Switzerland', 'Suisse', 'Svizzera'), freeunits }],
});

const dataIn = (say: Say) => say('Daten', 'Data', 'Données', 'Dati');

const data = (say: Say, megabytesLeft: number, megabytes: number) => ({
  titleKey: 'DATA',
  usageTitle: dataIn(say),
  optionTitle: `${megabytes} MB ${say('Daten', 'data', 'de données', 'di dati')}`,
  initialQuantity: String(megabytes),
  remainingQuantity: String(megabytesLeft),
  remainingText: amountLeft(say, megabytesLeft, megabytes, 'MB'),
  unlimited: false,
});

const favouriteNumbers = (say: Say) => ({
  titleKey: 'VOICE',
  usageTitle: say('Anrufe', 'Calls', 'Appels', 'Chiamate'),
  unlimitedTitle: say(
    'Anrufe zu Ihren Lieblingsnummern',
    'Calls to your favourite numbers',
    'Appels vers vos numéros favoris',
    'Chiamate verso i suoi numeri preferiti',
  ),
  optionTitle: say('3 Lieblingsnummern', '3 favourite numbers', '3 numéros favoris', '3 numeri preferiti'),
  unlimited: true,
  phoneNumberInfo: {
    numbers: [
      { number: '41790000001', name: 'Anna' },
      { number: '41790010001', name: 'Beat' },
    ],
    included: 3,
    used: 2,
  },
});
