import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BILLING_PROFILES, injectWithVcn, ItemModel, ProductStoreService, skipEmpty } from '@care-core';
import { cardWalk } from '@front-end-library';
import { first, forkJoin, map, Observable, tap } from 'rxjs';
import { BillingProfilesService } from './billing-profiles.service';
import { selectContracts } from './contracts';

/** For a view of the payment section: loads the accounts that bill at least one of the customer's contracts. */
export function injectBillingProfilesBase() {
  const billingProfiles = inject(BillingProfilesService);
  const withVcn = injectWithVcn();
  const productStoreService = inject(ProductStoreService);
  const contracts = selectContracts(productStoreService);
  /** The last ones known. */
  const knownContracts = toSignal(contracts.pipe(skipEmpty()));
  const haveLoaded = signal(false);
  let haveProductsFailed = false;

  const walk = cardWalk({
    subject: () => BILLING_PROFILES,
    load: () =>
      withVcn((vcn) => forkJoin([requireContracts(), billingProfiles.load(vcn)])).pipe(tap(() => haveLoaded.set(true))),
  });

  function requireContracts(): Observable<ItemModel[]> {
    return contracts.pipe(
      first(),
      map((contracts) => {
        haveProductsFailed = !contracts;
        if (!contracts) throw new Error('Without the products nobody knows which accounts are active');
        return contracts;
      }),
    );
  }

  function retrievePaymentData(): void {
    if (haveProductsFailed) productStoreService.reloadProducts();
    walk.reload();
  }

  return {
    currentCardState: walk.state,
    /** Missing until the first load has succeeded; it stays through later ones, even when they fail. */
    customerBillingProfileDetails: computed(() => {
      const ids = knownContracts()?.map(({ billingProfile }) => billingProfile);
      if (!haveLoaded() || !ids) return undefined;
      return billingProfiles.profiles().filter((profile) => ids.includes(profile.billingProfileIntegrationId));
    }),
    retrievePaymentData,
  };
}
