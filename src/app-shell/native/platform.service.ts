/*
 * Decides once, when the service is created, between Android and iOS; whatever doesn't mention
 * "android" counts as iOS.
 */
import { Injectable } from '@angular/core';

type Platform = 'ANDROID' | 'IOS';

@Injectable({ providedIn: 'root' })
export class PlatformService {
  readonly currentPlatform = recognizePlatform();
  readonly isAndroid = this.currentPlatform === 'ANDROID';
  readonly isIOS = this.currentPlatform === 'IOS';
}

const recognizePlatform = (): Platform =>
  /android/i.test(navigator.userAgent || navigator.vendor) ? 'ANDROID' : 'IOS';
