import { computed, effect, inject, Signal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { ProductStoreService, showOwner } from '@care-core';
import { distinctUntilChanged, map, Observable, startWith, switchMap } from 'rxjs';

export interface SubpageOptions<Item> {
  /** The name of the route's parameter that holds the id. */
  parameter: string;
  /** Gives nothing for an id that is not of this page's kind. It must not fail. */
  find: (id: string) => Observable<Item | null | undefined>;
  /** Sets the document's title while it is subscribed to. */
  title?: (item: Item) => Observable<unknown>;
  /** The number or the place by which the customer knows the product, where others have the same cards. */
  owner?: (item: Item) => string | undefined;
  /** The product stays selected when the customer leaves. */
  keepsSelection?: boolean;
  /** Called when the products are there and the id is none of them. Unless given, their list takes the page's place. */
  missing?: () => void;
}

/** The product that the address names. It is the selected one, and gives the page its title. */
export function subpageItem<Item extends { id: string }>(options: SubpageOptions<Item>): Signal<Item | undefined> {
  const productStoreService = inject(ProductStoreService);
  const router = inject(Router);
  const showProducts = () => void router.navigateByUrl('/products', { replaceUrl: true });
  const { missing = showProducts } = options;
  const answer = toSignal(
    inject(ActivatedRoute).paramMap.pipe(
      map((parameters) => parameters.get(options.parameter) ?? ''),
      distinctUntilChanged(),
      switchMap((id) =>
        options.find(id).pipe(
          map((item) => ({ item })),
          startWith(undefined),
        ),
      ),
    ),
  );
  const item = computed(() => answer()?.item ?? undefined);
  const itemId = computed(() => item()?.id);

  effect((onCleanup) => {
    const id = itemId();
    if (id === undefined) return;
    untracked(() => productStoreService.setSelectedItemId(id));
    if (!options.keepsSelection) onCleanup(() => productStoreService.removeSelectedItemId());
  });

  effect((onCleanup) => {
    const found = item();
    const title = found && untracked(() => options.title?.(found).subscribe());
    onCleanup(() => title?.unsubscribe());
  });

  showOwner(() => {
    const found = item();
    return found && options.owner?.(found);
  });

  const isLoading = toSignal(productStoreService.isLoading());
  const hasFailed = toSignal(productStoreService.selectGorvProductsError());
  const isMissing = computed(() => !!answer() && !item() && !isLoading() && !hasFailed());
  effect(() => isMissing() && untracked(missing));

  return item;
}
