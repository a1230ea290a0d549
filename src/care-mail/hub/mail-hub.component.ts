/*
 * Gathers what the hub page shows about one customer's mail service and hands it to the cards in
 * its template. The account supplies the loaded service and its account number. The product store
 * supplies subscriptions, which are matched to that account by asset number to tell a standalone
 * service from one in a bundle. Everything is derived through signals, so a change of customer or
 * a new load reaches the texts without further calls.
 */
import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import {
  CarePricePerUnitPipe,
  CarePricePipe,
  DashboardTitleService,
  ProductStoreService,
  ProductType,
} from '@care-core';
import { HubComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { MailAddressesComponent } from '../addresses/mail-addresses.component';
import { injectMailAccount } from '../messaging-service/mail-account';
import { ServicePackage } from '../messaging-service/messaging-service.model';
import { RestoreMailboxComponent } from '../restore/restore-mailbox.component';
import { MailTakeoverComponent } from '../takeover/mail-takeover.component';
import { injectTexts } from '../texts/texts';
import { FirstMailComponent } from './first-mail.component';
import { MailHubLinksComponent } from './mail-hub-links.component';
import { WebmailAccessComponent } from './webmail-access.component';

/** The customer's e-mail service: its mailboxes, or the ways to a first one. */
@Component({
  selector: 'care-mail-hub',
  imports: [
    CarePricePerUnitPipe,
    CarePricePipe,
    FirstMailComponent,
    HubComponent,
    MailAddressesComponent,
    MailHubLinksComponent,
    MailTakeoverComponent,
    RestoreMailboxComponent,
    TranslatePipe,
    WebmailAccessComponent,
  ],
  templateUrl: './mail-hub.component.html',
  styles: `
    .no-addresses {
      margin-bottom: var(--space-5);

      > img {
        display: inline-block;
        max-width: 100%;
        height: auto;
      }

      > h3 {
        margin-block: var(--space-2);
      }
    }
  `,
})
export class MailHubComponent {
  private readonly productStoreService = inject(ProductStoreService);
  /**
   * Undefined until the store first emits, as are the bundles below, so readers must allow for a
   * missing list.
   */
  private readonly standaloneItems = toSignal(this.productStoreService.selectEmailStandaloneSubscriptions());
  private readonly bundles = toSignal(this.productStoreService.selectBundleSubscriptions());

  protected readonly t = injectTexts();
  protected readonly scubaDiverUrl = 'assets/care-mail/images/taucher.png';
  protected readonly account = injectMailAccount();

  protected readonly maxAmountMailboxes = computed(() => this.account.messagingService()?.maxMailboxes ?? 0);
  /** The service is a subscription of its own, not part of a bundle. */
  protected readonly isPStack = computed(() => !!this.standaloneItems()?.some((item) => this.isOfAccount(item)));
  /**
   * Two lookups: the asset number in the additional parameters picks the customer's bundle, then
   * the item of type BUNDLE inside it gives the name. The other items of the bundle are its parts
   * and would give the wrong name.
   */
  protected readonly bundleName = computed(() => {
    const bundle = this.bundles()?.find((bundle) => this.isOfAccount(bundle.bundleAdditionalParameters));
    return bundle?.items.find(({ productType }) => productType === ProductType.BUNDLE)?.name ?? '';
  });

  constructor() {
    // The subscription ends with the component. Called without an argument, takeUntilDestroyed
    // needs an injection context, so this must stay in the constructor or a field.
    inject(DashboardTitleService).setTitle('MAIL_HUB.PAGE_TITLE').pipe(takeUntilDestroyed()).subscribe();
  }

  /**
   * Whatever is not CLASSIC counts as Light, including a package that is still undefined because
   * nothing has loaded.
   */
  protected getServicePackageInfo(servicePackage: ServicePackage | undefined): string {
    return servicePackage === 'CLASSIC' ? 'Service Package Classic' : 'Service Package Light';
  }

  /** Where no bundle is known, the sentence names the package and has no gap. */
  protected getBundleInfo(): string {
    const servicePackage = this.getServicePackageInfo(this.account.messagingService()?.servicePackage);
    return this.isPStack() ? servicePackage : this.bundleName() || servicePackage;
  }

  /**
   * The singular is for exactly one mailbox. None, several or a list that has not loaded take the
   * plural.
   */
  protected getCardTitleKey() {
    const isSingle = this.account.messagingService()?.mailboxes?.length === 1;
    return isSingle ? 'MAIL.MAIL_ADDRESSES.TITLE_SINGLE' : 'MAIL.MAIL_ADDRESSES.TITLE';
  }

  /**
   * A product without an asset number belongs to no account, even while the account number itself
   * is not known yet.
   */
  private isOfAccount(product: { assetNumber?: string } | undefined): boolean {
    return !!product?.assetNumber && product.assetNumber === this.account.accountNumber();
  }
}
