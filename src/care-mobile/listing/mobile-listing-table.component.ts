/*
 * Sorts the given lines in place, cuts the first rows from them and keeps track of the line whose
 * hub is open. The listing's state is a plain object that no signal watches, so each change to it
 * must be followed by the calls that sort and cut anew. A hub opens by a press on its row or by
 * the id in the address; pressing the row again, sorting or new inputs close it.
 */
import {
  booleanAttribute,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  input,
  OnChanges,
  signal,
  SimpleChanges,
  untracked,
  viewChildren,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import {
  CarePhoneNumberFormattedPipe,
  DeepLinkQueryParameter,
  injectFocusAfterRender,
  ItemModel,
  ItemStatus,
  ListingFilterSettings,
  ProductType,
  UrlService,
} from '@care-core';
import { ListingTableComponent, ScrollToHubDirective } from '@care-ui';
import { VynShowMore } from '@design-system';
import { TrackingEvent, TrackingService } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { MobilesComponentService } from '../lines/mobiles-component.service';
import { CareReferenceFormattedPipe } from './reference-formatted.pipe';

const SHOW_MORE_INCREMENT = 20;

const columns = [
  { name: 'status', label: 'COMMON.STATUS' },
  { name: 'phoneNumber', label: 'COMMON.PHONENUMBER' },
  { name: 'reference', label: 'COMMON.REFERENCE' },
  { name: 'productName', label: 'COMMON.PRODUCT' },
];

/**
 * Statuses without an entry here yield undefined.
 */
const spokenStatuses: Partial<Record<string, string>> = {
  [ItemStatus.SUSPENDED]: 'PRODUCTLISTING.STATUS.SUSPENDED.ARIA',
  [ItemStatus.BLOCKED]: 'PRODUCTLISTING.STATUS.BLOCKED.ARIA',
};

/** One row for each line. Order and number of rows are written into the listing's state, which outlives the table. */
@Component({
  selector: 'care-mobile-listing-table',
  imports: [
    CarePhoneNumberFormattedPipe,
    CareReferenceFormattedPipe,
    ListingTableComponent,
    ScrollToHubDirective,
    TranslatePipe,
    VynShowMore,
  ],
  templateUrl: './mobile-listing-table.component.html',
  styleUrl: './mobile-listing-table.component.scss',
})
export class MobileListingTableComponent implements OnChanges {
  /** Sorting reorders this very list, so that whatever the filter bar cuts from it later has the same order. */
  readonly stackedMobiles = input.required<ItemModel[]>();
  /** The id of the group. */
  readonly stackedHub = input.required<string>();
  readonly showReference = input(false, { transform: booleanAttribute });
  readonly listingTableState = input.required<ListingFilterSettings>();

  private readonly mobilesComponentService = inject(MobilesComponentService);
  private readonly trackingService = inject(TrackingService);
  private readonly urlService = inject(UrlService);
  private readonly router = inject(Router);
  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly rows = viewChildren<ElementRef<HTMLElement>>('row');
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  protected readonly ProductType = ProductType;
  protected readonly SHOW_MORE_INCREMENT = SHOW_MORE_INCREMENT;
  protected readonly spokenStatuses = spokenStatuses;
  /**
   * The column of labels drops out unless the listing asks for it; the others keep their order.
   */
  protected readonly columns = computed(() =>
    columns.filter(({ name }) => name !== 'reference' || this.showReference()),
  );
  protected readonly shownMobiles = signal<ItemModel[]>([]);
  protected readonly selectedMobile = signal<ItemModel | undefined>(undefined);

  /** The focus goes on with the first of the new ones: the button may be gone. */
  protected readonly showMoreMobiles = (count: number) => {
    // Taken before the rows are cut anew, as it is the index of the first new one: with 20 rows
    // shown and a count of 40, the focus goes to index 20, the 21st row.
    const shown = this.shownMobiles().length;
    this.listingTableState().numberOfShownResults = count;
    this.showFirstRows();
    this.focusAfterRender(() => this.rows().at(shown));
  };

  constructor() {
    // Follows the address, not the list: untracked keeps a new list from running this again. The
    // required input can be read here because the effect runs after the inputs are bound; read
    // directly in the constructor, it would throw.
    effect(() => {
      const id = this.query()?.get(DeepLinkQueryParameter.STACKED_HUB);
      const line = untracked(this.stackedMobiles).find((line) => line.id === id);
      // Without an id the hub closes. An id that is not in this list leaves the selection as it
      // is.
      if (!id) this.selectedMobile.set(undefined);
      else if (line) this.selectedMobile.set(line);
    });
  }

  /** What a search finds later has an order of its own. */
  ngOnChanges({ stackedHub }: SimpleChanges<MobileListingTableComponent>): void {
    // New inputs can bring new objects for the same lines, and selectItem compares by identity, so
    // an old selection would no longer match its row.
    this.selectedMobile.set(undefined);
    // On the first binding stackedHub is among the changes, so the list is sorted even if a search
    // is stored. Later, a stored search keeps the order by plan, number and label in which its
    // results arrive.
    if (stackedHub || !this.listingTableState().searchInput) this.sort();
    this.showFirstRows();
  }

  protected sortTable(column: string): void {
    const state = this.listingTableState();
    // Must come before sortedColumn is written. A column that was not sorted gives false here and
    // starts ascending; a second press gives true and turns it to descending.
    state.sortAscending = !this.sortAsc(column);
    state.sortedColumn = column;
    this.selectedMobile.set(undefined);
    this.sort();
    this.showFirstRows();
  }

  protected sortAsc(column: string): boolean {
    const { sortedColumn, sortAscending } = this.listingTableState();
    return column === sortedColumn && sortAscending;
  }

  /**
   * Not the opposite of sortAsc: for a column that is not the sorted one, both are false.
   */
  protected sortDesc(column: string): boolean {
    const { sortedColumn, sortAscending } = this.listingTableState();
    return column === sortedColumn && !sortAscending;
  }

  protected selectItem(line: ItemModel): void {
    const [action, location] = line.link ? ['link', 'prepaid-tile'] : ['open', 'mobile-hub'];
    this.trackingService.trackEvent(new TrackingEvent(action, location, 'product-listing', line.description));

    // A line with a link leads away and opens no hub here, so the link is tested first.
    if (line.link) this.urlService.navigateToUrl(line.link);
    else if (line === this.selectedMobile()) this.selectedMobile.set(undefined);
    else this.openHub(line);
  }

  private openHub(line: ItemModel): void {
    // Set here and not left to the effect: closing a hub by its row keeps the id in the address,
    // so opening the same one again changes no parameter that the effect could see.
    this.selectedMobile.set(line);
    void this.router.navigate(['/products/mobile-hub'], {
      queryParams: { [DeepLinkQueryParameter.STACKED_HUB]: line.id },
      queryParamsHandling: 'merge',
    });
  }

  private sort(): void {
    const { sortedColumn, sortAscending } = this.listingTableState();
    // The result is the reordered input array itself. Its signal does not notice that, so callers
    // go on with showFirstRows.
    this.mobilesComponentService.sortList(this.stackedMobiles(), sortedColumn, sortAscending);
  }

  private showFirstRows(): void {
    // slice makes a new array, which is what tells the signal of a new order. A list shorter than
    // the stored number is shown whole.
    this.shownMobiles.set(this.stackedMobiles().slice(0, this.listingTableState().numberOfShownResults));
  }
}
