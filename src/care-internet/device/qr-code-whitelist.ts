import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FeatureToggle, injectWithVcn } from '@care-core';
import { WhitelistToggleService } from '@front-end-library';
import { catchError, of } from 'rxjs';

/** Whether this customer gets a QR code beside a WLAN password. False until the back end has said so. */
export function injectIsWhitelistedQrCode(): Signal<boolean> {
  const whitelists = inject(WhitelistToggleService);
  const withVcn = injectWithVcn();
  return toSignal(
    withVcn((vcn) => whitelists.isVcnInWhitelistOrWhitelistExpired(FeatureToggle.WLAN_QR_CODE, vcn)).pipe(
      catchError(() => of(false)),
    ),
    { initialValue: false },
  );
}
