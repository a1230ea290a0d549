import { inject, Injectable } from '@angular/core';
import { map, Observable, tap } from 'rxjs';
import { CareSessionStorageService, SessionStorageKey } from '../http/care-session-storage.service';
import { onLogOut } from '../store/log-out';
import { CustomerModel } from './customer.model';
import { CustomerStoreService } from './customer-store.service';

/** Selects the customer that was chosen last. Where none was, the head office stands for all, or the first of them. */
@Injectable({ providedIn: 'root' })
export class PreSelectCustomerService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly sessionStorageService = inject(CareSessionStorageService);

  constructor() {
    onLogOut(() => this.sessionStorageService.removeKey(SessionStorageKey.SELECTED_COMPANY_VCN));
  }

  preSelectCustomer(): Observable<string | undefined> {
    return this.customerStoreService.selectCustomerList().pipe(
      map((customers) => this.findCustomer(customers).vcn),
      tap((vcn) => this.customerStoreService.setPreselectedVcn(vcn)),
    );
  }

  private findCustomer(customers: CustomerModel[]): CustomerModel {
    const lastVcn = this.sessionStorageService.getStringValue(SessionStorageKey.SELECTED_COMPANY_VCN);
    return (
      customers.find(({ vcn }) => vcn === lastVcn) ??
      customers.find(({ isHeadquarter }) => isHeadquarter) ??
      customers[0]
    );
  }
}
