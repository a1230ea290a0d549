import { IconName } from '@design-system';
import { Observable } from 'rxjs';
import { ProductType } from './product-type';

export enum ItemStatus {
  SUSPENDED = 'Suspended',
  BLOCKED = 'Blocked',
  /** The trailing blank is the back end's. */
  ACTIVE = 'Active ',
}

/** One product, asset or tile of the customer. */
export interface ItemModel {
  id: string;
  integrationId: string;
  subscriptionId: string;
  parentId: string;
  bundleIntegrationId: string;
  assetNumber: string;
  billingProfile: string;
  /** The tile's name: the phone number of a mobile line, a translation key on a stacked tile. */
  name: string;
  description: string;
  subDescription: string;
  iconClass: IconName;
  costs: string;
  benefits: string;
  productType: ProductType | '';
  startDate: string;
  endDate: string;
  contractDuration: string;
  /**
   * An address, or a stream that asks for it when the customer opens the item.
   * Make the stream with `defer`: the store freezes whatever an item holds.
   */
  link: string | Observable<string>;
  reference: string;
  bundleElasticPathId: string;
  statusIcon: IconName;
  /** An `ItemStatus`, empty, or whatever other text the back end sent. */
  status: string;
  /** Of a mobile line: its `status` without any barring. */
  ownStatus: string;
  barringStatus: string;
  sortOrder: number;
  selectedAccessId: string;
  productId: string;
  /** On a stacked tile: how many of its lines are blocked or suspended. */
  numBlocked?: number;
  numSuspended?: number;
  /** Member names of `InfoBoxType`. */
  blockedReason?: string[];
  isTileHidden: boolean;
  /** Integration ids of the contracts that one tile stands for. */
  assetIds?: string[];
}

/** By which the back end knows the item's contract. */
export const contractIdOf = (item: ItemModel) => item.bundleIntegrationId || item.subscriptionId;

export function buildEmptyItemModel(): ItemModel {
  return {
    id: '',
    integrationId: '',
    subscriptionId: '',
    parentId: '',
    bundleIntegrationId: '',
    assetNumber: '',
    billingProfile: '',
    name: '',
    description: '',
    subDescription: '',
    iconClass: '',
    costs: '',
    benefits: '',
    productType: '',
    startDate: '',
    endDate: '',
    contractDuration: '',
    link: '',
    reference: '',
    bundleElasticPathId: '',
    statusIcon: '',
    status: '',
    ownStatus: '',
    barringStatus: '',
    sortOrder: 0,
    selectedAccessId: '',
    productId: '',
    isTileHidden: false,
  };
}
