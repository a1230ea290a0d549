/*
 * Holds the shared rules for how an item is built and how its status is shown. A barring is a
 * characteristic of that name, in capitals or not, and a single one outweighs the status that the
 * back end sent, in the text as well as in the icon. `getLineStatus` derives the fields from one
 * status and one list, so that they cannot contradict each other.
 */
import { IconName } from '@design-system';
import { Characteristic } from './inventory';
import { buildEmptyItemModel, ItemModel, ItemStatus } from './item.model';
import { productIcons } from './product-icons';
import { ProductType } from './product-type';

enum BarringStatus {
  BARRING_BLOCKED = 'Barring_blocked',
}

export function createSimpleItemModel(productType: ProductType, name: string, details?: Partial<ItemModel>): ItemModel {
  // The details are spread last and so win over the defaults, even over the name and the icon.
  return {
    ...buildEmptyItemModel(),
    productType,
    name,
    iconClass: retrieveItemIconByUiCategory(productType),
    ...details,
  };
}

/** How many products a tile stands for, when it is more than one. */
export const describeCount = (count: number) => (count > 1 ? `(${count})` : '');

export function retrieveItemIconByUiCategory(productType: ProductType): IconName {
  // A type without an icon of its own gets the empty name.
  return productIcons[productType] ?? '';
}

export function retrieveItemIconByStatus(status: string, characteristics?: Characteristic[]): IconName {
  // The barring is asked first: a line that is both suspended and barred shows the lock, not the
  // calendar.
  if (isBarred(characteristics)) return 'icon-lock';
  return status === ItemStatus.SUSPENDED ? 'icon-calendar' : '';
}

export function getItemStatus(status: string, characteristics?: Characteristic[]): string {
  // "Suspended" with a barring becomes "Blocked"; without one, the text is passed on as it came,
  // even if it is no `ItemStatus`.
  return isBarred(characteristics) ? ItemStatus.BLOCKED : status;
}

export function getItemBarringStatus(status: string, characteristics?: Characteristic[]): string {
  return isBarred(characteristics) ? BarringStatus.BARRING_BLOCKED : status;
}

/** Of a mobile line. What a barring hides is kept for the time after it. */
export const getLineStatus = (status: string, characteristics: Characteristic[]) => ({
  ownStatus: status,
  status: getItemStatus(status, characteristics),
  statusIcon: retrieveItemIconByStatus(status, characteristics),
  barringStatus: getItemBarringStatus(status, characteristics),
  blockedReason: getItemBlockedStatus(characteristics),
});

/** The reasons of the barrings, named like the members of `InfoBoxType`. */
export function getItemBlockedStatus(characteristics: Characteristic[] = []): string[] {
  // "BARRING.MOBILE.SIM.LOCKED" becomes "BARRING_MOBILE_SIM_LOCKED". Reasons that `InfoBoxType`
  // does not know stay in the list; `getInfoBoxTypes` passes over them.
  return characteristics.filter(isBarring).map(({ value }) => value.replaceAll('.', '_'));
}

export const isBarred = (characteristics: Characteristic[] = []) => characteristics.some(isBarring);

export const isPostPaid = (type: ItemModel['productType']) =>
  type === ProductType.MOBILE_DATA || type === ProductType.MOBILE_VOICE;

/** Has no caller. */
export const isNgPrepaid = (type: ItemModel['productType']) => type === ProductType.MOBILE_PREPAID;

/** Has no caller. */
export const isPpbPrepaid = (type: ItemModel['productType']) => type === ProductType.MOBILE_PREPAID_PPB;

const isBarring = ({ name }: Characteristic) => name.toUpperCase() === 'BARRING';
