/*
 * Builds the subpage around one signal, the prepaid line. The packages load by the id of that
 * line, and the link to the portal is made from its name. Creating the page also reports one page
 * view.
 */
import { Component, inject } from '@angular/core';
import {
  CareTrackingService,
  DashboardUrlFactoryService,
  OutgoingDeepLinkUseCase,
  PrepaidFreeunitGroup,
} from '@care-core';
import { ButtonCardComponent, CARD_KIT, SubpageComponent } from '@care-ui';
import { helmdeckPage } from '../../lines/helmdeck-link';
import { injectTexts } from '../../texts/texts';
import { UsageUnitPeriodBarComponent } from '../../usage/bars/usage-unit-period-bar.component';
import { MissingPackagesComponent } from '../missing-packages.component';
import { packagesOf } from '../packages-of';
import { subpagePrepaidLine } from '../prepaid-line';

/** What the packages of a prepaid line include. They are managed and added in the portal. */
@Component({
  selector: 'care-prepaid-packages',
  imports: [ButtonCardComponent, CARD_KIT, MissingPackagesComponent, SubpageComponent, UsageUnitPeriodBarComponent],
  templateUrl: './prepaid-packages.component.html',
  styles: `
    .check-list {
      overflow-wrap: anywhere;

      vyn-icon {
        flex: none;
        margin-block: -4px;
      }
    }
  `,
})
export class PrepaidPackagesComponent {
  protected readonly t = injectTexts('PREPAID.ADDITIONALPACKAGE_SUBPAGE');
  /**
   * Has to stand above `prepaidFreeunitPackages`, which receives this signal while the fields are
   * set up in their order. It is undefined until a prepaid line is found; a line of another kind
   * leads to the options page instead.
   */
  protected readonly mobile = subpagePrepaidLine(
    'MOBILE.OPTIONS.NAVIGATION.TITLE',
    inject(DashboardUrlFactoryService).getOptionsMobileSubpageUrl,
  );
  protected readonly prepaidFreeunitPackages = packagesOf(this.mobile);
  /**
   * Reads the name through a function, as the line may still be unknown when the page is created.
   */
  protected readonly openPackages = helmdeckPage(
    OutgoingDeepLinkUseCase.HELMDECK_VIEW_PACKAGES,
    () => this.mobile()?.name,
  );

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/prepaid-packages');
  }

  /** The analytics know a package by its title without the first blank. */
  protected trackingLocationOf({ title = '' }: PrepaidFreeunitGroup): string {
    // A plain string as the pattern replaces just the first match: "A B C" gives "tile-package-AB
    // C". Removing every blank would change the names that get reported.
    return `tile-package-${title.replace(' ', '')}`;
  }
}
