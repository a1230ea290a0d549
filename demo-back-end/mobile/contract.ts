import { Hono } from 'hono';
import { linesWithoutOptions, optionsOf, restAmountOf, tvFluxOf } from '../change-flows.ts';
import { lineOf, linePlans, type Line } from '../customers.ts';
import { day } from '../day.ts';
import { remember } from '../state.ts';
import { wordsIn, type Say } from './words.ts';

/** Price, options, barrings and instalment of a line. Plan and options follow the change flows. */
export const contract = new Hono();

const subscription = '/qox/rir/contracts/v1/wireless-subscriptions/:id';

contract.get(`${subscription}/bundle-details`, (c) => {
  const line = lineOf(c.req.param('id'));
  const isOldPlan = line.plan === 'Mobile Classic';
  return c.json({
    price: linePlans[line.plan].price,
    hasSpecialPrice: isOldPlan,
    benefits: benefitsOf(line, wordsIn(c.req.header('lang'))),
    promotions: line.key === '101-2' ? [{ title: 'Welcome', price: '5', validUntil: day(90) }] : [],
    options: bookedOptionsOf(line),
    otherOptions: tvFluxEntriesOf(line),
    showQuadraMobileGoPromotion: isOldPlan || line.key === '101-18',
  });
});

contract.get(`${subscription}/tvflux-eligible-check`, (c) => c.json(lineOf(c.req.param('id')).key === '101-18'));

contract.get(`${subscription}/bundle-details/barring-summary`, (c) => {
  const { key } = lineOf(c.req.param('id'));
  return c.json({ barrings: barringsOf(key), enforceYouthProtection: key === '101-15' });
});

contract.post(`${subscription}/bundle-details/barrings`, async (c) => {
  const sent = await c.req.json<Barring[]>();
  for (const barring of barringsOf(lineOf(c.req.param('id')).key)) {
    const wanted = sent.find(({ type }) => type.name === barring.type.name);
    if (wanted) barring.customerBarringActive = wanted.customerBarringActive;
  }
  return c.json({});
});

contract.get('/qox/rir/v1/price/restamount', (c) => {
  const price = 30;
  const restAmount = restAmountOf(c.req.query('assetIntegrationId') ?? '');
  return c.json({ price, restAmount, remainingPeriod: restAmount / price, duration: 24 });
});

function benefitsOf({ key, plan }: Line, say: Say) {
  if (plan === 'Mobile Classic') return [{ title: 'N_SIM Only', price: '-10' }];
  const title = say('Treuerabatt', 'Loyalty discount', 'Rabais de fidélité', 'Sconto fedeltà');
  return key === '100-1' ? [{ title, price: '-10' }] : [];
}

/** The Internet Guard comes with the plan; the others are booked and cancelled. */
function bookedOptionsOf({ key }: Line) {
  const booked = optionsOf(key).filter(({ active }) => active);
  const included = linesWithoutOptions.includes(key) ? [] : [{ code: 'OPT_INTERNET_GUARD', title: 'Internet Guard' }];
  return [...booked, ...included].map(({ code, title }) => ({ elasticPathId: code, title }));
}

function tvFluxEntriesOf({ key }: Line) {
  if (!tvFluxOf(key).active) return ['101-17', '101-18'].includes(key) ? [{ id: 'TVFLUX_ORDER' }] : [];

  const suboptions = [
    { title: 'Sport', price: 9 },
    { title: 'Films', price: 12.9 },
  ];
  return [
    { id: 'TVFLUX_MANAGE', title: 'TV Flux', countAsOption: true, suboptions },
    { id: 'TVFLUX_ADD_OPTIONS', buttonUrl: 'https://portal.example/tv-flux/options' },
    { id: 'TVFLUX_CANCEL' },
  ];
}

interface Barring {
  type: { name: string; isYouthSensitive: boolean };
  customerBarringActive: boolean;
  operatorBarringActive: boolean;
}

/** Name of the barring: whether youth protection covers it. */
const barringTypes = {
  BARRING_0900X_0901X: false,
  BARRING_0906X: true,
  INTERNATIONAL_RESTRICTION: false,
  BARRING_VAS_ADULT: true,
  BARRING_VAS_PREMIUM: false,
  ROAMING_RESTRICTION: false,
  BLOCK_ROAMING_INFO_SMS_IN_NEIGHBOUR_COUNTRIES_ONLY: false,
  BLOCK_ROAMING_INFO_SMS_WORLDWIDE: false,
};

const barringsOf = remember((key): Barring[] =>
  Object.entries(barringTypes).map(([name, isYouthSensitive]) => ({
    type: { name, isYouthSensitive },
    customerBarringActive: key === '101-16' || (key === '101-15' && isYouthSensitive),
    operatorBarringActive: key === '101-14' && ['BARRING_VAS_PREMIUM', 'ROAMING_RESTRICTION'].includes(name),
  })),
);
