import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { CustomerStoreService, ProductStoreService } from '@care-core';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { BehaviorSubject, defer, map, NEVER, of } from 'rxjs';
import { subpageItem, SubpageOptions } from './subpage-item';
import { SubpageComponent } from './subpage.component';

interface Light {
  id: string;
}

let options: SubpageOptions<Light>;

@Component({
  imports: [SubpageComponent],
  template: '<care-subpage [item]="item()">{{ item()?.id }}</care-subpage>',
})
class LightPageComponent {
  readonly item = subpageItem(options);
}

function open(id: string, ownOptions: Partial<SubpageOptions<Light>> = {}) {
  const products = new BehaviorSubject<{ lights?: Light[]; error?: object }>({});
  const ids = new BehaviorSubject(id);
  const seen = { selected: undefined as string | undefined, title: '', missing: 0 };
  options = {
    parameter: 'id',
    find: (id) => (id === 'slow' ? NEVER : products.pipe(map(({ lights }) => lights?.find((item) => item.id === id)))),
    title: ({ id }) => defer(() => of((seen.title = `Light ${id}`))),
    missing: () => seen.missing++,
    ...ownOptions,
  };
  const productStoreService = {
    isLoading: () => products.pipe(map(({ lights, error }) => !lights && !error)),
    selectGorvProductsError: () => products.pipe(map(({ error }) => error)),
    setSelectedItemId: (id: string) => (seen.selected = id),
    removeSelectedItemId: () => (seen.selected = undefined),
  };
  TestBed.configureTestingModule({
    providers: [
      provideCardSurroundings(),
      { provide: ActivatedRoute, useValue: { paramMap: ids.pipe(map((id) => convertToParamMap({ id }))) } },
      { provide: ProductStoreService, useValue: productStoreService },
      { provide: CustomerStoreService, useValue: {} },
    ],
  });
  const page = openCard(LightPageComponent);
  return { page, products, ids, seen, shows: () => page.find('care-subpage > *')?.localName };
}

const lights = [{ id: 'A' }, { id: 'B' }];

describe('a subpage', () => {
  it('waits for its product, selects it and sets the title; with another id the old one is gone at once', () => {
    const { page, products, ids, seen, shows } = open('A');
    expect(shows()).toBe('care-loader');

    products.next({ lights });
    expect(page.text('.container')).toBe('A');
    expect(seen).toEqual({ selected: 'A', title: 'Light A', missing: 0 });

    ids.next('slow');
    expect(shows()).toBeUndefined();
    expect(seen).toMatchObject({ selected: undefined, missing: 0 });
  });

  it.each([
    [false, undefined],
    [true, 'A'],
  ])('that is left (keepsSelection: %s) leaves %s selected', (keepsSelection, selected) => {
    const { page, products, seen } = open('A', { keepsSelection });
    products.next({ lights });
    TestBed.tick();

    page.leave();

    expect(seen.selected).toBe(selected);
  });

  it.each([
    [{ lights }, undefined, 1],
    [{ error: {} }, 'care-products-load-error', 0],
  ])('tells an unknown id from products that failed (%#)', (answer, shown, missing) => {
    const { products, seen, shows } = open('C');
    products.next(answer);

    expect([shows(), seen.missing]).toEqual([shown, missing]);
  });
});
