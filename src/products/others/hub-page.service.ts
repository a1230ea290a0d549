import { inject, Injectable } from '@angular/core';
import { CustomerStoreService, FeatureToggle, ItemModel, ProductType } from '@care-core';
import { MailStoreService } from '@care-mail';
import { CUSTOMER_BACK, keepFresh, WhitelistToggleService } from '@front-end-library';
import { combineLatest, defer, distinctUntilChanged, map, Observable, of, shareReplay, switchMap } from 'rxjs';

interface HubPage {
  path: string;
  isOpen: Observable<boolean>;
}

/** The pages of this section that products open, as far as they are open to the customer. */
@Injectable({ providedIn: 'root' })
export class HubPageService {
  private readonly mailStoreService = inject(MailStoreService);
  private readonly whitelistToggleService = inject(WhitelistToggleService);
  private readonly customerBack = inject(CUSTOMER_BACK);
  private readonly customer$ = inject(CustomerStoreService).selectCustomer();

  private readonly hasMailHubAccess$ = this.customer$.pipe(
    map(({ bavn }) => bavn),
    distinctUntilChanged(),
    switchMap((bavn) => (bavn ? this.determineMailHubVisibility(bavn) : of(false))),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  private readonly hasVoxiloHubAccess$ = this.customer$.pipe(
    map(({ vcn }) => vcn),
    distinctUntilChanged(),
    switchMap((vcn) => (vcn ? this.determineVoxiloHubVisibility(vcn) : of(false))),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  private readonly voxiloPage = { path: 'voxilo-listing', isOpen: this.hasVoxiloHubAccess$ };
  private readonly pages: Partial<Record<ItemModel['productType'], HubPage>> = {
    [ProductType.MAIL]: { path: 'mail', isOpen: this.hasMailHubAccess$ },
    [ProductType.VOXILO]: this.voxiloPage,
    [ProductType.VOXILO_STACKED]: this.voxiloPage,
    [ProductType.CLOUD]: { path: 'my-vaulto-hub', isOpen: of(true) },
    [ProductType.SIMPLE_PAY]: { path: 'installment-hub', isOpen: of(true) },
  };

  getPath({ productType }: ItemModel): string | undefined {
    return this.pages[productType]?.path;
  }

  /** The same stream for each product of a kind. */
  hasOpenPage({ productType }: ItemModel): Observable<boolean> {
    return this.pages[productType]?.isOpen ?? closed;
  }

  private determineMailHubVisibility(bavn: string): Observable<boolean> {
    const { DARKLAUNCH_MAIL_HUB_LEGACY } = FeatureToggle;
    return defer(() =>
      combineLatest([
        this.mailStoreService.getMessagingService(bavn),
        this.whitelistToggleService.isBavnInWhitelistOrWhitelistExpired(DARKLAUNCH_MAIL_HUB_LEGACY, bavn),
      ]),
    ).pipe(
      map(([{ messagingService, error }, isListed]) => !error && (!!messagingService?.migrated || isListed)),
      keepFresh(this.customerBack, () => false),
    );
  }

  private determineVoxiloHubVisibility(vcn: string): Observable<boolean> {
    const { DARKLAUNCH_VOXILO_HUB_PARTICIPANTS } = FeatureToggle;
    return defer(() =>
      this.whitelistToggleService.isVcnInWhitelistOrWhitelistExpired(DARKLAUNCH_VOXILO_HUB_PARTICIPANTS, vcn),
    ).pipe(keepFresh(this.customerBack, () => false));
  }
}

const closed = of(false);
