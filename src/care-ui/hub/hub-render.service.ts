import { Injectable } from '@angular/core';
import { ItemModel } from '@care-core';

type Item = Pick<ItemModel, 'id'>;

/** Tells where in a grid of tiles the hub of the selected one opens: below its row. */
@Injectable({ providedIn: 'root' })
export class HubRenderService {
  processHubInformation(
    selectedItem: Item | null | undefined,
    items: readonly Item[],
    position: number,
    isLast: boolean,
    itemsPerRow: number | null | undefined,
  ): { showHub: boolean } {
    const selected = items.findIndex(({ id }) => id === selectedItem?.id);
    if (selected < 0 || !itemsPerRow) return { showHub: false };

    const row = (index: number) => Math.floor(index / itemsPerRow);
    const endsRow = isLast || (position + 1) % itemsPerRow === 0;
    return { showHub: endsRow && row(position) === row(selected) };
  }
}
