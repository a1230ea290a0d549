import { inject, Injectable } from '@angular/core';
import { Environment, SystemEnvironmentService, TrackingEvent, TrackingService } from '@front-end-library';
import { combineLatest, map, Observable, of, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { UserStoreService } from '../user/user-store.service';
import { TrackingConfigurationService } from './tracking-configuration.service';

/** Tracks pages together with the customer's segment and session context. The other methods have no caller. */
@Injectable({ providedIn: 'root' })
export class CareTrackingService {
  private readonly trackingService = inject(TrackingService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly systemEnvironmentService = inject(SystemEnvironmentService);
  private readonly trackingConfigurationService = inject(TrackingConfigurationService);

  trackPage(module: string, path: string, attributeName?: string, attributeValue?: string): void {
    this.trackPageAndWait(module, path, attributeName, attributeValue).subscribe();
  }

  /** Sends the page as soon as segment and session context are known, and then emits true. */
  trackPageAndWait(module: string, path: string, attributeName?: string, attributeValue?: string): Observable<boolean> {
    return combineLatest([
      this.customerStoreService.selectCustomerSegment(),
      this.userStoreService.selectLegacySessionContext(),
    ]).pipe(
      take(1),
      map(([segment, sessionContext]) => {
        this.trackingService.trackPage(segment, path, sessionContext, module, attributeName, attributeValue);
        return true;
      }),
    );
  }

  trackEventOnNextPage(event: TrackingEvent): void {
    this.trackingService.trackEvent(event, undefined, undefined, true);
  }

  trackingEnabled(): boolean {
    return (
      this.systemEnvironmentService.getSystemEnvironment() !== Environment.LOCAL ||
      this.trackingConfigurationService.getCurrentConfiguration().enable
    );
  }

  initTracking(): Observable<null> {
    return this.trackingEnabled() ? this.trackingService.load() : of(null);
  }
}
