/*
 * Finds for a stacked product type the kind of line behind it and the stored state of its listing,
 * then loads the lines. The loaded list stays whole in allMobiles, while stackedMobiles starts as
 * that same array and can be replaced by a filtered one. A new answer resets it to the full list.
 */
import { booleanAttribute, Component, computed, inject, input, linkedSignal } from '@angular/core';
import { ProductStoreService, ProductType, sideAnswer } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { of } from 'rxjs';
import { ListingTableStateService } from './listing-table-state.service';
import { MobileFilterBarComponent } from './mobile-filter-bar.component';
import { MobileListingTableComponent } from './mobile-listing-table.component';

/**
 * The bar needs more lines than this: 10 go without it, 11 have it.
 */
const FILTER_BAR_THRESHOLD = 10;

/**
 * Ties a kind of line to the field of the state service that remembers its listing.
 */
interface Group {
  lineType: ProductType;
  state: keyof ListingTableStateService;
}

/**
 * Types left out here, the empty one among them, have no lines to list.
 */
const groups: Partial<Record<ProductType | '', Group>> = {
  [ProductType.MOBILE_VOICE_STACKED]: { lineType: ProductType.MOBILE_VOICE, state: 'mobileVoiceListingTableState' },
  [ProductType.MOBILE_DATA_STACKED]: { lineType: ProductType.MOBILE_DATA, state: 'mobileDataListingTableState' },
  [ProductType.MOBILE_PREPAID_PPB_STACKED]: {
    lineType: ProductType.MOBILE_PREPAID_PPB,
    state: 'prepaidListingTableState',
  },
};

/** The lines behind a stacked tile. */
@Component({
  selector: 'care-mobile-listing',
  imports: [MobileFilterBarComponent, MobileListingTableComponent, TranslatePipe, VynIcon],
  templateUrl: './mobile-listing.component.html',
  styleUrl: './mobile-listing.component.scss',
  host: { class: 'hub' },
})
export class MobileListingComponent {
  readonly stackedProductType = input.required<ProductType | ''>();
  /** The id of the group. */
  readonly stackedHub = input.required<string>();
  /** Its lines can have labels. */
  readonly showReference = input(false, { transform: booleanAttribute });

  private readonly productStoreService = inject(ProductStoreService);
  private readonly states = inject(ListingTableStateService);
  private readonly group = computed(() => groups[this.stackedProductType()]);

  /**
   * Asks again when the group changes. Without a group the answer is an empty list, and an
   * undefined answer counts as empty below.
   */
  protected readonly allMobiles = sideAnswer(this.group, (group) =>
    group ? this.productStoreService.selectMobileSubscriptionByProductType(group.lineType) : of([]),
  );
  /** All of them, until the filter bar has its say. */
  protected readonly stackedMobiles = linkedSignal(() => this.allMobiles() ?? []);
  /**
   * Counts the loaded lines, not the filtered ones, or a narrow search would take away the very
   * field it was typed into.
   */
  protected readonly hasFilterBar = computed(() => (this.allMobiles()?.length ?? 0) > FILTER_BAR_THRESHOLD);
  /**
   * The voice state stands in where there is no group, so that there are settings to hand on in
   * any case.
   */
  protected readonly listingTableState = computed(
    () => this.states[this.group()?.state ?? 'mobileVoiceListingTableState'],
  );
}
