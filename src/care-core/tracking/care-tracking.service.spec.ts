import { TestBed } from '@angular/core/testing';
import { CustomerSegment, Environment, SYSTEM_ENVIRONMENT, TrackingService } from '@front-end-library';
import { logIn, provideCustomerAndBackEnd } from '../testing';
import { CareTrackingService } from './care-tracking.service';
import { TrackingConfigurationService } from './tracking-configuration.service';

it('tracks a page once, as soon as segment and session are known', () => {
  const trackPage = vi.fn();
  TestBed.configureTestingModule({
    providers: [provideCustomerAndBackEnd(), { provide: TrackingService, useValue: { trackPage } }],
  });

  TestBed.inject(CareTrackingService).trackPage('dashboard', 'mobile/devices', 'pointOfInterest', 'sim');
  expect(trackPage).not.toHaveBeenCalled();

  logIn({ vcn: '100' });
  logIn({ vcn: '100' }, {}, { segment: CustomerSegment.SME });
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
