import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { MyVaultoHubWrapperComponent } from './my-vaulto-hub-wrapper.component';
import { MyVaultoEntry } from './my-vaulto.service';

/** The query names the entry that is shown, so choosing one loads nothing again. */
@Component({
  selector: 'kiv-my-vaulto-hub-page',
  imports: [MyVaultoHubWrapperComponent],
  template: `
    <care-my-vaulto-hub-wrapper
      [selectedProductId]="query().get('productId')"
      [selectedAllowanceId]="query().get('allowanceId')"
      (myVaultoItemSelected)="onMyVaultoItemSelected($event)"
      (missing)="onMissing($event)"
    />
  `,
})
export class MyVaultoHubPageComponent {
  private readonly router = inject(Router);

  protected readonly query = toSignal(inject(ActivatedRoute).queryParamMap, { requireSync: true });

  protected onMyVaultoItemSelected(entry: MyVaultoEntry): void {
    void this.router.navigate(['/my-vaulto-hub'], { queryParams: queryOf(entry) });
  }

  protected onMissing(successor: MyVaultoEntry | undefined): void {
    void this.router.navigate(['/my-vaulto-hub'], {
      queryParams: successor && queryOf(successor),
      replaceUrl: true,
    });
  }
}

const queryOf = (entry: MyVaultoEntry) =>
  'myVaultoIdentifier' in entry
    ? { productId: entry.myVaultoIdentifier }
    : { allowanceId: entry.allowanceSubscriptionId };
