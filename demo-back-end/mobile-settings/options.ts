import { Hono } from 'hono';
import { wordsIn, type Say } from '../mobile/words.ts';

/** The catalogue's words for the options that a line can have. */
export const options = new Hono();

options.post('/qox/rir/products/v1', async (c) => {
  const { codes } = await c.req.json<{ codes: string[] }>();
  const say = wordsIn(c.req.header('lang'));
  const details = say('Details', 'Details', 'Détails', 'Dettagli');

  return c.json(
    codes.flatMap((code) =>
      catalogueIn(say)
        .filter((product) => product.code === code)
        .map(({ title, productInformation, features }) => ({
          title,
          productInformation,
          features: features && [...features, { title: details, link: `https://portal.example/options/${code}` }],
        })),
    ),
  );
});

function catalogueIn(say: Say) {
  const volume = say('Volumen', 'Volume', 'Volume', 'Volume');
  return [
    {
      code: 'OPT_TRAVEL_DATA',
      title: 'Travel Data',
      productInformation: say(
        'Surfen Sie im Ausland wie zu Hause.',
        'Surf abroad as you do at home.',
        'Surfez à l’étranger comme à la maison.',
        'Navighi all’estero come a casa.',
      ),
      features: [
        { title: volume, description: say('1 GB pro Monat', '1 GB a month', '1 GB par mois', '1 GB al mese') },
        {
          title: say('Gebiet', 'Area', 'Zone', 'Zona'),
          description: say(
            'Gültig in ganz Europa',
            'Valid all over Europe',
            'Valable dans toute l’Europe',
            'Valido in tutta Europa',
          ),
        },
      ],
    },
    {
      code: 'OPT_ROAMING_S',
      title: 'Roaming S',
      productInformation: say(
        'Telefonieren Sie günstiger auf Reisen.',
        'Call for less when you travel.',
        'Téléphonez à meilleur prix en voyage.',
        'Telefoni a prezzi più bassi in viaggio.',
      ),
      features: [
        {
          title: volume,
          description: say(
            '100 Minuten pro Monat',
            '100 minutes a month',
            '100 minutes par mois',
            '100 minuti al mese',
          ),
        },
      ],
    },
    {
      code: 'OPT_INTERNET_GUARD',
      title: 'Internet Guard',
      productInformation: say(
        'Warnt Sie vor gefährlichen Webseiten.',
        'Warns you of dangerous web sites.',
        'Vous avertit des sites web dangereux.',
        'La avverte dei siti web pericolosi.',
      ),
    },
  ];
}
