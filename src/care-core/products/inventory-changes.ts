import { Change } from '../store/written';
import { contractIdOf, ItemModel, ItemStatus } from './item.model';
import { getItemBarringStatus, getItemStatus, retrieveItemIconByStatus } from './product-item';
import { ProductType } from './product-type';
import { ProductsResponse } from './products-response';
import { getStatusForStackedTile } from './stacked-mobile-tile';

/** What the customer calls his contracts; the keys are their `contractIdOf`. */
export function withContractNames(names: Record<string, string>): Change<ProductsResponse> {
  const rename = (items: ItemModel[]) =>
    items.map((item) => (contractIdOf(item) in names ? { ...item, reference: names[contractIdOf(item)] } : item));
  return (inventory) => ({
    ...inventory,
    mobileSubscriptions: rename(inventory.mobileSubscriptions),
    otherSubscriptions: rename(inventory.otherSubscriptions),
    bundleSubscriptions: inventory.bundleSubscriptions.map((bundle) => ({ ...bundle, items: rename(bundle.items) })),
  });
}

const SIM_LOCKED = 'BARRING_MOBILE_SIM_LOCKED';

/** A line whose SIM was blocked or unblocked, and the tile of the group that counts it. */
export function withSimLock(phoneNumber: string, isLocked: boolean): Change<ProductsResponse> {
  return (inventory) => {
    const mobileSubscriptions = inventory.mobileSubscriptions.map((line) =>
      line.name === phoneNumber ? lock(line, isLocked) : line,
    );
    const recount = (tile: ItemModel | undefined, kind: ProductType) => {
      const lines = mobileSubscriptions.filter(({ productType }) => productType === kind);
      return tile && withBlocked(tile, lines.filter(({ blockedReason }) => blockedReason?.length).length);
    };
    return {
      ...inventory,
      mobileSubscriptions,
      stackedMobileVoiceItem: recount(inventory.stackedMobileVoiceItem, ProductType.MOBILE_VOICE),
      stackedMobileDataItem: recount(inventory.stackedMobileDataItem, ProductType.MOBILE_DATA),
    };
  };
}

function lock(line: ItemModel, isLocked: boolean): ItemModel {
  const reasons = line.blockedReason ?? [];
  if (reasons.includes(SIM_LOCKED) === isLocked) return line;

  const blockedReason = isLocked ? [...reasons, SIM_LOCKED] : reasons.filter((reason) => reason !== SIM_LOCKED);
  const barrings = blockedReason.map((value) => ({ id: '', name: 'Barring', value }));
  return {
    ...line,
    blockedReason,
    status: getItemStatus(ItemStatus.ACTIVE, barrings),
    statusIcon: retrieveItemIconByStatus(ItemStatus.ACTIVE, barrings),
    barringStatus: getItemBarringStatus(ItemStatus.ACTIVE, barrings),
  };
}

const withBlocked = (tile: ItemModel, numBlocked: number): ItemModel => ({
  ...tile,
  numBlocked,
  ...getStatusForStackedTile(numBlocked, tile.numSuspended ?? 0),
});
