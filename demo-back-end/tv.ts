import { Hono } from 'hono';
import { homeOf } from './customers.ts';
import { boxes } from './tv/boxes.ts';
import { lineUps } from './tv/line-ups.ts';

/** TV: subscription, boxes and channel line-ups. */
export const tv = new Hono().route('/', boxes).route('/', lineUps);

tv.get('/qox/rir/contracts/v1/wireline-subscriptions/:id/tv-details', (c) => {
  const { key } = homeOf(c.req.param('id'));
  return c.json({
    channelsText: '300+ Sender, 110+ in HD',
    replayText: '7 Tage Replay',
    recordingText: '1200h Aufnahmen',
    netflixIncluded: true,
    options: ['Sport', 'Sprachpaket'],
    adjustOptionsLink: `https://portal.example/tv/options/${key}`,
    orderNewTvBoxLink: `https://portal.example/tv/boxes/${key}`,
    ...differences[key],
  });
});

tv.get('/qox/rir/tv/netflix/v1/token/:id', (c) =>
  c.json({ authenticationUrl: `https://pairing.example/activate?token=once-${homeOf(c.req.param('id')).key}` }),
);

const differences: Record<string, object> = {
  '102-1': { options: [], adjustOptionsLink: undefined, orderNewTvBoxLink: undefined },
  '102-2': { netflixIncluded: false },
  '102-3': { options: ['Vistacast Premium', 'Sport', 'Sprachpaket', 'Kinder', 'Dokumentationen', 'Musik'] },
};
