/*
 * Reports outages, recommendations and line capability, each derived from the connection of the
 * home that the query names. The only state is whether a recommendation was hidden: the DELETE
 * route sets it, and `recommendationsOf` reads it for both recommendation routes, so a hidden one
 * disappears from both.
 */
import { Hono } from 'hono';
import { homeOf, type Home } from '../customers.ts';
import { day } from '../day.ts';
import { remember } from '../state.ts';
import { connectionOf } from './connections.ts';

/** What the network knows of a line: outages, recommendations, and what it could do at the address. */
export const network = new Hono();

network.get('/qox/rir/servicestatus/outages/v1/:vcn', (c) =>
  c.json({ outages: outagesOf(homeOf(c.req.query('accessId'))) }),
);

// The recommendations travel under the name `outages`, in the same envelope as the real outages
// above.
network.get('/qox/rir/servicestatus/recommendations/v1/:vcn/prioritized', (c) =>
  c.json({ outages: recommendationsOf(homeOf(c.req.query('accessId'))) }),
);

// The short form: just the rule's name, given as `type` instead of `subType`.
network.get('/qox/rir/servicestatus/recommendations/v1/:vcn', (c) =>
  c.json(recommendationsOf(homeOf(c.req.query('accessId'))).map(({ subType }) => ({ type: subType }))),
);

// The id has to be the one that `recommendationsOf` builds, such as REC102-1, because both use it
// as the key of the state.
network.delete('/qox/rir/servicestatus/recommendations/v1/:vcn/recommendation/:id', (c) => {
  recommendationState(c.req.param('id')).isHidden = true;
  return c.json({});
});

// Turns Mbit/s into kbit/s and gives half the maximum as the minimum: 100 down becomes 100000 and
// 50000. Without a planned expansion `extension` is undefined and drops out of the JSON.
network.get('/qox/rir/line-capability/v1/availableCapability', (c) => {
  const { capability, expansionPlanned } = connectionOf(homeOf(c.req.query('addressId')));
  const [technology, down, up] = capability;
  return c.json({
    technology,
    maxDownSpeed: down * 1000,
    maxUpSpeed: up * 1000,
    minDownSpeed: down * 500,
    minUpSpeed: up * 500,
    extension: expansionPlanned ? expansion : undefined,
  });
});

/**
 * An incident is dated today and runs from 02:00 to 23:00; a planned change is three days ahead
 * and ends at 05:00. Start and end share one date, so neither may pass midnight.
 */
function outagesOf(home: Home) {
  const type = connectionOf(home).outage;
  if (!type) return [];

  const isIncident = type === 'INCIDENT';
  const date = day(isIncident ? 0 : 3, 'dd.MM.');
  return [
    {
      id: `OUT${home.key}`,
      type,
      title: isIncident ? 'Internet disrupted in your area' : 'Planned maintenance',
      services: ['INTERNET'],
      additionalInfos: [
        { label: 'Start', value: `${date} 02:00`, type: 'STARTTIME' },
        { label: 'Expected end', value: `${date} ${isIncident ? '23:00' : '05:00'}`, type: 'ESTIMATEDENDTIME' },
      ],
      notificationAllowed: false,
    },
  ];
}

const recommendationState = remember(() => ({ isHidden: false }));

function recommendationsOf(home: Home) {
  const id = `REC${home.key}`;
  const subType = connectionOf(home).recommendation;
  if (!subType || recommendationState(id).isHidden) return [];

  // `action` is only the label of the button and is kept out of the workaround, while the title
  // appears in both places.
  const { action, ...workaround } = advice[subType];
  return [
    {
      id,
      type: 'RECOMMENDATION',
      subType,
      title: workaround.title,
      workaround: { ...workaround, urls: [] },
      actions: [
        { label: action, value: `https://portal.example/check/${home.key}`, type: 'action' },
        { label: 'More', value: 'https://portal.example/help/internet', type: 'moreInfo' },
      ],
    },
  ];
}

/**
 * Each rule that a connection can name needs an entry here, or taking `action` from it would
 * throw.
 */
const advice = {
  qip_poor_speed_rule: { title: 'Your line is slow', description: 'Run a line check.', action: 'Check line' },
  qip_wlan_rule: { title: 'Your WLAN is weak', description: 'Another channel may help.', action: 'Check WLAN' },
};

/**
 * All four languages go out together, whichever one the customer uses.
 */
const expansion = {
  de: { header: 'Ausbau', description: 'Nächstes Jahr erhält Ihr Quartier Glasfaser.', slogan: '' },
  en: { header: 'Expansion', description: 'Optical fibre is coming to your quarter next year.', slogan: '' },
  fr: { header: 'Extension', description: 'La fibre optique arrive dans votre quartier l’an prochain.', slogan: '' },
  it: { header: 'Potenziamento', description: 'L’anno prossimo la fibra ottica arriva nel suo quartiere.', slogan: '' },
};
