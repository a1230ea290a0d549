import { ProductType } from './product-type';

/** One voice mailbox of the customer. */
export interface VoxiloDetailItem {
  msisdn: {
    /** In the back end's form. */
    number: string;
    /** Stands for the number in the addresses of pages. */
    hash: string;
  };
  type: VoxiloTypeKey;
  cost: number;
  category: ProductType.VOXILO;
}

export type VoxiloTypeKey = 'VOXILO.TYPE.PRO' | 'VOXILO.TYPE.BASIC';
