import { Component, computed, inject, input } from '@angular/core';
import {
  BundleModel,
  getBavn,
  InfoBoxType,
  ItemModel,
  sideAnswer,
  WirelineBundleTitleService,
  WirelineDrawerDetailsService,
} from '@care-core';
import { HubBundleComponent, HubComponent, InfoboxContainerComponent } from '@care-ui';
import { EMPTY } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { TvAboInfoComponent } from './tv-abo-info.component';
import { TvHubLinksComponent } from './tv-hub-links.component';
import { TvOptionsComponent } from './tv-options.component';
import { TvStatusComponent } from './tv-status.component';

/** The TV of a home at a glance. Details that don't come are left out without a word. */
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
  private readonly product = () => ({ vcn: this.selectedVcn(), bundle: this.bundle(), tvItem: this.tvItem() });

  protected readonly t = injectTexts('TV_HUB');
  protected readonly bavn = computed(() => getBavn(this.bundle()));
  protected readonly tvDetails = sideAnswer(this.product, ({ vcn, bundle, tvItem }) =>
    vcn ? this.detailsService.getWirelineTvDetails(vcn, tvItem, bundle.bundleAdditionalParameters) : EMPTY,
  );
  protected readonly bundleDetails = sideAnswer(this.product, ({ vcn, bundle }) =>
    vcn ? this.titleService.getBundle(vcn, bundle) : EMPTY,
  );
}
