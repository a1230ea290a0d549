import { inject, Injectable } from '@angular/core';
import { BundleModel, onLogOut } from '@care-core';
import { Observable, of, shareReplay } from 'rxjs';
import { InternetDeviceService } from '../device/internet-device.service';
import { InternetBundleService } from './internet-bundle.service';

/** The access id of a line: from the products when they have it, else asked for once. A failure is not kept. */
@Injectable({ providedIn: 'root' })
export class AccessIdService {
  private readonly internetBundleService = inject(InternetBundleService);
  private readonly internetDeviceService = inject(InternetDeviceService);
  private readonly cache = new Map<string, Observable<string>>();

  constructor() {
    onLogOut(() => this.cache.clear());
  }

  getAccessId(accountNumber: string, bundle: BundleModel): Observable<string> {
    const { selectedAccessId } = this.internetBundleService.getInternetItem(bundle);
    if (selectedAccessId) return of(selectedAccessId);

    const accessId =
      this.cache.get(accountNumber) ?? this.internetDeviceService.getAccessId(accountNumber).pipe(shareReplay(1));
    this.cache.set(accountNumber, accessId);
    return accessId;
  }
}
