import { Hono } from 'hono';

/** The catalogue's words for the options that a line can have. */
export const options = new Hono();

options.post('/qox/rir/products/v1', async (c) => {
  const { codes } = await c.req.json<{ codes: string[] }>();
  const details = detailsHeadings.get(c.req.header('lang') ?? '') ?? 'Details';

  return c.json(
    codes.flatMap((code) =>
      catalogue
        .filter((product) => product.code === code)
        .map(({ title, productInformation, features }) => ({
          title,
          productInformation,
          features: features && [...features, { title: details, link: `https://portal.example/options/${code}` }],
        })),
    ),
  );
});

const detailsHeadings = new Map([
  ['fr', 'Détails'],
  ['it', 'Dettagli'],
]);

const catalogue = [
  {
    code: 'OPT_TRAVEL_DATA',
    title: 'Travel Data',
    productInformation: 'Surfen Sie im Ausland wie zu Hause.',
    features: [
      { title: 'Volumen', description: '1 GB pro Monat' },
      { title: 'Gebiet', description: 'Gültig in ganz Europa' },
    ],
  },
  {
    code: 'OPT_ROAMING_S',
    title: 'Roaming S',
    productInformation: 'Telefonieren Sie günstiger auf Reisen.',
    features: [{ title: 'Volumen', description: '100 Minuten pro Monat' }],
  },
  { code: 'OPT_INTERNET_GUARD', title: 'Internet Guard', productInformation: 'Warnt Sie vor gefährlichen Webseiten.' },
];
