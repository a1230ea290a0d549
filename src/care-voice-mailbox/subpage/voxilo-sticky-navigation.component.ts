import { Component, computed, inject, input } from '@angular/core';
import {
  CarePhoneNumberFormattedPipe,
  HomescreenStickyNavigationService,
  KelmStickyNavigationService,
} from '@care-core';
import { StickyNavigationComponent } from '@care-ui';
import { VOXILO_LISTING_PAGE, voxiloHubPage } from '../mailboxes/voxilo-pages';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';
import { VoxiloSubpage } from './subpage-voxilo';
import { injectWayBack } from './way-back';

/** Title and way back of a mailbox's page, for the bar that this app doesn't draw. No page places it. */
@Component({
  selector: 'care-voxilo-sticky-navigation',
  imports: [CarePhoneNumberFormattedPipe, StickyNavigationComponent],
  template: `
    <care-sticky-navigation
      [titleKey]="(voxilo().msisdn.phoneNumber | carePhoneNumberFormatted) + ' > ' + subpageName()"
      [backToNavigationKey]="backToNavigationKey()"
      [navigateToDashboardOnBack]="false"
      (onBackClicked)="navigateBack()"
    />
  `,
})
export class VoxiloStickyNavigationComponent {
  readonly voxilo = input.required<VoxiloModel>();
  readonly voxiloSubpage = input.required<VoxiloSubpage>();
  /** Once the mailbox is removed: how many remain. */
  readonly navigateToNumberOfVoxiloesWithoutSelection = input<number>();

  private readonly t = injectTexts('VOXILO.HUB.HUB_LINKS');
  private readonly goBack = injectWayBack();
  private readonly cameFromPortal =
    inject(HomescreenStickyNavigationService).shouldGoBackToHomescreenApplication() ||
    inject(KelmStickyNavigationService).shouldGoBackToKelmSelfcare();
  private readonly isRemoved = computed(() => this.navigateToNumberOfVoxiloesWithoutSelection() !== undefined);

  protected readonly subpageName = computed(() => this.t(`${this.voxiloSubpage()}.TITLE`));
  protected readonly backToNavigationKey = computed(() =>
    this.cameFromPortal || this.isRemoved() ? null : this.voxilo().type,
  );

  protected navigateBack(): void {
    if (!this.isRemoved()) this.goBack(voxiloHubPage(this.voxilo().msisdn.phoneNumberHash));
    else this.goBack(this.navigateToNumberOfVoxiloesWithoutSelection() ? VOXILO_LISTING_PAGE : ['/products']);
  }
}
