import { computed, inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ListingTableCell, PresentationStyle, ResponsiveService } from '@care-core';

/** The cells that this screen has room for, each with its column in the whole table. */
export function injectShownCells(
  cells: () => ListingTableCell[],
): Signal<{ cell: ListingTableCell; column: number }[]> {
  const style = toSignal(inject(ResponsiveService).onPresentationStyleChange());
  return computed(() =>
    cells()
      .map((cell, column) => ({ cell, column }))
      .filter(({ cell }) => !cell.noMobilePresentation || style() !== PresentationStyle.PHONE),
  );
}
