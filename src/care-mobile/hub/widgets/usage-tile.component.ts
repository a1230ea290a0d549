/*
 * Presents usage that its parent has loaded: units, card state and error all come in as inputs,
 * and nothing is requested here. From them it derives whether the tile is drawn, whether there are
 * bars to draw and which usage page it leads to. Prepaid and postpaid lines share the tile and
 * differ in address and tracking category.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { hasFreeUnitUsageBar, isLow, unitsOf } from '../../usage/bars/free-units';
import { UsageBuyPackageLinkComponent } from '../../usage/bars/usage-buy-package-link.component';
import { UsageUnitBarComponent } from '../../usage/bars/usage-unit-bar.component';
import { UsageUnitPeriodBarComponent } from '../../usage/bars/usage-unit-period-bar.component';
import { FreeUnitGroup } from '../../usage/usage';
import { BillPortalPointerComponent } from './bill-portal-pointer.component';

/** The usage of a line on a phone's hub: only the bars, and the period only where a unit runs low. */
@Component({
  selector: 'care-usage-tile',
  imports: [
    BillPortalPointerComponent,
    CARD_KIT,
    UsageBuyPackageLinkComponent,
    UsageUnitBarComponent,
    UsageUnitPeriodBarComponent,
  ],
  templateUrl: './usage-tile.component.html',
  styles: ':host { display: block; }',
})
export class UsageTileComponent {
  readonly usageUnits = input<readonly FreeUnitGroup[] | null>();
  /** The id in the address of the usage page. */
  readonly subscriptionId = input.required<string>();
  /**
   * With `booleanAttribute` the bare attribute in a template counts as true.
   */
  readonly isPrepaid = input(false, { transform: booleanAttribute });
  readonly clickTrackingLocation = input<string | null>();
  readonly currentCardState = input<CardState | null>();
  readonly errorResponse = input<HttpErrorResponse | null>();
  /** Else it points to the bill portal. */
  readonly shouldShowUsageBars = input(true, { transform: booleanAttribute });

  private readonly urls = inject(DashboardUrlFactoryService);

  /**
   * Kept as a field because a template can reach only members of its class, not imported
   * functions.
   */
  protected readonly isLow = isLow;
  protected readonly t = injectTexts('HUB');
  protected readonly category = computed(() => (this.isPrepaid() ? 'prepaid-hub' : 'mobile-hub'));
  /**
   * One unit with a bar in any of the groups is enough.
   */
  protected readonly hasBars = computed(() => unitsOf(this.usageUnits()).some(hasFreeUnitUsageBar));

  /**
   * False in just one case: the card is neither in its first load nor in its error, there are no
   * units, and bars are wanted. An empty list after loading therefore draws nothing, yet with
   * `shouldShowUsageBars` false the same list still draws the tile, which then has the bill portal
   * to point to.
   */
  protected readonly isDrawn = computed(() => {
    const state = this.currentCardState();
    const awaitsUnits = state === CardState.INITIAL_LOADING || state === CardState.INITIAL_ERROR;
    return awaitsUnits || !!this.usageUnits()?.length || !this.shouldShowUsageBars();
  });

  /**
   * The same id goes into either address; only the page differs.
   */
  protected readonly usagePageUrl = computed(() =>
    this.isPrepaid()
      ? this.urls.getPrepaidCurrentUsageMobileSubpageUrl(this.subscriptionId())
      : this.urls.getCurrentUsageMobileSubpageUrl(this.subscriptionId()),
  );
}
