/*
 * Deposits the input for the configurator at the back end and builds an address from the exchange
 * id that comes back. A change sends the bundle's integration id and an addition sends the place
 * of the main address; both share createUrl. The results without an address let the store tell an
 * answered question from an open one.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { catchError, map, Observable, of, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { injectLanguage } from '../language/language';
import { ItemModel } from '../products/item.model';
import { DashboardUrlFactoryService } from '../urls/dashboard-url-factory.service';
import { WirelineBundleConfiguratorUrlFactoryService } from './wireline-bundle-configurator-url-factory.service';

export interface ModifyBundleUrlResult {
  bundleItemId: string;
  /** Absent when the bundle is not eligible. */
  dravModifyBundleUrl?: string;
}

export interface AddBundleUrlResult {
  /** Absent when the customer is not eligible. */
  dravAddBundleUrl?: string;
}

/** Addresses of the web tool that changes and adds bundles. Each one answers once; a failure means "not eligible". */
@Injectable({ providedIn: 'root' })
export class BundleConfiguratorService {
  private readonly http = inject(HttpClient);
  private readonly route = inject(ActivatedRoute);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly configuratorUrls = inject(WirelineBundleConfiguratorUrlFactoryService);
  private readonly language = injectLanguage();

  createDravModifyBundleUrlIfEligible({ id, name, bundleIntegrationId }: ItemModel): Observable<ModifyBundleUrlResult> {
    // The id stays in the result even without an address. The store finds a bundle's result by it,
    // and callers would wait on without it.
    const notEligible = of({ bundleItemId: id });
    if (isBusinessBundle(name)) return notEligible;

    // An empty integration id becomes undefined, and JSON then leaves the key out of the body.
    return this.createUrl({ bundleAssetIntegrationId: bundleIntegrationId || undefined }).pipe(
      map((dravModifyBundleUrl) => ({ bundleItemId: id, dravModifyBundleUrl })),
      catchError(() => notEligible),
    );
  }

  /**
   * Waits for the first main address and ignores later ones. The catch stands last, so it covers
   * an error of the address stream as well as one of the request.
   */
  createDravAddBundleUrlIfEligible(): Observable<AddBundleUrlResult> {
    return this.customerStoreService.selectMainAddress().pipe(
      take(1),
      switchMap(({ zorinId }) => this.createUrl({ locationId: zorinId || undefined })),
      map((dravAddBundleUrl) => ({ dravAddBundleUrl })),
      catchError(() => of({})),
    );
  }

  /**
   * Return address and language are read when this is called, but the route's snapshot only when
   * the answer arrives. Cancelling leads back to the same page as finishing.
   */
  private createUrl(subject: { bundleAssetIntegrationId?: string; locationId?: string }): Observable<string> {
    const returnUrl = this.dashboardUrls.getVavavezirUrl(this.route);
    const input = { ...subject, returnUrl, cancelUrl: returnUrl, uiLanguage: this.language() };
    return this.http.post<{ exchangeId?: string }>('/qox/rir/drav/common/v1/input', input).pipe(
      map(({ exchangeId }) => {
        // The error lands in the callers' catchError and becomes "not eligible". Without it, the
        // address would be built with no exchange id and offered to the customer.
        if (!exchangeId) throw new Error('The answer holds no exchange id');
        return this.configuratorUrls.createBundleConfiguratorUrl(this.route.snapshot, exchangeId);
      }),
    );
  }
}

/**
 * Whole words only, in any case: "Quadra PRO L" and "sme-office" match, while "Quadra Promo" does
 * not, because a letter follows "Pro".
 */
const isBusinessBundle = (name: string) => /\b(SME|PRO)\b/i.test(name);
