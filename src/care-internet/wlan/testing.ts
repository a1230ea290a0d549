import { TestBed } from '@angular/core/testing';
import { answer } from '@front-end-library/testing';
import { openSubpage } from '../subpage.testing';
import { WlanSubpageComponent } from './wlan-subpage.component';

export const home = {
  ssid: 'Home',
  title: 'Home',
  broadcastEnabled: true,
  enabled: true,
  wlanStatus: 'ON',
  encryptionType: 'WPA2',
  guest: false,
  wlanProfiles: [{ id: 1 }, { id: 2 }],
};

export const guests = {
  ...home,
  ssid: 'Visitors',
  title: 'Visitors',
  enabled: false,
  wlanStatus: 'OFF',
  guest: true,
  wlanProfiles: [{ id: 3 }],
};

export const homeRouter = {
  oui: 'A',
  productClass: 'B',
  serialNumber: 'SN1',
  routerModel: 'Routelia 3',
  deviceType: 'ROUTELIA_3',
  deviceFamily: 'ROUTELIA_FAMILY',
  features: ['SSO_LOGIN_CAPABLE'],
  supportedWlanEncryptionTypes: ['NONE', 'WPA2', 'WPA3', 'WPA4'],
};

type Options = Parameters<typeof openSubpage>[1] & {
  wlans?: object[];
  /** A number is the status of a failure, null an answer that is still to come. */
  router?: object | number | null;
  atHome?: boolean | null;
};

/** The page once the router has told its WLANs. */
export function openWlanPage({ wlans = [home], router = homeRouter, atHome = true, ...options }: Options = {}) {
  const page = openSubpage(WlanSubpageComponent, options);
  answer('loadLiveData=true', { wlans });
  if (router !== null) answer('/router/v1/9001', router);
  if (atHome !== null) answer('/metadata/', { userInHomeNetwork: String(atHome) });
  TestBed.tick();
  return page;
}
