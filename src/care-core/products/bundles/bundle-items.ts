/*
 * Turns inventory entries into the items of a bundle. Items of assets start from one common base,
 * which takes identity from the asset but billing profile and access id from the bundle; the
 * creators then spread status, sort order and their own fields over it. Later spreads win, so the
 * order inside each object literal matters.
 */
import { InventoryEntry } from '../inventory';
import { buildEmptyItemModel, ItemModel } from '../item.model';
import {
  getItemBlockedStatus,
  getItemStatus,
  retrieveItemIconByStatus,
  retrieveItemIconByUiCategory,
} from '../product-item';
import { ProductType } from '../product-type';
import { getMainAccessId } from './bundle-place';

/** The item that stands for the bundle itself. */
export function getBundleDefaultItem(bundle: InventoryEntry, productType: ProductType): ItemModel {
  return {
    ...buildEmptyItemModel(),
    id: bundle.id,
    integrationId: bundle.integrationId,
    subscriptionId: bundle.subscriptionId,
    bundleIntegrationId: bundle.integrationId,
    bundleElasticPathId: bundle.elasticPathId,
    assetNumber: bundle.assetNumber,
    billingProfile: bundle.billingProfile,
    name: bundle.name,
    productId: bundle.productId,
    reference: bundle.reference,
    productType,
    iconClass: retrieveItemIconByUiCategory(productType),
    selectedAccessId: getMainAccessId(bundle),
  };
}

/**
 * The tile is hidden as soon as a characteristic named Hide Tile exists; its value is not read.
 */
export function createInternetItem(asset: InventoryEntry, bundle: InventoryEntry): ItemModel {
  return {
    ...createAssetItem(asset, bundle, ProductType.INTERNET),
    ...getStatus(asset),
    sortOrder: 1,
    isTileHidden: asset.characteristics.some(({ name }) => name === 'Hide Tile'),
  };
}

export function createTvItem(asset: InventoryEntry, bundle: InventoryEntry): ItemModel {
  return { ...createAssetItem(asset, bundle, ProductType.TV), ...getStatus(asset), sortOrder: 2 };
}

/** One item for each number of the line. */
export function createVoipItems(asset: InventoryEntry, bundle: InventoryEntry, numbersLabel: string): ItemModel[] {
  const numbers = asset.characteristics.filter(({ name }) => name === 'Number');
  // The part that all numbers of the line share. Three numbers give "3" and the label, two give
  // the second number, and one or none gives an empty text.
  const line = {
    ...createAssetItem(asset, bundle, ProductType.VOIP),
    ...getStatus(asset),
    subDescription: numbers.length > 2 ? `${numbers.length} ${numbersLabel}` : (numbers.at(1)?.value ?? ''),
    sortOrder: 3,
  };
  // A line without numbers still gets one item, with an empty id.
  if (!numbers.length) return [{ ...line, id: '' }];
  // The asset id alone would repeat for each number, so the characteristic's id is added: asset A1
  // and characteristic 7 give A1-_-7.
  return numbers.map(({ id, value }) => ({ ...line, id: `${asset.id}-_-${id}`, description: value }));
}

/** Only services with a name of their own are shown. */
export function createBusinessServiceItem(asset: InventoryEntry, bundle: InventoryEntry): ItemModel[] {
  // The presence of the characteristic decides, not its value: with an empty value the item is
  // still made and takes the asset's own name. It carries the bundle's asset number and gets no
  // status from the asset.
  if (!asset.characteristics.some(isFlavour)) return [];
  return [{ ...createAssetItem(asset, bundle, ProductType.BUSINESS_SERVICE), assetNumber: bundle.assetNumber }];
}

function createAssetItem(asset: InventoryEntry, bundle: InventoryEntry, productType: ProductType): ItemModel {
  return {
    ...buildEmptyItemModel(),
    id: asset.id,
    integrationId: asset.integrationId,
    subscriptionId: asset.subscriptionId,
    parentId: asset.parentId,
    assetNumber: asset.assetNumber,
    reference: asset.reference,
    name: asset.characteristics.find(isFlavour)?.value || asset.name,
    productType,
    iconClass: retrieveItemIconByUiCategory(productType),
    billingProfile: bundle.billingProfile,
    selectedAccessId: getMainAccessId(bundle),
  };
}

/**
 * Blocked reasons come from the characteristics alone, while status and icon need the raw status
 * as well.
 */
function getStatus({
  status,
  characteristics,
}: InventoryEntry): Pick<ItemModel, 'status' | 'statusIcon' | 'blockedReason'> {
  return {
    status: getItemStatus(status, characteristics),
    statusIcon: retrieveItemIconByStatus(status, characteristics),
    blockedReason: getItemBlockedStatus(characteristics),
  };
}

const isFlavour = ({ name }: { name: string }) => name === 'Flavour';
