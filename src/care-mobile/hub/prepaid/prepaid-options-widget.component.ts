import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, OutgoingDeepLinkUseCase, PrepaidFreeunitGroup, requireVcn } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { catchError, map, Observable, of, startWith, switchMap, throwError } from 'rxjs';
import { injectHelmdeckLink } from '../../lines/helmdeck-link';
import { injectWordMissingValues } from '../../prepaid/missing-values';
import { PrepaidUsageStoreService } from '../../prepaid/prepaid-usage-store.service';
import { injectTexts } from '../../texts/texts';
import { injectPhoneNumberOfLine } from './phone-number-of-line';

interface Options {
  prepaidPackages: PrepaidFreeunitGroup[];
  /** Only for a line without packages, and a moment later. */
  helmdeckAddPackagesUrl?: string;
}

/** The packages that a prepaid line has ordered, or the invitation to add one. */
@Component({
  selector: 'care-prepaid-options-widget',
  imports: [CARD_KIT],
  templateUrl: './prepaid-options-widget.component.html',
  styles: `
    .card-tile .figure {
      font: var(--type-heading);
    }

    vyn-icon {
      color: var(--action);
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class PrepaidOptionsWidgetComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input<string>();

  private readonly usage = inject(PrepaidUsageStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly wordMissingValues = injectWordMissingValues();
  private readonly phoneNumberOf = injectPhoneNumberOfLine();
  private readonly addPackagesLinkOf = injectHelmdeckLink(OutgoingDeepLinkUseCase.HELMDECK_ADDITIONAL_PACKAGES);

  protected readonly t = injectTexts();
  protected readonly isPhone = injectIsPhoneView();

  protected readonly walk = cardWalk<Options>({
    subject: this.bundleIntegrationId,
    load: (id) =>
      this.usage
        .checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id)
        .pipe(switchMap((prepaidPackages) => (prepaidPackages.length ? of({ prepaidPackages }) : this.invite(id)))),
  });

  protected readonly packageNames = computed(
    () => this.walk.content()?.prepaidPackages.map((group) => this.wordMissingValues(group).title) ?? [],
  );
  protected readonly packagesPageUrl = computed(() =>
    this.urls.getPrepaidPackagesMobileSubpageUrl(this.bundleIntegrationId()),
  );
  protected readonly tracker = injectTracker(
    () => (this.packageNames().length ? 'tile-active-packages' : 'tile-add-package'),
    'prepaid-hub',
  );

  private invite(bundleIntegrationId: string): Observable<Options> {
    return this.phoneNumberOf(bundleIntegrationId).pipe(
      switchMap(this.addPackagesLinkOf),
      map((helmdeckAddPackagesUrl) => ({ prepaidPackages: [], helmdeckAddPackagesUrl })),
      startWith({ prepaidPackages: [] }),
      // A refused link says nothing about the customer's rights to the packages.
      catchError(() => throwError(() => new Error('There is no way to add a package'))),
    );
  }
}
