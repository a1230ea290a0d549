import { Hono } from 'hono';
import { refuse } from '../answers.ts';
import { lineOf, linePlans, type Line } from '../customers.ts';
import { day, shownDay } from '../day.ts';
import { amountLeft, wordsFor, type Say } from './words.ts';

/** What a postpaid line has left of its included units. */
export const usage = new Hono();

usage.get('/qox/rir/v1/freeunitList/customers/:vcn/subscriptions/:id/freeunits', (c) => {
  const line = lineOf(c.req.param('id'));
  if (line.key === '200-2') refuse();
  return c.json({ freeunitAreas: line.key === '101-2' ? nearlyGone(wordsFor(line)) : ordinary(line) });
});

function ordinary(line: Line) {
  const say = wordsFor(line);
  const [gigabytesLeft, minutesLeft] = line.key === '100-1' ? [8.9, 21] : [6, 30];
  const data = limited(say, say('Daten Schweiz', 'Data Switzerland'), gigabytesLeft, 12, 'GB');
  if (linePlans[line.plan].kind === 'Mobile Data') {
    return [area('SWITZERLAND', say('Schweiz', 'Switzerland'), month(say, [data]))];
  }

  const atHome = [
    data,
    limited(say, say('Anrufe ins Ausland', 'Calls abroad'), minutesLeft, 60, 'Min.'),
    unlimited(say('Anrufe Schweiz', 'Calls Switzerland')),
    unlimited(say('SMS Schweiz', 'SMS Switzerland')),
  ];
  const inEurope = [
    unlimited(say('Anrufe in Europa', 'Calls in Europe')),
    unlimited(say('SMS in Europa', 'SMS in Europe')),
  ];
  return [
    area('SWITZERLAND', say('Schweiz', 'Switzerland'), month(say, atHome)),
    area('ZONE_A', say('EU und Westeuropa', 'EU and Western Europe'), month(say, inEurope)),
  ];
}

/** The zones come in no order. */
function nearlyGone(say: Say) {
  const fairUse = {
    id: 'fair-use',
    text: 'Fair use applies: once the volume is used up, you surf at reduced speed until the next period begins.',
  };
  const landlines = { id: 'landlines', text: 'Calls to business and special numbers are not included.' };
  const dataPackage = {
    ...limited(say, 'Travel Data 3 GB', 2, 3, 'GB'),
    type: 'DATA_PACKAGE',
    hint: { id: 'package', text: 'The package is used before the units of your subscription.' },
  };
  return [
    area(
      'SWITZERLAND',
      'Switzerland',
      month(say, [
        limited(say, 'Data Switzerland', 2, 12, 'GB'),
        unlimited('Calls Switzerland'),
        unlimited('SMS Switzerland'),
      ]),
    ),
    area(
      'ZONE_B',
      'World',
      {
        title: 'Yearly units',
        remark: `Until ${shownDay(200)}`,
        validTo: day(200),
        freeunits: [limited(say, 'Roaming days', 0, 10, 'days')],
      },
      { title: 'Data package', remark: `Until ${shownDay(21)}`, validTo: day(21), freeunits: [dataPackage] },
    ),
    area(
      'ZONE_A',
      'EU and Western Europe',
      month(say, [
        { ...limited(say, 'Data in Europe', 0.2, 5, 'GB'), hint: fairUse },
        { ...limited(say, 'Calls in Europe', 18, 100, 'Min.'), hint: landlines },
        { ...unlimited('SMS in Europe'), hint: fairUse },
      ]),
    ),
  ];
}

const area = (type: string, title: string, ...freeunitGroups: object[]) => ({ type, title, freeunitGroups });

const month = (say: Say, freeunits: object[]) => ({
  title: say('Monatliche Einheiten', 'Monthly units'),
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
    text: amountLeft(say, left, initial, measure),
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
