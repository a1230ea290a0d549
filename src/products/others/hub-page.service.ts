import { inject, Injectable } from '@angular/core';
import { CustomerModel, CustomerStoreService, FeatureToggle, ItemModel, ProductType } from '@care-core';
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

  private readonly hasMailHubAccess$ = this.followAccess(
    ({ bavn }) => bavn,
    (bavn) => this.determineMailHubVisibility(bavn),
  );
  private readonly hasVoxiloHubAccess$ = this.followAccess(
    ({ vcn }) => vcn,
    (vcn) => this.determineVoxiloHubVisibility(vcn),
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

  /** After a failure the page counts as closed, until the customer is back. */
  private followAccess(
    numberOf: (customer: CustomerModel) => string | undefined,
    ask: (number: string) => Observable<boolean>,
  ): Observable<boolean> {
    return this.customer$.pipe(
      map(numberOf),
      distinctUntilChanged(),
      switchMap((number) =>
        number ? defer(() => ask(number)).pipe(keepFresh(this.customerBack, () => false)) : closed,
      ),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  private determineMailHubVisibility(bavn: string): Observable<boolean> {
    return combineLatest([
      this.mailStoreService.getMessagingService(bavn),
      this.whitelistToggleService.isBavnInWhitelistOrWhitelistExpired(FeatureToggle.DARKLAUNCH_MAIL_HUB_LEGACY, bavn),
    ]).pipe(map(([{ messagingService, error }, isListed]) => !error && (!!messagingService?.migrated || isListed)));
  }

  private determineVoxiloHubVisibility(vcn: string): Observable<boolean> {
    return this.whitelistToggleService.isVcnInWhitelistOrWhitelistExpired(
      FeatureToggle.DARKLAUNCH_VOXILO_HUB_PARTICIPANTS,
      vcn,
    );
  }
}

const closed = of(false);
