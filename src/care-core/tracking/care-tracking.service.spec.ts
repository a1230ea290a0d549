import { TestBed } from '@angular/core/testing';
import { CustomerSegment, Environment, SessionContext, SYSTEM_ENVIRONMENT, TrackingService } from '@front-end-library';
import { Subject } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { UserStoreService } from '../user/user-store.service';
import { CareTrackingService } from './care-tracking.service';
import { TrackingConfigurationService } from './tracking-configuration.service';

it('tracks a page once, as soon as segment and session are known', () => {
  const segment = new Subject<CustomerSegment>();
  const context = new Subject<SessionContext>();
  const trackPage = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: TrackingService, useValue: { trackPage } },
      { provide: CustomerStoreService, useValue: { selectCustomerSegment: () => segment } },
      { provide: UserStoreService, useValue: { selectLegacySessionContext: () => context } },
    ],
  });

  TestBed.inject(CareTrackingService).trackPage('dashboard', 'mobile/devices', 'pointOfInterest', 'sim');
  segment.next(CustomerSegment.RES);
  expect(trackPage).not.toHaveBeenCalled();

  context.next(SessionContext.ONLINE);
  segment.next(CustomerSegment.SME);
  expect(trackPage).toHaveBeenCalledExactlyOnceWith(
    'RES',
    'mobile/devices',
    'online',
    'dashboard',
    'pointOfInterest',
    'sim',
  );
});

it.each([
  [Environment.DEV2, 'dev', false],
  [Environment.CAELO, 'qa', true],
  [Environment.PROD, 'prod', true],
])('configures the tag manager for %s', (environment, name, enable) => {
  TestBed.configureTestingModule({ providers: [{ provide: SYSTEM_ENVIRONMENT, useValue: environment }] });
  const configuration = TestBed.inject(TrackingConfigurationService).getCurrentConfiguration();
  expect(configuration).toMatchObject({ environment: name, enable });
});
