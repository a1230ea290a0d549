/** One voice mailbox of the customer. */
export interface VoxiloModel {
  msisdn: MsisdnModel;
  /** A month. */
  cost: number;
  type: VoxiloType;
}

export interface MsisdnModel {
  /** In the back end's form. */
  phoneNumber: string;
  /** Stands for the number in the addresses of pages. */
  phoneNumberHash: string;
}

/** The values are the keys of the names. */
export const VoxiloType = {
  BASIC: 'VOXILO.TYPE.BASIC',
  PRO: 'VOXILO.TYPE.PRO',
} as const;
export type VoxiloType = (typeof VoxiloType)[keyof typeof VoxiloType];

/** What the menu and the default greeting speak. */
export enum VoxiloLanguage {
  DE = 'DE',
  FR = 'FR',
  IT = 'IT',
  EN = 'EN',
}
