/*
 * Builds the list of links beside the tiles of a number. Some addresses are computed at once from
 * the item, others wait for the session context or for a side answer, and `rows` is computed again
 * whenever one of them arrives. The link to technical support stands apart: its address is asked
 * for on the click.
 */
import { Component, computed, inject, input } from '@angular/core';
import {
  BundleModel,
  CustomerStoreService,
  DashboardUrlFactoryService,
  injectLateLink,
  injectSessionContext,
  RiloUrlFactoryService,
  sideAnswer,
  TechSupportUrlFactoryService,
  WirelineDrawerDetailsService,
} from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { forkJoin, switchMap, tap } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';
import { injectModifyProductUrl } from './modify-product-url';

/** The subpages of a number, if the line has one, and its pages in the portals. A row whose address has not come does nothing. */
@Component({
  selector: 'care-telephony-hub-links',
  imports: [LinkComponent],
  templateUrl: './hub-links.component.html',
})
export class HubLinksComponent {
  readonly bundle = input.required<BundleModel>();
  readonly telephonyItem = input.required<VoipItem>();

  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly riloUrlFactoryService = inject(RiloUrlFactoryService);
  private readonly techSupportUrlFactory = inject(TechSupportUrlFactoryService);
  private readonly detailsService = inject(WirelineDrawerDetailsService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly context = injectSessionContext();
  private readonly getModifyProductUrl = injectModifyProductUrl();
  private readonly open = injectLateLink();
  private readonly tracker = injectTracker('tile-link-list', 'telephony-hub');

  /**
   * A function, because required inputs throw when they are read before they are set, as they
   * would be in a field initialiser. It has to stand above the side answers, which are handed it
   * while the fields are initialised.
   */
  private readonly product = () => ({ bundle: this.bundle(), item: this.telephonyItem() });
  /**
   * Both side answers go by the item's id, so a new bundle or item object with the same id is
   * still the same subject.
   */
  private readonly ofItem = { subject: ({ item }: ReturnType<typeof this.product>) => item.id };
  private readonly modifyProductUrl = sideAnswer(
    this.product,
    ({ bundle, item }) => this.getModifyProductUrl(bundle, item),
    this.ofItem,
  );
  private readonly details = sideAnswer(this.product, ({ bundle, item }) => this.getDetails(bundle, item), this.ofItem);

  protected readonly t = injectTexts('TELEPHONY_HUB.HUB_NAVIGATION');
  protected readonly rows = computed(() => {
    const { id, phoneNumber, billingProfile } = this.telephonyItem();
    const context = this.context();
    // Undefined until the session context is there; the row is listed all the same, without an
    // address.
    const connectionsUrl = context && this.riloUrlFactoryService.createCurrentConnectionsUrl(billingProfile, context);
    // Gives a list of one row or of none, so that a line without a number gets no subpages. The
    // type parameter keeps each name a literal instead of widening it to string.
    const subpage = <Name extends string>(name: Name, label: string, url: string) =>
      phoneNumber ? [{ name, label, url }] : [];
    const rows = [
      subpage('CALL_HISTORY', 'call-list', this.urls.getTelephonyCallHistoryUrl(id)),
      subpage('AVAILABILITY_AND_CALL_FORWARDING', 'availability', this.urls.getTelephonyCallForwardingUrl(id)),
      subpage('BARRING_SETTINGS', 'barring', this.urls.getTelephonyBarringsUrl(id)),
      { name: 'CURRENT_CONNECTIONS', label: 'current-connections', url: connectionsUrl },
      subpage('DEVICES', 'devices', this.urls.getTelephonyVoipDevicesUrl(id)),
      { name: 'MANAGE_PRODUCT', label: 'modify-product', url: this.modifyProductUrl() },
      { name: 'MANAGE_OPTIONS', label: 'modify-option', url: this.details()?.adjustOptionsLink },
    ] as const;
    // Flattens the lists from `subpage` and leaves the plain rows as they are, in the written
    // order: seven rows with a number, and three without (CURRENT_CONNECTIONS, MANAGE_PRODUCT,
    // MANAGE_OPTIONS).
    return rows.flat();
  });

  protected onTechSupportLinkClicked(): void {
    const { integrationId, bundleAdditionalParameters } = this.bundle();
    // Tracking hangs on the answer, not on the click: when the address cannot be had, no event is
    // sent.
    this.open(
      this.techSupportUrlFactory
        .getTechnicalSupportUrlWithServiceAndIntegrationId(
          'voip',
          integrationId,
          bundleAdditionalParameters?.assetNumber,
        )
        .pipe(tap(() => this.tracker.track('link', 'technical-support'))),
    );
  }

  private getDetails(
    { bundleAdditionalParameters, additionalPhoneNumberSubscriptionIds }: BundleModel,
    item: VoipItem,
  ) {
    // Both customer numbers have to be there before the details are asked for, and `forkJoin`
    // waits until both sources complete. If either fails, the details request isn't sent.
    return forkJoin([
      this.customerStoreService.requireCustomerVcn(),
      this.customerStoreService.requireCustomerBavn(),
    ]).pipe(
      switchMap(([vcn, bavn]) =>
        this.detailsService.getWirelineTelephonyDetails(
          vcn,
          item,
          bundleAdditionalParameters,
          bavn,
          additionalPhoneNumberSubscriptionIds,
        ),
      ),
    );
  }
}
