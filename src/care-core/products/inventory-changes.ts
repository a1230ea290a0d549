/*
 * Builds changes that carry the effect of an order into an inventory that is already loaded. Each
 * exported function takes the facts of the order and returns a function from the old inventory to
 * a new one; nothing is edited in place. Changes to mobile lines run through `withMobiles`, which
 * also corrects the counts on the stacked tiles. Where the status is concerned, `withStatus`
 * derives the dependent fields again, so that they stay in step.
 */
import { Change } from '@front-end-library';
import { contractIdOf, ItemModel, ItemStatus } from './item.model';
import { getLineStatus } from './product-item';
import { ProductType } from './product-type';
import { ProductsResponse } from './products-response';
import { getStatusForStackedTile } from './stacked-mobile-tile';

/** What the customer calls his contracts; the keys are their `contractIdOf`. */
export function withContractNames(names: Record<string, string>): Change<ProductsResponse> {
  // The test is `in`, not the name's truth, so an empty name clears the reference, while a
  // contract that is not among the keys keeps its own.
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

/** A SIM of the line was blocked or unblocked. */
export const withSimLock = (phoneNumber: string, isLocked: boolean): Change<ProductsResponse> =>
  withMobiles((line) => {
    const reasons = line.blockedReason ?? [];
    // A line that is already in the wanted state comes back untouched, so the same change can be
    // applied twice.
    if (line.name !== phoneNumber || reasons.includes(SIM_LOCKED) === isLocked) return line;
    const others = reasons.filter((reason) => reason !== SIM_LOCKED);
    // Other barrings survive an unlock: with BARRING_GENERIC_BLOCKED_ACCESS still in the list the
    // line stays blocked. Once the list is empty, `ownStatus` shows again.
    return withStatus(line, line.ownStatus, isLocked ? [...others, SIM_LOCKED] : others);
  });

/** The line was disconnected for a while, or connected again. */
export const withPause = (contractId: string, isPaused: boolean): Change<ProductsResponse> =>
  withMobiles((line) => {
    // Looks at `ownStatus`, because a barring hides a pause in `status`.
    const isChanged = line.bundleIntegrationId === contractId && (line.ownStatus === ItemStatus.SUSPENDED) !== isPaused;
    return isChanged ? withStatus(line, isPaused ? ItemStatus.SUSPENDED : ItemStatus.ACTIVE, line.blockedReason) : line;
  });

/** The line has changed to another plan. Once the back end knows of it, it also knows the plan's name. */
export const withPlan = (
  contractId: string,
  { code, title }: { code: string; title?: string },
): Change<ProductsResponse> =>
  withMobiles((line) => {
    // With the same code the title is not looked at, and the line keeps its description.
    if (line.bundleIntegrationId !== contractId || line.bundleElasticPathId === code) return line;
    return { ...line, bundleElasticPathId: code, description: title ?? line.description };
  });

function withStatus(line: ItemModel, status: string, blockedReason: string[] = []): ItemModel {
  // `getLineStatus` expects characteristics, so the reasons are dressed up as such. They already
  // have underscores for dots and pass through it unchanged.
  const barrings = blockedReason.map((value) => ({ id: '', name: 'Barring', value }));
  return { ...line, ...getLineStatus(status, barrings) };
}

/** The tile of a group counts its blocked and its paused lines; one can be both. */
const withMobiles =
  (change: Change<ItemModel>): Change<ProductsResponse> =>
  (inventory) => {
    const before = inventory.mobileSubscriptions;
    const after = before.map(change);
    const recount = (tile: ItemModel | undefined, kind: ProductType) => {
      if (!tile) return undefined;
      const more = (isCounted: (line: ItemModel) => boolean) => {
        const count = (lines: ItemModel[]) =>
          lines.filter((line) => line.productType === kind && isCounted(line)).length;
        // Only the difference goes onto the tile's own number: with 2 blocked lines before and 3
        // after, a tile that says 2 goes to 3.
        return count(after) - count(before);
      };
      const numBlocked = (tile.numBlocked ?? 0) + more(({ status }) => status === ItemStatus.BLOCKED);
      const numSuspended = (tile.numSuspended ?? 0) + more(({ ownStatus }) => ownStatus === ItemStatus.SUSPENDED);
      return { ...tile, numBlocked, numSuspended, ...getStatusForStackedTile(numBlocked, numSuspended) };
    };
    return {
      ...inventory,
      mobileSubscriptions: after,
      stackedMobileVoiceItem: recount(inventory.stackedMobileVoiceItem, ProductType.MOBILE_VOICE),
      stackedMobileDataItem: recount(inventory.stackedMobileDataItem, ProductType.MOBILE_DATA),
    };
  };
