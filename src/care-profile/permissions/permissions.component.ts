import { Component, inject, input } from '@angular/core';
import { CustomerModel, FeatureToggle, injectVcn, sideAnswer } from '@care-core';
import { SessionContext, WhitelistToggleService } from '@front-end-library';
import { EMPTY } from 'rxjs';
import { ContractTransferComponent } from './contract-transfer/contract-transfer.component';
import { PermissionsWidgetComponent } from './permissions-widget.component';

/** What the customer hands to others: access to the account and, where that is released, whole contracts. */
@Component({
  selector: 'care-permissions',
  imports: [ContractTransferComponent, PermissionsWidgetComponent],
  template: `
    <care-permissions-widget [sessionContext]="sessionContext()" />
    @if (isContractTransferVisible()) {
      <care-contract-transfer [customer]="customer()" />
    }
  `,
  // The transfer grows with the number of contracts.
  host: { class: 'card-grid card-grid--own-heights' },
})
export class PermissionsComponent {
  readonly customer = input<CustomerModel>();
  readonly sessionContext = input<SessionContext>();

  private readonly whitelistToggleService = inject(WhitelistToggleService);

  protected readonly isContractTransferVisible = sideAnswer(injectVcn(), (vcn) =>
    vcn ? this.whitelistToggleService.isVcnInWhitelist(FeatureToggle.TAKE_OVER_ENABLED, vcn) : EMPTY,
  );
}
