/*
 * Answers what can be changed on a line or instalment contract, and carries out one change at a
 * time. Both routes build a fresh Flow from the kind and id in the path: GET returns its choices,
 * POST checks the order against them and then calls its change. The flows write into the line
 * record or into remembered choices, so the next request, and restAmountOf, see the new state.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { notFound } from './answers.ts';
import { lineOf, linePlans, type Line } from './customers.ts';
import { remember } from './state.ts';

interface Choice {
  code: string;
  title: string;
  price?: number;
  active: boolean;
}

interface Flow {
  choices: Choice[];
  change: (choice: Choice, active: boolean) => void;
}

/** Subscription, options, TV Flux, disconnection and the rest of an instalment: what is on offer, and its order. */
export const changeFlows = new Hono();

const address = '/qox/rir/contracts/v1/change-flows/:kind/:id';

changeFlows.get(address, (c) => c.json({ choices: flowOf(c.req.param('kind'), c.req.param('id')).choices }));

changeFlows.post(address, async (c) => {
  const { choices, change } = flowOf(c.req.param('kind'), c.req.param('id'));
  const { code, active } = await c.req.json<Partial<Choice>>();
  const choice = choices.find((one) => one.code === code);
  // An order has to ask for the opposite of the present state. With active false on offer, true
  // passes; a repeat finds it true and gets 409, as does a body without active.
  if (!choice || active !== !choice.active) throw new HTTPException(409, { message: 'That is not on offer' });
  change(choice, active);
  return c.json({});
});

/**
 * Travel Data starts switched off on these lines and switched on everywhere else.
 */
export const linesWithoutOptions = ['101-3', '101-18'];

/** By the key of the line. */
export const optionsOf = remember((key): Choice[] => [
  { code: 'OPT_TRAVEL_DATA', title: 'Travel Data', price: 9, active: !linesWithoutOptions.includes(key) },
  { code: 'OPT_ROAMING_S', title: 'Roaming S', price: 15, active: false },
]);

/** By the key of the line. */
export const tvFluxOf = remember((key): Choice => ({
  code: 'TVFLUX',
  title: 'TV Flux',
  price: 9.9,
  active: key === '101-17',
}));

/** By any id of a line, or that of an instalment contract. */
export function restAmountOf(id: string): number {
  const { active, price = 0 } = instalmentOf(id);
  return active ? price : 0;
}

/**
 * An id that no line has ends in 404 inside lineOf, just as an unknown kind does below.
 */
function flowOf(kind: string, id: string): Flow {
  switch (kind) {
    case 'abo-change':
      return aboChange(lineOf(id));
    case 'option-change':
      return switches(optionsOf(lineOf(id).key));
    case 'tv-flux':
      return switches([tvFluxOf(lineOf(id).key)]);
    case 'temporary-disconnection':
      return disconnection(lineOf(id));
    case 'simple-pay-termination':
      return switches([instalmentOf(id)]);
    default:
      return notFound(`No change flow "${kind}"`);
  }
}

/**
 * The choices passed in must be the remembered objects themselves: the change is written into
 * them, and a copy would lose it after the answer.
 */
const switches = (choices: Choice[]): Flow => ({ choices, change: (choice, active) => (choice.active = active) });

/**
 * The literal titles serve as keys of linePlans and as values for line.plan, so code and price
 * come from there: "Quadra mobile M" gives QM_M and 65.
 */
const plans = (['Quadra mobile S', 'Quadra mobile M', 'Quadra mobile L'] as const).map((title) => ({
  code: linePlans[title].code,
  title,
  price: linePlans[title].price,
}));

const aboChange = (line: Line): Flow => ({
  choices: plans.map((plan) => ({ ...plan, active: plan.title === line.plan })),
  // Only the plan of the line is stored; which choice is active follows from it at the next
  // request.
  change: ({ code }) => (line.plan = plans.find((plan) => plan.code === code)?.title ?? line.plan),
});

const disconnection = (line: Line): Flow => ({
  choices: [{ code: 'LINE', title: line.number, active: line.status === 'Suspended' }],
  // Active here means that the disconnection is in force. The trailing space belongs to the
  // status: the Line type knows no "Active" without it.
  change: (_, active) => (line.status = active ? 'Suspended' : 'Active '),
});

/**
 * A contract id is its own key, while all ids of a line lead to the line's key. MI100-2 and
 * MB100-2 therefore share one instalment.
 */
const instalmentOf = (id: string) => instalments(id.startsWith('INS') ? id : lineOf(id).key);

const instalments = remember((key): Choice => ({
  code: 'INSTALMENT',
  title: 'Ratenzahlung',
  price: 450,
  active: key.startsWith('INS') || (lineOf(`MB${key}`).instalment && key !== '101-5'),
}));
