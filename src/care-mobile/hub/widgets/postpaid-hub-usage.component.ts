/*
 * Loads the free unit areas of a subscription and reduces them to the one area that the card
 * shows. A refusal for a business user becomes empty content, while other errors stay errors of
 * the walk. From the chosen area and the product description it derives whether bars are shown.
 * Unlike its neighbours it tells the hub that it is displayable without waiting for the load.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { DashboardUrlFactoryService, ItemModel, requireVcn } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, isRefusal } from '@front-end-library';
import { catchError, map, of, throwError } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { unitsOf } from '../../usage/bars/free-units';
import { UsageBuyPackageLinkComponent } from '../../usage/bars/usage-buy-package-link.component';
import { UsageUnitGroupComponent } from '../../usage/bars/usage-unit-group.component';
import { CurrentUsageDataService } from '../../usage/current-usage-data.service';
import { CurrentUsage, FreeUnit, FreeUnitArea, FreeUnitAreaType } from '../../usage/usage';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { BillPortalPointerComponent } from './bill-portal-pointer.component';
import { reportToHub } from './report-to-hub';
import { UsageTileComponent } from './usage-tile.component';

/** What is left in the zone that matters most. */
@Component({
  selector: 'care-postpaid-hub-usage',
  imports: [
    BillPortalPointerComponent,
    CARD_KIT,
    UsageBuyPackageLinkComponent,
    UsageTileComponent,
    UsageUnitGroupComponent,
  ],
  templateUrl: './postpaid-hub-usage.component.html',
})
export class PostpaidHubUsageComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly vcn = input<string>();
  readonly isSme = input(false, { transform: booleanAttribute });
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly usageService = inject(CurrentUsageDataService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly line = () => this.mobileItem().subscriptionId;

  protected readonly t = injectTexts('HUB.CONSUMPTION_INCLUSIVE_UNITS');
  protected readonly isPhone = injectIsPhoneView();

  /** Its content is null for a business user who may not see the usage. */
  protected readonly walk = cardWalk({
    subject: this.line,
    // The `catchError` stands after the `map`, so it also receives the error that is thrown for a
    // line without areas. What `requireVcn` throws doesn't pass through it, since that call runs
    // before the pipe is built.
    load: (subscriptionId) =>
      this.usageService.checkAndLoadFreeUnitAreas(requireVcn(this.vcn()), subscriptionId).pipe(
        map(getMostImportantFreeunitUsageBox),
        catchError((error: HttpErrorResponse) => this.handleUsageServiceSubscriptionError(error)),
      ),
  });

  protected readonly freeUnitArea = this.walk.content;
  /**
   * Both must hold: an area was loaded, and the product is one whose units can be drawn. With null
   * content the first test fails and the description isn't looked at.
   */
  protected readonly showsBars = computed(
    () => !!this.freeUnitArea() && this.usageService.isSwitzerlandInclusiveUnitsProduct(this.mobileItem().description),
  );
  protected readonly usagePageUrl = computed(() =>
    this.urls.getCurrentUsageMobileSubpageUrl(this.mobileItem().bundleIntegrationId),
  );

  constructor() {
    // The verdict is constant, so the hub hears of this widget once per line, even while the load
    // is running or after it has failed.
    reportToHub(this.isDisplayable, { name: MobileHubWidget.USAGE_WIDGET, line: this.line, verdict: () => true });
  }

  /**
   * Null means "may not see it" and counts as a successful load. Both conditions are needed: a
   * refusal for a user who isn't a business user is thrown again, as is any other error for a
   * business user.
   */
  private handleUsageServiceSubscriptionError(error: HttpErrorResponse) {
    return this.isSme() && isRefusal(error) ? of(null) : throwError(() => error);
  }
}

/** The first zone in which the subscription itself sets a limit, or else the first of all. */
function getMostImportantFreeunitUsageBox({ freeUnitSubscriptions: areas }: CurrentUsage): FreeUnitArea {
  // The order of the areas matters. If only the second of three has a limited subscription unit,
  // the second is taken; if none has one, the first is. Only an empty list leaves nothing to take,
  // and the error then makes the load fail instead of yielding an empty card.
  const area = areas.find(({ freeunitGroups }) => unitsOf(freeunitGroups).some(isLimitOfSubscription)) ?? areas.at(0);
  if (!area) throw new Error('The line has no included units');
  return area;
}

/**
 * `unlimited` must be exactly false, so a unit that doesn't state it isn't taken for a limit. The
 * type is put in upper case before comparing, so its case in the answer makes no difference.
 */
const isLimitOfSubscription = ({ type, unlimited }: FreeUnit) =>
  unlimited === false && type.toUpperCase() === FreeUnitAreaType.SUBSCRIPTION;
