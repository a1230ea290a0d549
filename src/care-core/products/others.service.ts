/*
 * Picks the remaining products out of the inventory and makes simple tiles of them. Each helper
 * looks for its own entries and gives undefined or an empty list when there are none, which the
 * service then drops. Only the cloud tile does not depend on the inventory. Some helpers make one
 * tile for a whole group of entries, others one for each entry.
 */
import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { CustomerUrlFactoryService } from '../urls/portals/customer-url-factory.service';
import { InventoryEntry, ofCategory } from './inventory';
import { ItemModel } from './item.model';
import { createSimpleItemModel, describeCount } from './product-item';
import { ProductType, STANDALONE_MAIL } from './product-type';

/** Products that belong neither to a mobile line nor to a fixed-line bundle. */
@Injectable({ providedIn: 'root' })
export class OthersService {
  private readonly customerUrls = inject(CustomerUrlFactoryService);

  getOthersItems(inventory: InventoryEntry[], context: SessionContext): ItemModel[] {
    // The tiles keep the order of this list.
    const items = [
      createSimpleItemModel(ProductType.CLOUD, 'myVaulto', { id: 'myVaulto' }),
      createInstalmentItem(inventory),
      createFixoraItem(inventory),
      createLegacyItem(inventory),
      ...this.createPbxItems(inventory, context),
      createVistacastItem(inventory),
      ...createStandaloneMailItems(inventory),
    ];
    return items.filter((item) => !!item);
  }

  private createPbxItems(inventory: InventoryEntry[], context: SessionContext): ItemModel[] {
    return ofCategoryInAnyCase(inventory, ProductType.PBX).map(({ id, integrationId, name }) =>
      createSimpleItemModel(ProductType.PBX, 'PBX', {
        id,
        integrationId,
        description: name,
        link: this.customerUrls.createPbxUrl(integrationId, context),
      }),
    );
  }
}

function createInstalmentItem(inventory: InventoryEntry[]): ItemModel | undefined {
  // One tile stands for all instalment contracts and carries their ids. Entries without an
  // integration id are left out, and if none has one, there is no tile.
  const assetIds = ofCategory(inventory, ProductType.SIMPLE_PAY)
    .map(({ integrationId }) => integrationId)
    .filter(Boolean);
  if (!assetIds.length) return undefined;
  return createSimpleItemModel(ProductType.SIMPLE_PAY, 'PRODUCTLISTING.SIMPLEPAY.TILE', { id: 'simplePay', assetIds });
}

function createFixoraItem(inventory: InventoryEntry[]): ItemModel | undefined {
  const entries = ofCategory(inventory, ProductType.FIXORA);
  if (!entries.length) return undefined;
  // Missing texts are read as empty, not as undefined, hence `||` and not `??` for the substitute
  // id.
  const id = entries[0].id || 'FixoraId';
  // Three entries give "(3)", a single one gives no description.
  return createSimpleItemModel(ProductType.FIXORA, 'Fixora', { id, description: describeCount(entries.length) });
}

function createLegacyItem(inventory: InventoryEntry[]): ItemModel | undefined {
  // The first match in the inventory's order wins, whichever of the two categories it has; the
  // tile is of type LEGACY in both cases.
  const entry = ofCategoryInAnyCase(inventory, ProductType.LEGACY, ProductType.LEGACY_MOBILE).at(0);
  return entry && createSimpleItemModel(ProductType.LEGACY, 'PRODUCTLISTING.LEGACY.TILE', { id: entry.id });
}

function createVistacastItem(inventory: InventoryEntry[]): ItemModel | undefined {
  const entry = ofCategory(inventory, ProductType.VISTACAST_OTT).at(0);
  if (!entry) return undefined;
  const { id, integrationId, subscriptionId } = entry;
  return createSimpleItemModel(ProductType.VISTACAST_OTT, 'Vistacast', {
    id: id || 'VistacastId',
    integrationId,
    subscriptionId,
  });
}

function createStandaloneMailItems(inventory: InventoryEntry[]): ItemModel[] {
  // These are known by their name, not by their category. The name must stay on the item, as
  // `ProductStoreService` uses it to tell them from the other products.
  return inventory
    .filter(({ name }) => name === STANDALONE_MAIL)
    .map(({ id, integrationId, subscriptionId, assetNumber, name }) =>
      createSimpleItemModel(ProductType.MAIL, name, { id, integrationId, subscriptionId, assetNumber }),
    );
}

/**
 * Only the entry's category is put in capitals, so the categories passed in must be in capitals
 * already.
 */
const ofCategoryInAnyCase = (inventory: InventoryEntry[], ...categories: string[]) =>
  inventory.filter(({ uiCategory }) => categories.includes(uiCategory.toUpperCase()));
