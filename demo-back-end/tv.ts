/*
 * Joins the routes for boxes and line-ups into one router and adds the subscription details and
 * the Netflix link. The details are common texts in the language of the lang header, overlaid with
 * what differs for the home.
 */
import { Hono } from 'hono';
import { homeOf } from './customers.ts';
import { wordsIn } from './mobile/words.ts';
import { boxes } from './tv/boxes.ts';
import { lineUps } from './tv/line-ups.ts';

/** TV: subscription, boxes and channel line-ups. */
export const tv = new Hono().route('/', boxes).route('/', lineUps);

tv.get('/qox/rir/contracts/v1/wireline-subscriptions/:id/tv-details', (c) => {
  const { key } = homeOf(c.req.param('id'));
  const say = wordsIn(c.req.header('lang'));
  return c.json({
    channelsText: `300+ ${say('Sender', 'channels', 'chaînes', 'canali')}, 110+ ${say('in', 'in', 'en', 'in')} HD`,
    replayText: say('7 Tage Replay', '7 days of replay', '7 jours de replay', '7 giorni di replay'),
    recordingText: `1200h ${say('Aufnahmen', 'of recordings', 'd’enregistrements', 'di registrazioni')}`,
    netflixIncluded: true,
    options: ['Sport', say('Sprachpaket', 'Language pack', 'Paquet de langues', 'Pacchetto lingue')],
    adjustOptionsLink: `https://portal.example/tv/options/${key}`,
    orderNewTvBoxLink: `https://portal.example/tv/boxes/${key}`,
    ...differences[key],
  });
});

tv.get('/qox/rir/tv/netflix/v1/token/:id', (c) =>
  c.json({ authenticationUrl: `https://pairing.example/activate?token=once-${homeOf(c.req.param('id')).key}` }),
);

/**
 * Spread last over the common answer, so an entry wins and a home without one keeps the defaults.
 * Undefined removes a field from the JSON: home 102-1 gets neither link. The options of 102-3 are
 * fixed texts and don't follow the language.
 */
const differences: Record<string, object> = {
  '102-1': { options: [], adjustOptionsLink: undefined, orderNewTvBoxLink: undefined },
  '102-2': { netflixIncluded: false },
  '102-3': { options: ['Vistacast Premium', 'Sport', 'Sprachpaket', 'Kinder', 'Dokumentationen', 'Musik'] },
};
