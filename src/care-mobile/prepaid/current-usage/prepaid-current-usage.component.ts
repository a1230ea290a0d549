/*
 * Prepares the usage subpage of one prepaid line. The line signal comes first: the packages are
 * derived from it, and so is an address that also needs the session context. The page view is
 * tracked once, when the component is created.
 */
import { Component, computed, inject } from '@angular/core';
import {
  CareTrackingService,
  DashboardUrlFactoryService,
  injectSessionContext,
  RiloUrlFactoryService,
} from '@care-core';
import { LinkCardComponent, SubpageComponent } from '@care-ui';
import { injectTexts } from '../../texts/texts';
import { MissingPackagesComponent } from '../missing-packages.component';
import { packagesOf } from '../packages-of';
import { subpagePrepaidLine } from '../prepaid-line';
import { PrepaidFreeunitPackageAccordionComponent } from './prepaid-freeunit-package-accordion.component';

/** The way to the costs of a prepaid line, and what is left of each of its packages. */
@Component({
  selector: 'care-prepaid-current-usage',
  imports: [LinkCardComponent, MissingPackagesComponent, PrepaidFreeunitPackageAccordionComponent, SubpageComponent],
  templateUrl: './prepaid-current-usage.component.html',
})
export class PrepaidCurrentUsageComponent {
  private readonly riloUrls = inject(RiloUrlFactoryService);
  private readonly context = injectSessionContext();

  protected readonly t = injectTexts('PREPAID.COSTS');
  protected readonly mobile = subpagePrepaidLine(
    'CURRENT_USAGE.NAVIGATION_TITLE',
    inject(DashboardUrlFactoryService).getCurrentUsageMobileSubpageUrl,
  );
  /**
   * Field initialisers run from top to bottom, so this has to stay below the line signal that it
   * is given.
   */
  protected readonly currentUsage = packagesOf(this.mobile);
  protected readonly riloUrl = computed(() => {
    // Both signals are read before the check below can stop early, so a change of either one leads
    // to a new result.
    const [line, context] = [this.mobile(), this.context()];
    return line && context && this.riloUrls.createPrepaidMobileUsageUrl(line.name, context);
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/prepaid-current-usage');
  }
}
