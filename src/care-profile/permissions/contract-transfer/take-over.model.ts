import { ItemModel } from '@care-core';

/** A mobile line that has a contract to hand over. */
export type TransferableSubscription = ItemModel & { bundleIntegrationId: string };

/** The person who takes the contract over, and when. */
export interface ContractTakeOverContactModel {
  /** As it was shown, in the language of that moment. */
  salutation: string;
  name: string;
  surname: string;
  email: string;
  /** Day, month and year, as typed. */
  birthday: string;
  /** "yyyy-MM-dd", once it is picked. */
  takeOverDate?: string;
}

/** "14.03.1990" gives "1990-03-14", whatever stands between its parts. */
export const toIsoDate = (birthday: string) => birthday.replace(/(\d{2}).(\d{2}).(\d{4})/, '$3-$2-$1');
