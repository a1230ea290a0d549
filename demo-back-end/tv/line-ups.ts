/*
 * Serves a generated list of channels, draws their logos and keeps up to five line-ups for each
 * home. Requests reach a home's line-ups through shelfOf, which returns one shared record per
 * home, so changes by POST, PUT and DELETE show in the next GET. The channels are the same for all
 * and don't change.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { notFound } from '../answers.ts';
import { homeOfAccount } from '../customers.ts';
import { remember } from '../state.ts';

/** The operator's channels with their logos, and the customers' own lists of them. */
export const lineUps = new Hono();

const address = '/qox/rir/tv/lineup/v1/:account';

lineUps.get(address, (c) => c.json(shelfOf(c.req.param('account')).lineUps));

lineUps.get(`${address}/default`, (c) => {
  homeOfAccount(c.req.param('account'));
  return c.json(channels);
});

lineUps.post(address, async (c) => {
  const lineUp = await c.req.json<Omit<LineUp, 'id'>>();
  const shelf = shelfOf(c.req.param('account'));
  // Home 102-3 starts with five, so it must delete one before it can add another.
  if (shelf.lineUps.length >= 5) throw new HTTPException(409, { message: 'There are five line-ups already' });
  // The id comes after the spread and so replaces one in the body. The counter never goes down, so
  // ids aren't reused: home 102-2 starts with four, adds LU102-2-5, and after deleting that one
  // gets LU102-2-6.
  shelf.lineUps.push({ ...lineUp, id: `LU${shelf.key}-${++shelf.created}` });
  return c.json({});
});

lineUps.put(address, async (c) => {
  const lineUp = await c.req.json<LineUp>();
  const shelf = shelfOf(c.req.param('account'));
  // Replaces the whole line-up at its old place, so the order of the list stays.
  shelf.lineUps[placeOf(lineUp.id, shelf.lineUps)] = lineUp;
  return c.json({});
});

lineUps.delete(`${address}/:id`, (c) => {
  const shelf = shelfOf(c.req.param('account'));
  // placeOf ends the request for an unknown id; a place of -1 would make splice remove the last
  // line-up.
  shelf.lineUps.splice(placeOf(c.req.param('id'), shelf.lineUps), 1);
  return c.json({});
});

lineUps.get('/content/images/tv/channel/:file', (c) => {
  // The underscore ends the guid; without it, g1 would also match the file of g12.
  const index = channels.findIndex(({ guid }) => c.req.param('file').startsWith(`${guid}_`));
  if (index < 0) notFound('No such channel');
  const { name } = channels[index];
  // Channels repeat the families in the same order, so the remainder gives a family one colour:
  // index 17, Télé Lac 2, has hue 67 like index 1. Its text is T2, the first and last characters
  // of the name.
  const logo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 60">
    <rect width="90" height="60" rx="10" fill="hsl(${(index % families.length) * 67} 55% 36%)"/>
    <text x="45" y="41" fill="#fff" font-family="sans-serif" font-size="30" font-weight="700" text-anchor="middle">${name[0]}${name.at(-1)}</text>
  </svg>`;
  return c.body(logo, 200, { 'Content-Type': 'image/svg+xml' });
});

interface LineUp {
  id: string;
  name: string;
  channelIds: string[];
}

const families: [name: string, ...languages: string[]][] = [
  ['Alpina', 'de'],
  ['Télé Lac', 'fr'],
  ['Città', 'it'],
  ['Kinowelt', 'de', 'en'],
  ['Sportiva', 'de', 'fr', 'it'],
  ['Zwärgli', 'de'],
  ['Cinéclub', 'fr', 'en'],
  ['Worldwire', 'en'],
  ['Naturblick', 'de'],
  ['Musikwelle Süd', 'de'],
  ['Küchenzeit', 'de'],
  ['Découverte', 'fr'],
  ['Serienhaus', 'de', 'en'],
  ['Piazza', 'it'],
  ['Señal Sol', 'es'],
  ['Muntogna', 'rm', 'de'],
];

/** Five of each family: 80. */
const channels = [1, 2, 3, 4, 5]
  .flatMap((number) => families.map(([name, ...languages]) => ({ name: `${name} ${number}`, languages })))
  .map((channel, index) => ({
    identifier: `c${index + 1}`,
    guid: `g${index + 1}`,
    shape: ['hd', 'hd', 'uhd', 'hd', 'sd'][index % 5],
    ...channel,
  }));

/** Name, first channel, number of channels. */
const examples: [string, number, number][] = [
  ['Familie', 0, 12],
  ['Alle Sender', 0, 80],
  ['Sport', 4, 1],
  ['Filme und Serien', 3, 20],
  ['Gäste', 10, 59],
];

const numberOfLineUps: Record<string, number> = { '100-1': 2, '102-1': 0, '102-2': 4, '102-3': 5 };

const shelves = remember((key) => {
  // Home 102-1 keeps its zero, since only a missing entry gives one. The number is both how many
  // examples are copied and the last id given out.
  const created = numberOfLineUps[key] ?? 1;
  // Sport, with first 4 and count 1, holds just c5, which is Sportiva 1.
  const lineUps: LineUp[] = examples.slice(0, created).map(([name, first, count], index) => ({
    id: `LU${key}-${index + 1}`,
    name,
    channelIds: channels.slice(first, first + count).map(({ identifier }) => identifier),
  }));
  return { key, created, lineUps };
});

const shelfOf = (account: string) => shelves(homeOfAccount(account).key);

function placeOf(id: string, lineUps: LineUp[]): number {
  const place = lineUps.findIndex((lineUp) => lineUp.id === id);
  if (place < 0) notFound(`There is no line-up ${id}`);
  return place;
}
