import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { CarePhoneNumberFormattedPipe, DeepLinkQueryParameter } from '@care-core';
import { ListingTableComponent, LoaderComponent, ProductsLoadErrorComponent, ScrollToHubDirective } from '@care-ui';
import { VynIcon } from '@design-system';
import { injectTracker } from '@front-end-library';
import { voxiloHubPage } from '../mailboxes/voxilo-pages';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';
import { AddVoxiloLinkComponent } from './add-voxilo-link.component';

/** The customer's mailboxes: each row opens a hub. */
@Component({
  selector: 'care-voxilo-listing-table',
  imports: [
    AddVoxiloLinkComponent,
    CarePhoneNumberFormattedPipe,
    ListingTableComponent,
    LoaderComponent,
    ProductsLoadErrorComponent,
    ScrollToHubDirective,
    VynIcon,
  ],
  templateUrl: './listing-table.component.html',
  styleUrl: './listing-table.component.scss',
})
export class VoxiloListingTableComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly voxiloStoreService = inject(VoxiloStoreService);
  private readonly tracker = injectTracker('voxilo-hub', 'product-listing');
  private readonly voxiloes = toSignal(this.voxiloStoreService.checkAndLoadVoxiloes());
  private readonly selectedHash = signal(this.route.snapshot.queryParamMap.get(DeepLinkQueryParameter.STACKED_HUB));

  protected readonly t = injectTexts();
  protected readonly loadingError = toSignal(this.voxiloStoreService.getVoxiloLoadingError());
  protected readonly voxiloItems = computed(() =>
    this.voxiloes()?.map((voxilo) => ({ ...voxilo, id: voxilo.msisdn.phoneNumberHash })),
  );
  protected readonly selectedVoxilo = computed(() => this.voxiloItems()?.find(({ id }) => id === this.selectedHash()));

  protected selectItem({ msisdn: { phoneNumberHash }, type }: VoxiloModel): void {
    const opens = phoneNumberHash !== this.selectedHash();
    this.selectedHash.set(opens ? phoneNumberHash : null);
    if (opens) void this.router.navigate(voxiloHubPage(phoneNumberHash));
    else void this.router.navigate(['./'], { relativeTo: this.route, queryParams: { hub: 'stackedVoxilo' } });
    this.tracker.track(opens ? 'open' : 'close', `voxilo-${type}`);
  }
}
