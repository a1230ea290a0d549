/*
 * Takes the contract id from the path and turns a contract picked from the table into the next
 * address.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { InstallmentHubWrapperComponent } from './installment-hub-wrapper.component';
import { InstallmentProduct } from './installment.service';

@Component({
  selector: 'kiv-installment-hub-page',
  imports: [InstallmentHubWrapperComponent],
  template: `
    <care-installment-hub-wrapper [selectedIntegrationId]="integrationId" (installmentItemSelected)="open($event)" />
  `,
})
export class InstallmentHubPageComponent {
  private readonly router = inject(Router);

  /**
   * Read once, at creation; null on the path without an id, for which the wrapper loads all
   * contracts.
   */
  protected readonly integrationId = inject(ActivatedRoute).snapshot.paramMap.get('integrationId');

  protected open({ assetIntegrationId }: InstallmentProduct): void {
    // This leads to the other route entry, so by default the router builds a new page, which reads
    // the new id.
    void this.router.navigate(['/installment-hub', assetIntegrationId]);
  }
}
