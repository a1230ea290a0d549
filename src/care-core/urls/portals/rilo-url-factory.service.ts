/*
 * Builds the addresses of the bill pages from the session context and the ids of a bill.
 * Everything passes through `page`, so the language stands ahead of the ids. Several methods share
 * a path and differ only in query or hash, which decide what the page is asked to show.
 */
import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The bill portal. The app leads to some of its pages only. */
@Injectable({ providedIn: 'root' })
export class RiloUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createPrebillPageUrl = (context: SessionContext) => this.page(`/rilo/${context}/prebill`);
  /**
   * `objectKey` joins customer number and bill profile with a hyphen: "100" and "5000" give
   * `100-5000`. The ids are all plain strings and their order differs between methods, here with
   * the subscription in the middle, so the compiler does not notice a swap.
   */
  readonly createAskForCostUrl = (
    vcn: string,
    subscriptionId: string,
    billprofileId: string,
    context: SessionContext,
  ) =>
    this.page(`/rilo/${context}/prebill`, {
      objectKey: `${vcn}-${billprofileId}`,
      subscriptionId,
      tabtype: 'COLLECTIVEBILL_SUBSCRIPTION',
    });
  /**
   * Passes the bill profile under its own name, not within an `objectKey` as the methods around it
   * do.
   */
  readonly createCurrentConnectionsUrl = (billprofileId: string, context: SessionContext) =>
    this.page(`/rilo/${context}/prebill`, { billprofileId, showAllAccounts: 'true' });
  readonly createRelatedTopicsSinglePurchaseUrl = (vcn: string, billprofileId: string, context: SessionContext) =>
    this.page(`/rilo/${context}/prebill`, { objectKey: `${vcn}-${billprofileId}`, showAllAccounts: 'true' });

  readonly createBillOverviewUrl = (context: SessionContext) => this.page(`/rilo/${context}/billOverview`);
  readonly createBillOverviewInstalmentUrl = (context: SessionContext, customerId: string, billprofileId: string) =>
    this.page(`/rilo/${context}/billOverview`, { objectKey: `${customerId}-${billprofileId}` }, 'instalmentPlan');
  /**
   * The invoice goes in twice, as a parameter and as the hash: "42" ends the address with
   * `&invoiceId=42#42`. The hash is encoded here because it is taken over as it stands, unlike the
   * query values.
   */
  readonly createBillOverviewInvoiceUrl = (
    context: SessionContext,
    customerId: string,
    billprofileId: string,
    invoiceId: string,
  ) =>
    this.page(
      `/rilo/${context}/billOverview`,
      { objectKey: `${customerId}-${billprofileId}`, invoiceId },
      encodeURIComponent(invoiceId),
    );

  readonly createBillsAndCostsUrl = (context: SessionContext) => this.page(`/rilo/${context}/billsAndCosts`);
  readonly createPrepaidMobileUsageUrl = (msisdn: string, context: SessionContext) =>
    this.page(`/rilo/${context}/prepaid`, { msisdn });
  readonly createSettingsPageUrl = (context: SessionContext) => this.page(`/rilo/${context}/settings`);
  readonly createWebreportPageUrl = (context: SessionContext) => this.page(`/rilo/${context}/webreport`);
  readonly createFreeunitUrl = (context: SessionContext) => this.page(`/rilo/${context}/freeunit`);
}
