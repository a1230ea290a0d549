import { fromString, WlanEncryptionType } from './wlan-encryption-type';

export interface Router {
  identifier: InternetDeviceIdentifier;
  routerModel?: string;
  firmware?: string;
  /** An Internet Booster works with it. */
  hasToolkit?: boolean;
  /** A mobile backup stick is attached. */
  hasFailoverStick?: boolean;
  /** The back end may know more types and families than the app. */
  deviceType?: RouterDeviceType;
  deviceFamily?: DeviceFamily;
  features: RouterFeature[];
  lastKnownIp?: string;
  supportedWlanEncryptionTypes: WlanEncryptionType[];
}

/** Names one router towards the back end. */
export class InternetDeviceIdentifier {
  constructor(
    /** The maker's organisation id. */
    readonly oui: string,
    readonly productClass: string,
    readonly serialNumber: string,
  ) {
    if ([oui, productClass, serialNumber].some(isEmpty)) {
      throw new Error(`Invalid InternetDeviceIdentifier: ${oui}/${productClass}/${serialNumber}`);
    }
  }
}

const isEmpty = (value?: string | null) => !value?.trim();

export enum RouterDeviceType {
  ROUTELIA_PLUS = 'ROUTELIA_PLUS',
  ROUTELIA_LIGHT = 'ROUTELIA_LIGHT',
  ROUTELIA_STANDARD = 'ROUTELIA_STANDARD',
  ROUTELIA_2 = 'ROUTELIA_2',
  ROUTELIA_3 = 'ROUTELIA_3',
  DUNMIRA_BUSINESS_1 = 'DUNMIRA_BUSINESS_1',
  DUNMIRA_BUSINESS_2 = 'DUNMIRA_BUSINESS_2',
  DUNMIRA_GRANDE = 'DUNMIRA_GRANDE',
  OTHER = 'OTHER',
}

export const DeviceFamily = {
  /** The home router, the only one whose settings the app changes. */
  ROUTELIA: 'ROUTELIA_FAMILY',
  DUNMIRA_BUSINESS: 'DUNMIRA_BUSINESS_FAMILY',
  DUNMIRA_GRANDE: 'DUNMIRA_GRANDE_FAMILY',
  NETOPIA: 'NETOPIA_FAMILY',
  OTHER: 'OTHER',
} as const;
export type DeviceFamily = (typeof DeviceFamily)[keyof typeof DeviceFamily];

/** The back end sends the members' names. */
export enum RouterFeature {
  FEATURE_WLAN,
  SSO_LOGIN_CAPABLE,
}

export interface RouterDto
  extends InternetDeviceIdentifier, Omit<Router, 'identifier' | 'features' | 'supportedWlanEncryptionTypes'> {
  features?: string[];
  supportedWlanEncryptionTypes?: string[];
}

export function mapRouterDto(answer: RouterDto): Router {
  return {
    identifier: new InternetDeviceIdentifier(answer.oui, answer.productClass, answer.serialNumber),
    routerModel: answer.routerModel,
    firmware: answer.firmware,
    hasToolkit: answer.hasToolkit,
    hasFailoverStick: answer.hasFailoverStick,
    deviceType: answer.deviceType,
    deviceFamily: answer.deviceFamily,
    features: (answer.features ?? [])
      .map((name) => RouterFeature[name as keyof typeof RouterFeature])
      .filter((feature) => typeof feature === 'number'),
    lastKnownIp: answer.lastKnownIp,
    supportedWlanEncryptionTypes: (answer.supportedWlanEncryptionTypes ?? []).map(fromString),
  };
}
