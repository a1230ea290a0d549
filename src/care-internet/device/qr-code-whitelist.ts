import { computed, inject, Signal } from '@angular/core';
import { FeatureToggle, injectVcn, sideAnswer } from '@care-core';
import { WhitelistToggleService } from '@front-end-library';
import { EMPTY } from 'rxjs';

/** Whether this customer gets a QR code beside a WLAN password. False until the back end has said so. */
export function injectIsWhitelistedQrCode(): Signal<boolean> {
  const whitelists = inject(WhitelistToggleService);
  const answer = sideAnswer(injectVcn(), (vcn) =>
    vcn ? whitelists.isVcnInWhitelistOrWhitelistExpired(FeatureToggle.WLAN_QR_CODE, vcn) : EMPTY,
  );
  return computed(() => !!answer());
}
