import { InventoryEntry, ofCategory } from './inventory';
import { buildEmptyItemModel, ItemModel, ItemStatus } from './item.model';
import { findMobileAsset } from './mobile-items';
import { isBarred } from './product-item';
import { ProductType } from './product-type';

/** Up to this many lines of one kind have a tile each. */
const MOBILE_STACK_THRESHOLD = 4;

const stacks = {
  [ProductType.MOBILE_VOICE]: {
    name: 'STACKED.TILE.TITLE.MOBILE.VOICE',
    productType: ProductType.MOBILE_VOICE_STACKED,
    iconClass: 'icon-smartphones-multiple',
  },
  [ProductType.MOBILE_DATA]: {
    name: 'STACKED.TILE.TITLE.MOBILE.DATA',
    productType: ProductType.MOBILE_DATA_STACKED,
    iconClass: 'icon-tablet',
  },
  [ProductType.MOBILE_PREPAID_PPB]: {
    name: 'STACKED.TILE.TITLE.MOBILE.PREPAIDS',
    productType: ProductType.MOBILE_PREPAID_PPB_STACKED,
    iconClass: 'icon-smartphones-multiple',
  },
} as const;

const idOfStack = (kind: string) => `stacked${kind.replace(' ', '')}`;

/** The key of the title that tile and list share; undefined when the id is none of a stacked tile. */
export const titleOfStack = (id: string | null): string | undefined =>
  Object.entries(stacks).find(([kind]) => idOfStack(kind) === id)?.[1].name;

export function getStackedMobileItem(
  inventory: InventoryEntry[],
  kind: ProductType.MOBILE_VOICE | ProductType.MOBILE_DATA,
): ItemModel | undefined {
  const lines = ofCategory(inventory, kind);
  return createStackedMobileTile(
    kind,
    lines.length,
    lines.filter((line) => isBarred(findMobileAsset(line)?.characteristics)).length,
    lines.filter(({ status }) => status === ItemStatus.SUSPENDED).length,
  );
}

/** The tile that stands for many lines of one kind. */
export function createStackedMobileTile(
  kind: keyof typeof stacks,
  count: number,
  numBlocked = 0,
  numSuspended = 0,
): ItemModel | undefined {
  if (count <= MOBILE_STACK_THRESHOLD) return undefined;
  return {
    ...buildEmptyItemModel(),
    ...stacks[kind],
    ...getStatusForStackedTile(numBlocked, numSuspended),
    id: idOfStack(kind),
    description: `(${count})`,
    numBlocked,
    numSuspended,
  };
}

/** Shows the state of a single blocked or suspended line; with several the customer has to look inside. */
export function getStatusForStackedTile(
  numBlocked: number,
  numSuspended: number,
): Pick<ItemModel, 'status' | 'statusIcon'> {
  if (numBlocked + numSuspended !== 1) return { status: '', statusIcon: '' };
  return numBlocked
    ? { status: ItemStatus.BLOCKED, statusIcon: 'icon-lock' }
    : { status: ItemStatus.SUSPENDED, statusIcon: 'icon-calendar' };
}
