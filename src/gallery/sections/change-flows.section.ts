/*
 * Places five change flows from the library in one card grid. The inputs are fixed strings, so the
 * section holds no state and each flow has to work from what it is given. They share one `vcn`;
 * the termination flow appears twice with different assets, so that both cases can be compared.
 */
import { Component } from '@angular/core';
import {
  LibAboChangeComponent,
  LibOptionChangeComponent,
  LibSimplePayTerminationComponent,
  LibTemporaryDisconnectionComponent,
  LibTvFluxOrderingCancellingComponent,
} from '@front-end-library';

@Component({
  selector: 'care-change-flows-section',
  imports: [
    LibAboChangeComponent,
    LibOptionChangeComponent,
    LibSimplePayTerminationComponent,
    LibTemporaryDisconnectionComponent,
    LibTvFluxOrderingCancellingComponent,
  ],
  template: `
    <div class="container card-grid">
      <lib-abo-change vcn="100" assetIntegrationId="MB100-1" currentAboSkuCode="QM_M" targetAboSkuCode="QM_L" />
      <lib-option-change vcn="100" assetIntegrationId="MB100-1" />
      <lib-tv-flux-ordering-cancelling vcn="100" assetIntegrationId="MB100-1" />
      <lib-temporary-disconnection vcn="100" assetIntegrationId="MB100-3" subscriptionStatus="SUSPENDED" />
      <lib-simple-pay-termination vcn="100" assetIntegrationId="MB100-2" />
      <lib-simple-pay-termination vcn="100" assetIntegrationId="MB100-1" />
    </div>
  `,
})
export default class ChangeFlowsSection {}
