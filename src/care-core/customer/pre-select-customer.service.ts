import { inject, Injectable } from '@angular/core';
import { map, Observable, tap } from 'rxjs';
import { CareSessionStorageService, SessionStorageKey } from '../http/care-session-storage.service';
import { onLogOut } from '../store/log-out';
import { CustomerStoreService } from './customer-store.service';

/** Selects the customer that the user chose last, or the only one there is. */
@Injectable({ providedIn: 'root' })
export class PreSelectCustomerService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly sessionStorageService = inject(CareSessionStorageService);

  constructor() {
    onLogOut(() => this.sessionStorageService.removeKey(SessionStorageKey.SELECTED_COMPANY_VCN));
  }

  preSelectCustomer(): Observable<string | undefined> {
    return this.customerStoreService.selectCustomerList().pipe(
      map((customers) => this.getLastVcn() || (customers.length === 1 ? customers[0].vcn : undefined)),
      tap((vcn) => this.customerStoreService.setPreselectedVcn(vcn)),
    );
  }

  private getLastVcn(): string | null {
    return this.sessionStorageService.getStringValue(SessionStorageKey.SELECTED_COMPANY_VCN);
  }
}
