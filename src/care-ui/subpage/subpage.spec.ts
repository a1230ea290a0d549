import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { createSimpleItemModel, ItemModel, OWNER, ProductStoreService, ProductType } from '@care-core';
import { loadProducts, now, provideCustomerAndBackEnd } from '@care-core/testing';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { BehaviorSubject, defer, map, NEVER, of } from 'rxjs';
import { subpageItem, SubpageOptions } from './subpage-item';
import { SubpageComponent } from './subpage.component';

let options: SubpageOptions<ItemModel>;

@Component({
  imports: [SubpageComponent],
  template: '<care-subpage [item]="item()">{{ item()?.id }}</care-subpage>',
})
class LinePageComponent {
  readonly item = subpageItem(options);
}

function open(id: string, ownOptions: Partial<SubpageOptions<ItemModel>> = {}) {
  const ids = new BehaviorSubject(id);
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(),
      { provide: ActivatedRoute, useValue: { paramMap: ids.pipe(map((id) => convertToParamMap({ id }))) } },
    ],
  });
  const products = TestBed.inject(ProductStoreService);
  const owner = TestBed.inject(OWNER);
  const seen = { selected: () => now(products.selectSelectedItemId()), owner, title: '', missing: 0 };
  options = {
    parameter: 'id',
    find: (id) => (id === 'slow' ? NEVER : products.selectMobileProductById(id)),
    title: ({ id }) => defer(() => of((seen.title = `Line ${id}`))),
    owner: ({ id }) => `Home ${id}`,
    missing: () => seen.missing++,
    ...ownOptions,
  };
  const page = openCard(LinePageComponent);
  return { page, ids, seen, shows: () => page.find('care-subpage > *')?.localName };
}

const mobileSubscriptions = ['A', 'B'].map((id) =>
  createSimpleItemModel(ProductType.MOBILE_VOICE, '', { id, integrationId: id }),
);

describe('a subpage', () => {
  it('waits for its product, selects it, names it and sets the title; with another id the old one is gone at once', () => {
    const { page, ids, seen, shows } = open('A');
    expect(shows()).toBe('care-loader');

    loadProducts({ mobileSubscriptions });
    expect(page.text('.container')).toBe('A');
    expect([seen.selected(), seen.owner(), seen.title]).toEqual(['A', 'Home A', 'Line A']);

    ids.next('slow');
    expect(shows()).toBeUndefined();
    expect([seen.selected(), seen.owner(), seen.missing]).toEqual([undefined, '', 0]);
  });

  it.each([
    [false, undefined],
    [true, 'A'],
  ])('that is left (keepsSelection: %s) leaves %s selected', (keepsSelection, selected) => {
    const { page, seen } = open('A', { keepsSelection });
    loadProducts({ mobileSubscriptions });
    TestBed.tick();

    page.leave();

    expect(seen.selected()).toBe(selected);
  });

  it.each([
    [{ mobileSubscriptions }, undefined, 1],
    [undefined, 'care-products-load-error', 0],
  ])('tells an unknown id from products that failed (%#)', (products, shown, missing) => {
    const { seen, shows } = open('C');
    loadProducts(products);

    expect([shows(), seen.missing]).toEqual([shown, missing]);
  });
});
