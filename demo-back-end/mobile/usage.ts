import { Hono } from 'hono';
import { refuse } from '../answers.ts';
import { lineOf, linePlans, type Line } from '../customers.ts';
import { day, shownDay } from '../day.ts';
import { amountLeft, wordsIn, type Say } from './words.ts';

/** What a postpaid line has left of its included units. */
export const usage = new Hono();

usage.get('/qox/rir/v1/freeunitList/customers/:vcn/subscriptions/:id/freeunits', (c) => {
  const line = lineOf(c.req.param('id'));
  if (line.key === '200-2') refuse();
  if (linePlans[line.plan].kind === 'Mobile Prepaid') return c.json({ freeunitAreas: [] });
  const say = wordsIn(c.req.query('language'));
  return c.json({ freeunitAreas: line.key === '101-2' ? nearlyGone(say) : ordinary(say, line) });
});

function ordinary(say: Say, line: Line) {
  const [gigabytesLeft, minutesLeft] = line.key === '100-1' ? [8.9, 21] : [6, 30];
  const data = limited(say, dataAtHome(say), gigabytesLeft, 12, 'GB');
  if (linePlans[line.plan].kind === 'Mobile Data') {
    return [area('SWITZERLAND', switzerland(say), month(say, [data]))];
  }

  const atHome = [
    data,
    limited(
      say,
      say('Anrufe ins Ausland', 'Calls abroad', 'Appels vers l’étranger', 'Chiamate verso l’estero'),
      minutesLeft,
      60,
      'Min.',
    ),
    ...unlimitedAtHome(say),
  ];
  const inEurope = [unlimited(callsInEurope(say)), unlimited(smsInEurope(say))];
  return [area('SWITZERLAND', switzerland(say), month(say, atHome)), area('ZONE_A', europe(say), month(say, inEurope))];
}

/** The zones come in no particular order. */
function nearlyGone(say: Say) {
  const fairUse = {
    id: 'fair-use',
    text: say(
      'Es gilt Fair Use: Ist das Volumen aufgebraucht, surfen Sie langsamer, bis die nächste Periode beginnt.',
      'Fair use applies: once the volume is used up, you surf at reduced speed until the next period begins.',
      'Usage raisonnable: une fois le volume épuisé, vous surfez à vitesse réduite jusqu’à la période suivante.',
      'Vale il fair use: esaurito il volume, naviga a velocità ridotta fino all’inizio del periodo successivo.',
    ),
  };
  const landlines = {
    id: 'landlines',
    text: say(
      'Anrufe auf Geschäfts- und Spezialnummern sind nicht inbegriffen.',
      'Calls to business and special numbers are not included.',
      'Les appels vers les numéros commerciaux et spéciaux ne sont pas inclus.',
      'Le chiamate verso numeri commerciali e speciali non sono comprese.',
    ),
  };
  const dataPackage = {
    ...limited(say, 'Travel Data 3 GB', 2, 3, 'GB'),
    type: 'DATA_PACKAGE',
    hint: {
      id: 'package',
      text: say(
        'Das Paket wird vor den Einheiten Ihres Abos verbraucht.',
        'The package is used before the units of your subscription.',
        'Le paquet est utilisé avant les unités de votre abonnement.',
        'Il pacchetto viene utilizzato prima delle unità del suo abbonamento.',
      ),
    },
  };
  return [
    area(
      'SWITZERLAND',
      switzerland(say),
      month(say, [limited(say, dataAtHome(say), 2, 12, 'GB'), ...unlimitedAtHome(say)]),
    ),
    area(
      'ZONE_B',
      say('Welt', 'World', 'Monde', 'Mondo'),
      {
        title: say('Jährliche Einheiten', 'Yearly units', 'Unités annuelles', 'Unità annuali'),
        ...until(say, 200),
        freeunits: [
          limited(say, say('Roaming-Tage', 'Roaming days', 'Jours de roaming', 'Giorni di roaming'), 0, 10, 'days'),
        ],
      },
      {
        title: say('Datenpaket', 'Data package', 'Paquet de données', 'Pacchetto dati'),
        ...until(say, 21),
        freeunits: [dataPackage],
      },
    ),
    area(
      'ZONE_A',
      europe(say),
      month(say, [
        {
          ...limited(
            say,
            say('Daten in Europa', 'Data in Europe', 'Données en Europe', 'Dati in Europa'),
            0.2,
            5,
            'GB',
          ),
          hint: fairUse,
        },
        { ...limited(say, callsInEurope(say), 18, 100, 'Min.'), hint: landlines },
        { ...unlimited(smsInEurope(say)), hint: fairUse },
      ]),
    ),
  ];
}

const switzerland = (say: Say) => say('Schweiz', 'Switzerland', 'Suisse', 'Svizzera');
const europe = (say: Say) =>
  say('EU und Westeuropa', 'EU and Western Europe', 'UE et Europe de l’Ouest', 'UE ed Europa occidentale');

const dataAtHome = (say: Say) => say('Daten Schweiz', 'Data Switzerland', 'Données Suisse', 'Dati Svizzera');
const callsInEurope = (say: Say) =>
  say('Anrufe in Europa', 'Calls in Europe', 'Appels en Europe', 'Chiamate in Europa');
const smsInEurope = (say: Say) => say('SMS in Europa', 'SMS in Europe', 'SMS en Europe', 'SMS in Europa');

const unlimitedAtHome = (say: Say) => [
  unlimited(say('Anrufe Schweiz', 'Calls Switzerland', 'Appels Suisse', 'Chiamate Svizzera')),
  unlimited(say('SMS Schweiz', 'SMS Switzerland', 'SMS Suisse', 'SMS Svizzera')),
];

const until = (say: Say, days: number) => ({
  remark: `${say('Bis', 'Until', 'Jusqu’au', 'Fino al')} ${shownDay(days)}`,
  validTo: day(days),
});

const area = (type: string, title: string, ...freeunitGroups: object[]) => ({ type, title, freeunitGroups });

const month = (say: Say, freeunits: object[]) => ({
  title: say('Monatliche Einheiten', 'Monthly units', 'Unités mensuelles', 'Unità mensili'),
  remark: `${shownDay(-18)} – ${shownDay(12)}`,
  validTo: day(12),
  freeunits,
});

/** What the back end counts in, and how many of these make one. */
const measures = {
  GB: { unit: 'KILOBYTE', size: 1_000_000 },
  'Min.': { unit: 'SECOND', size: 60 },
  days: { unit: 'DAY', size: 1 },
};

function limited(say: Say, name: string, left: number, initial: number, measure: keyof typeof measures) {
  const { unit, size } = measures[measure];
  return {
    title: name,
    name,
    type: 'SUBSCRIPTION',
    state: stateOf(left / initial),
    unit,
    initialQuantity: initial * size,
    remainingQuantity: Math.round(left * size),
    usedQuantity: Math.round((initial - left) * size),
    unlimited: false,
    text: amountLeft(say, left, initial, measure === 'days' ? say('Tage', 'days', 'jours', 'giorni') : measure),
    riloLink: 'https://portal.example/rilo/online/freeunit',
  };
}

function stateOf(shareLeft: number): string {
  if (shareLeft < 0.05) return 'CRITICAL';
  return shareLeft < 0.2 ? 'WARNING' : 'OK';
}

const unlimited = (name: string) => ({
  title: name,
  name,
  type: 'SUBSCRIPTION',
  state: 'OK',
  unit: 'SECOND',
  initialQuantity: 0,
  remainingQuantity: 0,
  unlimited: true,
});
