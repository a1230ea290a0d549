import { inject, Injectable } from '@angular/core';
import { DocumentRef, TrackingConfiguration, UtagScriptLoaderService, WindowRef } from '@front-end-library';
import { environment } from '../environment/environment';
import { NativeTrackingService } from './native-tracking.service';

declare global {
  interface Window {
    ZYB?: { datalayer?: NativeTrackingService };
  }
}

export const trackingConfiguration: TrackingConfiguration = {
  account: 'tarvelo',
  profile: 'main',
  environment: 'dev',
  context: '',
  platform: 'kundencenter',
  viewtype: 'responsive',
  suppress_first_view: true,
  enable: environment.production,
  path: '',
  module: '',
  utagUrlPrefix: 'https://tags.tarvelo.example/utag',
  utagUrlSuffix: 'utag.js',
  uxTrackingActive: false,
};

/** Widgets of others track through `ZYB.datalayer`. In this app the native tracker stands there, and no script loads. */
@Injectable({ providedIn: 'root' })
export class NativeTrackingLoaderService extends UtagScriptLoaderService {
  constructor() {
    super(trackingConfiguration, inject(WindowRef), inject(DocumentRef));
    window.ZYB = { ...window.ZYB, datalayer: inject(NativeTrackingService) };
  }
}
