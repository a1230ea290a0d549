/*
 * Gathers what the cards of the TV hub need from one bundle and its TV item. The details come
 * through a card walk that knows loading, content and failure, and tvDetails condenses them to
 * three cases: undefined while there is no answer, null after a failure, otherwise the content.
 * The title data of the bundle is asked for separately, so neither request waits for the other.
 */
import { Component, computed, inject, input } from '@angular/core';
import {
  BundleModel,
  getBavn,
  InfoBoxType,
  ItemModel,
  requireVcn,
  sideAnswer,
  WirelineBundleTitleService,
  WirelineDrawerDetailsService,
  WirelineTvDetails,
} from '@care-core';
import { HubBundleComponent, HubComponent, InfoboxContainerComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { EMPTY, Observable, timeout } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { TvAboInfoComponent } from './tv-abo-info.component';
import { TvHubLinksComponent } from './tv-hub-links.component';
import { TvOptionsComponent } from './tv-options.component';
import { TvStatusComponent } from './tv-status.component';

const DETAILS_TIME_LIMIT_MS = 5000;

/** The TV of a home at a glance. */
@Component({
  selector: 'care-tv-hub',
  imports: [
    HubBundleComponent,
    HubComponent,
    InfoboxContainerComponent,
    TvAboInfoComponent,
    TvHubLinksComponent,
    TvOptionsComponent,
    TvStatusComponent,
  ],
  templateUrl: './tv-hub.component.html',
})
export class TvHubComponent {
  readonly bundle = input.required<BundleModel>();
  readonly tvItem = input.required<ItemModel>();
  readonly selectedVcn = input<string>();
  readonly isCompany = input(false);
  readonly infoBoxTypes = input<InfoBoxType[]>([]);

  private readonly titleService = inject(WirelineBundleTitleService);
  private readonly detailsService = inject(WirelineDrawerDetailsService);

  protected readonly t = injectTexts('TV_HUB');
  protected readonly bavn = computed(() => getBavn(this.bundle()));
  /** The links wait for the first answer. A customer who tries again is willing to wait longer. */
  protected readonly details = cardWalk({
    subject: () => `details of ${this.tvItem().id}`,
    // On the first try, no answer within 5000 ms becomes an error. That turns tvDetails into null,
    // which the links take as an answer, so they can appear without the rows that need details.
    // Another try runs without the limit.
    load: (_, again) => (again ? this.loadDetails() : this.loadDetails().pipe(timeout(DETAILS_TIME_LIMIT_MS))),
  });
  /** Null when they have failed. */
  protected readonly tvDetails = computed(() => (this.details.error() ? null : this.details.content()));
  protected readonly bundleDetails = sideAnswer(
    () => ({ vcn: this.selectedVcn(), bundle: this.bundle() }),
    ({ vcn, bundle }) => (vcn ? this.titleService.getBundle(vcn, bundle) : EMPTY),
    { subject: ({ bundle }) => bundle.integrationId },
  );

  private loadDetails(): Observable<WirelineTvDetails> {
    const { bundleAdditionalParameters } = this.bundle();
    return this.detailsService.getWirelineTvDetails(
      requireVcn(this.selectedVcn()),
      this.tvItem(),
      bundleAdditionalParameters,
    );
  }
}
