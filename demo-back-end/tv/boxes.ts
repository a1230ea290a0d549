/*
 * Lists the boxes of an account's home and reports whether they answer. Both come from boxesOf,
 * which builds the boxes anew from a fixed table at each request, so nothing is stored here.
 */
import { Hono } from 'hono';
import { notFound } from '../answers.ts';
import { homeOfAccount } from '../customers.ts';

/** The TV boxes of a home and their signs of life. */
export const boxes = new Hono().basePath('/qox/rir/tv/boxes');

boxes.get('/v1/:account', (c) =>
  c.json(
    boxesOf(c.req.param('account')).map(({ stbId, model, displayName }) => ({
      stbId,
      model,
      displayName,
      hardwareCapabilities: {
        uhd: model !== 'VX3100',
        netflix: true,
        voiceSearch: model !== 'VX3100',
        voiceAssistant: model === 'VX4000',
      },
    })),
  ),
);

// Records nothing: it looks up the account and returns the server's time in milliseconds.
boxes.put('/heartbeat/v1/:account/:box?', (c) => {
  homeOfAccount(c.req.param('account'));
  return c.json({ timestamp: Date.now() });
});

boxes.get('/heartbeat/v1/:account', (c) => c.json(boxesOf(c.req.param('account')).map(heartbeatOf)));

boxes.get('/heartbeat/v1/:account/:box', (c) => {
  const box = boxesOf(c.req.param('account')).find(({ stbId }) => stbId === c.req.param('box'));
  // A silent box gives 404 until the request carries a ts; then it gets an inactive heartbeat with
  // a negative time.
  if (!box || (box.state === 'silent' && !c.req.query('ts'))) notFound('No status');
  return c.json(heartbeatOf(box));
});

interface Box {
  model: string;
  displayName: string;
  tvModel?: string;
  /** It is on and answers, unless given. */
  state?: 'off' | 'silent';
}

const livingRoom: Box = { model: 'VX4000', displayName: 'Wohnzimmer', tvModel: 'Panel 55' };
const bedroom: Box = { model: 'VX3300', displayName: 'Schlafzimmer', tvModel: 'Panel 40' };

const homes: Record<string, Box[]> = {
  '100-1': [livingRoom, bedroom],
  '102-1': [{ ...livingRoom, state: 'silent' }],
  '102-2': [livingRoom, { ...bedroom, state: 'off' }],
  '102-3': [
    livingRoom,
    bedroom,
    { model: 'VX3100', displayName: 'Küche' },
    { model: 'VX3100', displayName: 'Gästezimmer', tvModel: 'Panel 32' },
    { model: 'VX9000', displayName: 'Atelier', tvModel: 'Beamer' },
  ],
};

function boxesOf(account: string) {
  const { key } = homeOfAccount(account);
  // Ids count from one in table order, so the second box of home 102-3 is STB102-3-2; reordering
  // the table changes them. A home without an entry has one living-room box.
  return (homes[key] ?? [livingRoom]).map((box, index) => ({ ...box, stbId: `STB${key}-${index + 1}` }));
}

const heartbeatOf = ({ state, tvModel }: Box) => ({
  active: !state,
  tvModel,
  elapsedTimeSinceRequestInMs: state === 'silent' ? -60_000 : 350,
});
