/*
 * Serves what the app asks about the router at home and lets it change the WLANs. Most answers are
 * derived from `connectionOf`; only the WLANs have state, kept per home key in `wlansOf` as a live
 * and a recorded list. Both PUT routes go through `change`, which moves the two lists on together,
 * and the GET routes choose which of them to show.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { isPermissionCheck, refuse } from '../answers.ts';
import { customerOf, homeOf, homeOfAccount, type Home } from '../customers.ts';
import { remember } from '../state.ts';
import { connectionOf, hasBooster } from './connections.ts';

/** Routers, their WLANs, and boosters. */
export const devices = new Hono().basePath('/qox/rir/internetdevice');

// Passwords are taken out of each WLAN here and are given only by the `/keys` route. `wlanStatus`
// is derived from `enabled` at each request, so it needs no update when a WLAN changes.
devices.get('/wlan/v1/:account', (c) => {
  const { live, recorded } = wlansOf(homeOfAccount(c.req.param('account')).key);
  // Only the exact text "true" gives the live list; a missing parameter gives the records.
  const wlans = c.req.query('loadLiveData') === 'true' ? live : recorded;
  return c.json({
    wlans: wlans.map(({ key: _secret, ...wlan }) => ({ ...wlan, wlanStatus: wlan.enabled ? 'ON' : 'OFF' })),
  });
});

// Reads the live list, so a new password shows here at once while the records still lag.
devices.get('/wlan/v1/:router/keys', (c) => {
  const { live } = wlansOf(homeOf(c.req.param('router')).key);
  return c.json({ wlanKeys: live.map(({ ssid, title, key }) => ({ ssid, title, wlanKey: key })) });
});

// The title follows the ssid, so that both lists of names agree after a renaming.
devices.put('/wlan/v1/:router', async (c) => {
  const { ssid, broadcastEnabled, enabled, wlanProfileIds } = await c.req.json<Wlan & Change>();
  change(homeOf(c.req.param('router')), wlanProfileIds, { ssid, title: ssid, broadcastEnabled, enabled });
  return c.json({});
});

// The refusal stands before the permission check, so that a mere check meets it too. The check in
// turn returns before the body is read and before `change`, which keeps the records from moving
// on.
devices.put('/wlan/v1/:router/keys', async (c) => {
  const home = homeOf(c.req.param('router'));
  if (connectionOf(home).refusesPasswordChange) refuse();
  if (isPermissionCheck(c)) return c.json({});

  const { encryptionType, wlanKey, wlanProfileIds } = await c.req.json<Wlan & Change & { wlanKey: string }>();
  // An open WLAN keeps no password, whatever the body sends.
  change(home, wlanProfileIds, { encryptionType, key: encryptionType === 'NONE' ? '' : wlanKey });
  return c.json({});
});

// A home without a router gets a 404 with an empty object. For the others `routers` adds model and
// type, so 102-7 answers as "Netopia" with the serial number SN102-7.
devices.get('/router/v1/:account', (c) => {
  const home = homeOfAccount(c.req.param('account'));
  const connection = connectionOf(home);
  if (connection.router === 'none') return c.json({}, 404);
  return c.json({
    oui: 'A1B2C3',
    productClass: 'RL3',
    serialNumber: `SN${home.key}`,
    ...routers[connection.router],
    firmware: '12.04.02',
    hasToolkit: hasBooster(connection),
    hasFailoverStick: !!connection.hasBackupStick,
    features: ['FEATURE_WLAN', 'SSO_LOGIN_CAPABLE'],
    lastKnownIp: '192.0.2.10',
    supportedWlanEncryptionTypes: ['NONE', 'WPA2', 'WPA2-WPA3', 'WPA3'],
  });
});

devices.get('/onlineinfo/v1/accessid/:account', (c) =>
  c.json({ accessId: `ACC${homeOfAccount(c.req.param('account')).key}` }),
);

devices.get('/onlineinfo/v1/fixedips/:account', (c) =>
  c.json({ hasFixedIps: !!connectionOfAccount(c.req.param('account')).hasFixedIps }),
);

// Sent as the text "true" or "false", not as a boolean.
devices.get('/qox/metadata/v1/:account', (c) =>
  c.json({ userInHomeNetwork: String(!connectionOfAccount(c.req.param('account')).phoneIsAway) }),
);

devices.get('/toolkit/v1/:account/connectionInfo', (c) =>
  isBoosterSetUp(c.req.param('account')) ? c.json({ routerStatusOk: true, mobileStatusOk: false }) : c.json({}, 404),
);

devices.get('/toolkit/v1/:account/orientationinfo', (c) =>
  isBoosterSetUp(c.req.param('account'))
    ? c.json([
        { order: 1, direction: 'NORTH-EAST', speed: 150 },
        { order: 2, direction: 'SOUTH', speed: 90 },
      ])
    : c.json({}, 404),
);

devices.get('/featureaccess/v1/:vcn/features/:feature', (c) =>
  c.json({ feature: c.req.param('feature'), allowed: customerOf(c.req.param('vcn')).number !== '150' }),
);

const connectionOfAccount = (account: string) => connectionOf(homeOfAccount(account));
/**
 * Narrower than `hasBooster`: with 'not set up' the router still reports `hasToolkit`, but both
 * toolkit routes answer 404.
 */
const isBoosterSetUp = (account: string) => connectionOfAccount(account).booster === 'no mobile network';

const routers = {
  home: { routerModel: 'Routelia 3', deviceType: 'ROUTELIA_3', deviceFamily: 'ROUTELIA_FAMILY' },
  business: {
    routerModel: 'Dunmira Business 2',
    deviceType: 'DUNMIRA_BUSINESS_2',
    deviceFamily: 'DUNMIRA_BUSINESS_FAMILY',
  },
  outdated: { routerModel: 'Netopia', deviceType: 'OTHER', deviceFamily: 'NETOPIA_FAMILY' },
};

type Wlan = ReturnType<typeof createWlans>[number];
interface Change {
  wlanProfileIds?: number[];
}

/**
 * The two lists come from separate calls and share no objects. `change` relies on getting the same
 * pair back for the same key.
 */
const wlansOf = remember(() => ({ live: createWlans(), recorded: createWlans() }));

/** The back end's records stay one change behind the router. */
function change({ key }: Home, profileIds: number[] | undefined, values: Partial<Wlan>): void {
  const wlans = wlansOf(key);
  // One shared profile is enough: [1, 2] finds "Home", [3] finds "Home-Guest". Without profile ids
  // nothing matches and the request ends in a 400, before either list is touched.
  const wlan = wlans.live.find(({ wlanProfiles }) => wlanProfiles.some(({ id }) => profileIds?.includes(id)));
  if (!wlan) throw new HTTPException(400, { message: 'No WLAN has these profiles' });

  // The copy must come before the assignment and must be deep, or the records would show the new
  // values at once. After renaming "Home" to "Attic" they still say "Home"; the next change brings
  // them "Attic".
  wlans.recorded = structuredClone(wlans.live);
  Object.assign(wlan, values);
}

/**
 * Returns new objects at each call, so homes can change theirs independently. A profile id belongs
 * to one WLAN only, since `change` takes the first match.
 */
function createWlans() {
  return [
    {
      ssid: 'Home',
      title: 'Home',
      key: 'Demo-Key 2024!',
      encryptionType: 'WPA2-WPA3',
      broadcastEnabled: true,
      enabled: true,
      guest: false,
      wlanProfiles: [
        { id: 1, frequencyBand: '2.4GHz' },
        { id: 2, frequencyBand: '5GHz' },
      ],
    },
    {
      ssid: 'Home-Guest',
      title: 'Home-Guest',
      key: '',
      encryptionType: 'NONE',
      broadcastEnabled: true,
      enabled: false,
      guest: true,
      wlanProfiles: [{ id: 3, frequencyBand: '2.4GHz' }],
    },
  ];
}
