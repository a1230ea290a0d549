import { Hono } from 'hono';
import { lineOf } from '../customers.ts';
import { day } from '../day.ts';
import { wordsIn } from '../mobile/words.ts';

/** Whether a line is due for a new phone. */
export const retention = new Hono();

retention.post('/qox/sor/v1/retentionDetails', async (c) => {
  const line = lineOf((await c.req.json<{ bundleAssetIntegrationId: string }>()).bundleAssetIntegrationId);
  const isDue = line.key === '101-19';
  const daysTooEarly = isDue ? 0 : 120;
  const message = wordsIn(c.req.header('lang'))(
    'Die Mindestvertragsdauer ist noch nicht erreicht.',
    'Minimum term not reached.',
    'La durée minimale du contrat n’est pas encore atteinte.',
    'La durata minima del contratto non è ancora raggiunta.',
  );

  return c.json({
    retentionDetails: {
      authorisedRetentionDate: day(daysTooEarly),
      daysTooEarly,
      earlyRetention: false,
      reasonCode: isDue ? [] : [{ code: 'R1', message }],
      retentionTrafficLight: isDue ? 'GREEN' : 'RED',
    },
  });
});
