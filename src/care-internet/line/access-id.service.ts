import { inject, Injectable } from '@angular/core';
import { BundleModel } from '@care-core';
import { Observable, of } from 'rxjs';
import { accessIdSlice } from './access-id.store';
import { InternetBundleService } from './internet-bundle.service';

/** The access id of a line: from the products when they have it, else from the back end. */
@Injectable({ providedIn: 'root' })
export class AccessIdService {
  private readonly internetBundleService = inject(InternetBundleService);
  private readonly slice = accessIdSlice.connect();

  /** May go on after the first one. */
  getAccessId(accountNumber: string, bundle: BundleModel): Observable<string> {
    const { selectedAccessId } = this.internetBundleService.getInternetItem(bundle);
    return selectedAccessId ? of(selectedAccessId) : this.slice.data({ accountNumber });
  }
}
