/*
 * Loads the packages of a line and derives from them a title, a tracking label and the models for
 * the bars. Missing values are worded first, and everything else builds on that list. Title and
 * label look at the full list, whereas the bars see only packages with data, cut to a maximum.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, PrepaidFreeunitGroup, requireVcn } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { UsageTileComponent } from '../../hub/widgets/usage-tile.component';
import { injectTexts } from '../../texts/texts';
import { UsageBuyPackageLinkComponent } from '../../usage/bars/usage-buy-package-link.component';
import { UsageUnitBarComponent } from '../../usage/bars/usage-unit-bar.component';
import { UsageUnitPeriodBarComponent } from '../../usage/bars/usage-unit-period-bar.component';
import { injectWordMissingValues } from '../packages-of';
import { createFreeUnitGroupFromPrepaidPackage } from '../prepaid-free-units';
import { PrepaidUsageStoreService } from '../prepaid-usage-store.service';

/**
 * Limits the bars only; the title still depends on the full number of packages.
 */
const MAX_NUMBER_OF_SHOWN_PACKAGES = 2;

/** The data that is left in the packages that end first. */
@Component({
  selector: 'care-prepaid-hub-usage',
  imports: [
    CARD_KIT,
    UsageBuyPackageLinkComponent,
    UsageTileComponent,
    UsageUnitBarComponent,
    UsageUnitPeriodBarComponent,
  ],
  templateUrl: './prepaid-hub-usage.component.html',
})
export class PrepaidHubUsageComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input<string>();

  private readonly usage = inject(PrepaidUsageStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly wordMissingValues = injectWordMissingValues();
  private readonly t = injectTexts('HUB.CONSUMPTION_INCLUSIVE_UNITS.PREPAID');

  protected readonly isPhone = injectIsPhoneView();
  protected readonly walk = cardWalk({
    subject: this.bundleIntegrationId,
    load: (id) => this.usage.checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id),
  });

  /**
   * Empty while there is no content, so the signals below need no check of their own.
   */
  private readonly packages = computed(() => this.walk.content()?.map(this.wordMissingValues) ?? []);
  /**
   * Counted before the filter for data. With two packages of calls and one of data, only one is
   * shown, yet this stays undefined and the title remains the plural one.
   */
  private readonly onlyPackage = computed(() => (this.packages().length === 1 ? this.packages()[0] : undefined));

  protected readonly title = computed(() => {
    const onlyPackage = this.onlyPackage();
    return onlyPackage ? this.t('TITLE_SINGLE', { package: onlyPackage.title }) : this.t('TITLE_MULTIPLE');
  });
  /**
   * A single package titled A gives tile-consumption-A; none or several give
   * tile-consumption-package-units.
   */
  protected readonly trackingLocation = computed(
    () => `tile-consumption-${this.onlyPackage()?.title ?? 'package-units'}`,
  );
  protected readonly freeUnitGroupModels = computed(() =>
    fetchOnlyPackagesWithDataFreeunits(this.packages()).map(createFreeUnitGroupFromPrepaidPackage),
  );
  protected readonly usagePageUrl = computed(() =>
    this.urls.getPrepaidCurrentUsageMobileSubpageUrl(this.bundleIntegrationId()),
  );
}

/**
 * Keeps the data units of each package, drops packages that have none left, and cuts the list
 * last. If the cut came first, two packages of calls ahead of one with data would leave nothing to
 * show. Nothing is sorted here, so the packages keep the order in which they were loaded.
 */
function fetchOnlyPackagesWithDataFreeunits(packages: PrepaidFreeunitGroup[]): PrepaidFreeunitGroup[] {
  // The spread makes a new group, so the packages that the title reads keep their other units.
  return packages
    .map((group) => ({
      ...group,
      prepaidFreeunits: group.prepaidFreeunits.filter(({ titleKey }) => titleKey === 'DATA'),
    }))
    .filter(({ prepaidFreeunits }) => prepaidFreeunits.length > 0)
    .slice(0, MAX_NUMBER_OF_SHOWN_PACKAGES);
}
