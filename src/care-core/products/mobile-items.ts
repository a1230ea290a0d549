/*
 * Turns the inventory's mobile entries into one item for each line. The entry stands for the
 * contract and gives the plan's name, the status and the billing profile; its first mobile asset
 * stands for the line and gives the phone number, the ids and the barrings.
 */
import { Characteristic, InventoryEntry, ofCategory } from './inventory';
import { buildEmptyItemModel, ItemModel } from './item.model';
import { getLineStatus, retrieveItemIconByUiCategory } from './product-item';
import { ProductType } from './product-type';

/** The catalogue's id for a device that is paid in instalments. */
export const DEVICE_INSTALMENT = '5-22QW9';

export function getMobiles(inventory: InventoryEntry[]): ItemModel[] {
  // The list of kinds sets the order of the result: voice, data, then prepaid, however the
  // inventory mixes them.
  return [ProductType.MOBILE_VOICE, ProductType.MOBILE_DATA, ProductType.MOBILE_PREPAID].flatMap((kind) =>
    ofCategory(inventory, kind).flatMap((entry) => createMobileItem(entry, kind)),
  );
}

export const findMobileAsset = (entry: InventoryEntry) => entry.assets.find(isMobileAsset);

function createMobileItem(entry: InventoryEntry, productType: ProductType): ItemModel | [] {
  const mobile = findMobileAsset(entry);
  // The empty list makes `flatMap` drop an entry without a mobile asset.
  if (!mobile) return [];

  // The three values come from one source together, so that dates and duration match. A duration
  // of "24" takes the asset's; an empty one parses to NaN, which is not above 0, and takes the
  // entry's.
  const { startDate, endDate, contractDuration } = hasOwnContract(mobile) ? mobile : entry;
  return {
    ...buildEmptyItemModel(),
    id: mobile.id,
    integrationId: mobile.integrationId,
    subscriptionId: mobile.subscriptionId,
    parentId: mobile.parentId,
    reference: mobile.reference,
    bundleIntegrationId: entry.integrationId,
    bundleElasticPathId: entry.elasticPathId,
    billingProfile: entry.billingProfile,
    name: mobile.assetNumber,
    description: entry.name,
    subDescription: countDevices(mobile.characteristics),
    iconClass: retrieveItemIconByUiCategory(productType),
    costs: '100.–/Mt',
    productType,
    startDate,
    endDate,
    contractDuration,
    ...getLineStatus(entry.status, mobile.characteristics),
    numBlocked: 0,
    numSuspended: 0,
    productId: entry.assets.some(({ productId }) => productId === DEVICE_INSTALMENT) ? DEVICE_INSTALMENT : '',
  };
}

const isMobileAsset = ({ uiCategory }: InventoryEntry) => uiCategory === ProductType.MOBILE;

const hasOwnContract = (asset: InventoryEntry) => parseInt(asset.contractDuration, 10) > 0;

/** The phone itself and what shares its number; a phone alone is not worth a word. */
function countDevices(characteristics: Characteristic[]): string {
  // The sum starts at 1 for the phone. A MultiDevice of "2" and a Wearable with an unreadable
  // value give 1 + 2 + 0, so "3".
  const count = characteristics
    .filter(({ name }) => ['MultiDevice', 'Tracker', 'Wearable'].includes(name))
    .reduce((sum, { value }) => sum + (parseInt(value, 10) || 0), 1);
  return count > 1 ? String(count) : '';
}
