/*
 * Offers the native tracker to other scripts on the page through a global object. This happens in
 * the constructor, so `ZYB.datalayer` is missing until somebody injects the service.
 */
import { inject, Injectable } from '@angular/core';
import { productionTracking } from '@care-core';
import { DocumentRef, TrackingConfiguration, UtagScriptLoaderService, WindowRef } from '@front-end-library';
import { environment } from '../environment/environment';
import { NativeTrackingService } from './native-tracking.service';

declare global {
  interface Window {
    ZYB?: { datalayer?: NativeTrackingService };
  }
}

/**
 * The keys after the spread win over those of `productionTracking`.
 */
export const trackingConfiguration: TrackingConfiguration = {
  ...productionTracking,
  environment: 'dev',
  enable: environment.production,
};

/** Widgets of others track through `ZYB.datalayer`. Here that is the native tracker, and no script loads. */
@Injectable({ providedIn: 'root' })
export class NativeTrackingLoaderService extends UtagScriptLoaderService {
  constructor() {
    super(trackingConfiguration, inject(WindowRef), inject(DocumentRef));
    // Other entries of `ZYB` survive. The tracker is the shared root instance, so events sent this
    // way carry the page name that it last recorded.
    window.ZYB = { ...window.ZYB, datalayer: inject(NativeTrackingService) };
  }
}
