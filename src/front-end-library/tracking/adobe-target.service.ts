import { Injectable } from '@angular/core';

/** Told which view the customer sees. This app loads no personalisation service, so nothing follows. */
@Injectable({ providedIn: 'root' })
export class AdobeTargetService {
  triggerViewChange(_label?: string | null): void {
    // nobody listens
  }

  triggerPageChange(_name: string): void {
    // nobody listens
  }
}
