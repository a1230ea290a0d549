import { TestBed } from '@angular/core/testing';
import { HubRenderService } from './hub-render.service';

describe('HubRenderService', () => {
  const ids = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];

  it.each([
    { ids, perRow: 3, selected: 'e', opensAfter: 'f' },
    { ids, perRow: 3, selected: 'g', opensAfter: 'g' },
    { ids, perRow: 1, selected: 'c', opensAfter: 'c' },
    { ids: ids.slice(0, 6), perRow: 3, selected: 'e', opensAfter: 'f' },
    { ids, perRow: 3, selected: 'elsewhere', opensAfter: undefined },
    { ids, perRow: 3, selected: undefined, opensAfter: undefined },
    { ids, perRow: undefined, selected: 'a', opensAfter: undefined },
  ])('opens the hub of $selected after $opensAfter, with $perRow of $ids.length tiles in a row', (grid) => {
    const hubRenderService = TestBed.inject(HubRenderService);
    const items = grid.ids.map((id) => ({ id }));
    const selected = grid.selected ? { id: grid.selected } : undefined;

    const places = items.filter(
      (_, position) =>
        hubRenderService.processHubInformation(selected, items, position, position === items.length - 1, grid.perRow)
          .showHub,
    );

    expect(places.map(({ id }) => id)).toEqual(grid.opensAfter ? [grid.opensAfter] : []);
  });
});
