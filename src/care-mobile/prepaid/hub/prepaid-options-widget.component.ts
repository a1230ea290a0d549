/*
 * Loads the packages of a line and shows their names, or invites the customer to add one when the
 * list is empty. Only that empty list triggers the request for the address behind the invitation,
 * which needs the phone number of the line first. If this second request fails, the whole card
 * turns to an error, although the packages themselves were loaded.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, OutgoingDeepLinkUseCase, requireVcn, sideAnswer } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { EMPTY, switchMap } from 'rxjs';
import { injectHelmdeckLink } from '../../lines/helmdeck-link';
import { injectTexts } from '../../texts/texts';
import { injectWordMissingValues } from '../packages-of';
import { PrepaidUsageStoreService } from '../prepaid-usage-store.service';
import { injectPhoneNumberOfLine } from './phone-number-of-line';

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

  protected readonly walk = cardWalk({
    subject: this.bundleIntegrationId,
    load: (id) => this.usage.checkAndLoadPrepaidUsage(requireVcn(this.vcn()), id),
  });

  /**
   * Missing values are worded before the title is read, as in the usage card, so both name a
   * package alike.
   */
  protected readonly packageNames = computed(
    () => this.walk.content()?.map((group) => this.wordMissingValues(group).title) ?? [],
  );
  /**
   * Without content the comparison is with undefined and gives false, so loading or a failure
   * never counts as an empty list.
   */
  protected readonly invites = computed(() => this.walk.content()?.length === 0);
  /** Null when it cannot be had: there is no invitation without it. */
  protected readonly helmdeckAddPackagesUrl = sideAnswer(
    () => (this.invites() ? this.bundleIntegrationId() : undefined),
    (id) => (id ? this.phoneNumberOf(id).pipe(switchMap(this.addPackagesLinkOf)) : EMPTY),
    { ifFailed: () => null },
  );
  /**
   * Null from the address overrides the state of the walk. Undefined does not: it stands for an
   * address that is pending or was not asked for, since EMPTY ends without a value and without an
   * error.
   */
  protected readonly state = computed(() =>
    this.helmdeckAddPackagesUrl() === null ? CardState.INITIAL_ERROR : this.walk.state(),
  );
  protected readonly packagesPageUrl = computed(() =>
    this.urls.getPrepaidPackagesMobileSubpageUrl(this.bundleIntegrationId()),
  );
  /**
   * A function, so the label follows the names. Until packages have arrived there are none, and
   * the label is tile-add-package.
   */
  protected readonly tracker = injectTracker(
    () => (this.packageNames().length ? 'tile-active-packages' : 'tile-add-package'),
    'prepaid-hub',
  );
}
