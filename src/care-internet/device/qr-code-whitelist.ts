import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService, FeatureToggle } from '@care-core';
import { WhitelistToggleService } from '@front-end-library';
import { catchError, of, switchMap } from 'rxjs';

/** Whether this customer gets a QR code beside a WLAN password. False until the back end has said so. */
export function injectIsWhitelistedQrCode(): Signal<boolean> {
  const whitelists = inject(WhitelistToggleService);
  return toSignal(
    inject(CustomerStoreService)
      .requireCustomerVcn()
      .pipe(
        switchMap((vcn) => whitelists.isVcnInWhitelistOrWhitelistExpired(FeatureToggle.WLAN_QR_CODE, vcn)),
        catchError(() => of(false)),
      ),
    { initialValue: false },
  );
}
