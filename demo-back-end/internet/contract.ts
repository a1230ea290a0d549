/*
 * Answers what a subscription includes and where to order more, from the home's plan and its
 * connection. Each route finds the home by subscription id or account and only reads, so nothing
 * asked here changes later answers.
 */
import { Hono } from 'hono';
import { homeOf, homeOfAccount } from '../customers.ts';
import { connectionOf, hasBooster } from './connections.ts';

/** What an internet subscription holds, and where more is ordered. */
export const contract = new Hono().basePath('/qox/rir/contracts/v1');

// The teaser and the subscription flag exclude each other, as `booster` holds one value: 'offered'
// shows the teaser, 'not set up' sets `hasInternetBoosterAbo`, and without a value both are false.
contract.get('/wireline-subscriptions/:id/internet-details', (c) => {
  const home = homeOf(c.req.param('id'));
  const connection = connectionOf(home);
  const [down, up] = connection.plan;
  return c.json({
    downloadSpeed: `${down} Mbit/s`,
    uploadSpeed: `${up} Mbit/s`,
    internetBooster: {
      showTeaser: connection.booster === 'offered' || connection.booster === 'needs another plan',
      aboUpgradeNeeded: connection.booster === 'needs another plan',
      // The hub shows it as it comes, the speed page reads its number.
      maxSpeedWithBooster: '300 Mbit/s',
      orderLink: `https://portal.example/order/booster/${home.key}`,
    },
    hasInternetBoosterAbo: hasBooster(connection),
    internetBackup: connection.hasBackupStick ? 'YES' : 'NO',
    quadraKmu: home.plan === 'Quadra SME office',
    options: connection.hasSecurity ? ['Internet Security'] : [],
    fsecureLink: `https://portal.example/security/licences/${home.key}`,
    wendrixInternetSecurityLink: `https://portal.example/order/security/${home.key}`,
  });
});

contract.get('/wireline-subscriptions/:id/new-router-link', (c) =>
  c.json({ newRouterLink: `https://portal.example/order/router/${homeOf(c.req.param('id')).key}` }),
);

// Without the security option the answer is a JSON null with status 200, not a 404.
contract.get('/internet-security/:account/licences', (c) =>
  c.json(connectionOf(homeOfAccount(c.req.param('account'))).hasSecurity ? { licencesInUse: 3, licencesMax: 5 } : null),
);

// The same for everyone. The sizes come unsorted and one price is text, so a reader can rely on
// neither order nor number type.
contract.get('/internet-security/subscription-info', (c) =>
  c.json({
    subscriptionInfos: [
      { licencesMax: 10, price: 9.9 },
      { licencesMax: 3, price: 5 },
      { licencesMax: 5, price: '7.5' },
    ],
  }),
);
