/*
 * Loads the contract that the route's id names, looks up its booked options in the product
 * catalogue, and hands both to the residential or the SME view as one `lineOptions` object. The
 * data runs one way: path, `contract`, `booked`, `lookup`, `options`, `lineOptions`. Contract and
 * lookup each have their own status, so a view can show the contract's other options while the
 * catalogue has yet to answer. `loadAgain` travels with the data and lets a view restart both
 * steps.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import {
  CareTrackingService,
  ComponentStatus,
  DeepLinkQueryParameter,
  injectIsSme,
  injectVcn,
  injectWithVcn,
  sideAnswer,
  waitingStatus,
} from '@care-core';
import { SubpageComponent, subpageMobileLine } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { EMPTY, map } from 'rxjs';
import { WirelessContractModel } from '../contract/wireless-contract';
import { WirelessContractStoreService } from '../contract/wireless-contract-store.service';
import { ProductLookupModel, ProductLookupService } from './packages/product-lookup.service';
import { LineOptions } from './sections/line-options';
import { ResidentialCustomerOptionsComponent } from './sections/residential-customer-options.component';
import { SmeCustomerOptionsComponent } from './sections/sme-customer-options.component';

/** What a line has booked, and what it could book. */
@Component({
  selector: 'care-options',
  imports: [ResidentialCustomerOptionsComponent, SmeCustomerOptionsComponent, SubpageComponent],
  template: `
    <care-subpage [item]="mobile() ?? isUnknownLine()">
      @if (mobile() || isUnknownLine()) {
        @if (isSmeCustomer()) {
          <care-sme-customer-options [vcn]="vcn()" [mobile]="mobile()" [lineOptions]="lineOptions()" />
        } @else {
          <care-residential-customer-options [vcn]="vcn()" [mobile]="mobile()" [lineOptions]="lineOptions()" />
        }
      }
    </care-subpage>
  `,
})
export class OptionsComponent {
  private readonly withVcn = injectWithVcn();
  private readonly contracts = inject(WirelessContractStoreService);
  private readonly productLookupService = inject(ProductLookupService);
  /**
   * The route emits its parameters on subscription, so `requireSync` holds and the signal has a
   * value from the start.
   */
  private readonly path = toSignal(inject(ActivatedRoute).paramMap, { requireSync: true });

  protected readonly vcn = injectVcn();
  protected readonly isSmeCustomer = injectIsSme();
  protected readonly isUnknownLine = signal(false);
  /**
   * Once the callback has run, the template shows the sections even while `mobile()` is undefined,
   * so the views must cope with a line without data.
   */
  protected readonly mobile = subpageMobileLine('MOBILE.OPTIONS.NAVIGATION.TITLE', () => this.isUnknownLine.set(true));

  /** It doesn't wait for the products: the id goes into the request as one encoded segment. */
  private readonly contract = cardWalk({
    subject: () => this.path().get(DeepLinkQueryParameter.BUNDLE_INTEGRATION_ID) ?? undefined,
    load: (id) => this.withVcn((vcn) => this.contracts.checkAndLoadWirelessContract(id, vcn)),
  });

  private readonly tries = signal(1);
  /**
   * Undefined until the contract has come. Reading `tries` here makes a retry produce a new value
   * even when line and codes are unchanged.
   */
  private readonly booked = computed(() => {
    const contract = this.contract.content();
    return contract && { line: contract.assetIntegrationId, codes: getElasticPathIds(contract), tries: this.tries() };
  });
  /** Only its status when it has failed. */
  private readonly lookup = sideAnswer(
    this.booked,
    (booked) =>
      booked
        ? this.productLookupService.getProductLookup(booked.codes).pipe(map((options) => ({ ...booked, options })))
        : EMPTY,
    { ifFailed: waitingStatus, subject: (booked) => [booked?.line, booked?.tries] },
  );
  /**
   * The answer carries the codes it was asked with, because `booked` may have moved on since; its
   * entries can be matched by index only against those. If the contract is gone for the moment,
   * the third argument is undefined and its default keeps every entry.
   */
  private readonly options = computed(() => {
    const lookup = this.lookup();
    return typeof lookup === 'object'
      ? withoutCancelled(lookup.options, lookup.codes, this.booked()?.codes)
      : undefined;
  });

  /**
   * `options` is an empty list before an answer and after a failure too; only
   * `subscriptionsStatus` tells these from a line with nothing booked.
   */
  protected readonly lineOptions = computed((): LineOptions => ({
    options: this.options() ?? [],
    subscriptionsStatus: this.getSubscriptionStatus(),
    otherOptions: this.contract.content()?.otherOptions,
    contractStatus: this.getContractStatus(),
    loadAgain: this.loadAgain,
  }));

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/options');
  }

  /**
   * A contract that is already there is not fetched again. Raising `tries` from 1 to 2 changes
   * `booked` and the lookup's subject, though the line is the same. As an arrow function it keeps
   * its `this` when a view calls it through `lineOptions`.
   */
  private readonly loadAgain = (): void => {
    if (!this.contract.content()) this.contract.reload();
    this.tries.update((tries) => tries + 1);
  };

  /**
   * The order counts. A string from the lookup is the status of its failure and wins. Without
   * options the contract's error decides, since no lookup starts before the contract is there.
   * Only an answered list can be EMPTY.
   */
  private getSubscriptionStatus(): ComponentStatus {
    const [lookup, options] = [this.lookup(), this.options()];
    if (typeof lookup === 'string') return lookup;
    if (!options) return waitingStatus(this.contract.error());
    return options.length ? ComponentStatus.SUCCESS : ComponentStatus.EMPTY;
  }

  private getContractStatus(): ComponentStatus {
    return this.contract.content() ? ComponentStatus.SUCCESS : waitingStatus(this.contract.error());
  }
}

/**
 * Keeps the contract's order and any duplicates, as `withoutCancelled` pairs codes and entries by
 * index.
 */
const getElasticPathIds = ({ options }: WirelessContractModel) =>
  (options ?? []).map(({ elasticPathId }) => elasticPathId);

/**
 * What was looked up stays until the catalogue has answered about the new list, but for what the customer has cancelled.
 * The catalogue leaves out codes that it doesn't know; only without such gaps is it certain which entry is whose.
 */
function withoutCancelled(options: ProductLookupModel[], codes: string[], booked = codes): ProductLookupModel[] {
  // With codes A, B, C, three entries and B cancelled, `booked` is A, C and the entries at 0 and 2
  // stay. With two entries for three codes both stay, even if one is cancelled.
  return options.length === codes.length ? options.filter((_, index) => booked.includes(codes[index])) : options;
}
