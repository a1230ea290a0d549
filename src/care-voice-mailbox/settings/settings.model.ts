import { VoxiloLanguage } from '../mailboxes/voxilo.model';

/** The back end may send further fields, and expects them back. */
export interface VoxiloMenuSettings {
  voxiloLanguage: VoxiloLanguage;
  /** Date and time are said after each message. */
  playEnvelope: boolean;
  playMenuOptions: boolean;
}

export interface VoxiloSmsNotificationSettings {
  smsNotificationsEnabled: boolean;
  /** In the back end's form. */
  smsNotificationNumbers?: string[];
}

export interface VoxiloEmailForwardingSettings {
  emailForwardingEnabled: boolean;
  /** Forwarded messages count as heard, and heard ones are deleted. */
  deleteMessagesAfter24hours?: boolean;
  emailForwardingAddresses?: string[];
}

/** The numbers that reach the mailbox without its PIN. */
export interface VoxiloDirectAccessSettings {
  directAccessEnabled: boolean;
  /** In the back end's form, without the mailbox's own number. */
  directAccessNumbers?: string[];
}
