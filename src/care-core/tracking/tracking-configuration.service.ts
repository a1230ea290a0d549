import { inject, Injectable } from '@angular/core';
import { Environment, SystemEnvironmentService, TrackingConfiguration } from '@front-end-library';

/** What the tag manager is told in each family of environments. */
@Injectable({ providedIn: 'root' })
export class TrackingConfigurationService {
  private readonly systemEnvironmentService = inject(SystemEnvironmentService);

  getCurrentConfiguration(): TrackingConfiguration {
    return this.getConfiguration(this.systemEnvironmentService.getSystemEnvironment());
  }

  getConfiguration(environment: Environment): TrackingConfiguration {
    switch (environment) {
      case Environment.LOCAL:
      case Environment.DEV1:
      case Environment.DEV2:
        return { ...productionTracking, environment: 'dev', enable: false };
      case Environment.LUNOR:
      case Environment.CAELO:
      case Environment.PRE_PROD:
        return { ...productionTracking, environment: 'qa' };
      default:
        return productionTracking;
    }
  }
}

export const productionTracking: TrackingConfiguration = {
  account: 'tarvelo',
  profile: 'main',
  environment: 'prod',
  context: '',
  platform: 'kundencenter',
  viewtype: 'responsive',
  suppress_first_view: true,
  enable: true,
  path: '',
  module: '',
  utagUrlPrefix: 'https://tags.tarvelo.example/utag',
  utagUrlSuffix: 'utag.js',
  uxTrackingActive: false,
};
