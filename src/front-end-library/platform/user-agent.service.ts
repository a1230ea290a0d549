/*
 * Tells iOS, Android and desktop apart by the user agent and the number of touch points, read anew
 * at each call. Desktop is whatever the other two checks leave over.
 */
import { inject, Injectable } from '@angular/core';
import { WindowRef } from './window-ref';

@Injectable({ providedIn: 'root' })
export class UserAgentService {
  private readonly windowRef = inject(WindowRef);

  isIosDevice(): boolean {
    const { userAgent, maxTouchPoints } = this.windowRef.nativeWindow.navigator;
    // A Macintosh with 5 touch points counts as a tablet, one with 0 or 1 as a desktop.
    const isTabletThatCallsItselfDesktop = userAgent.includes('Macintosh') && maxTouchPoints > 1;
    return /iPhone|iPad|iPod/.test(userAgent) || isTabletThatCallsItselfDesktop;
  }

  isAndroidDevice(): boolean {
    return /Android/i.test(this.windowRef.nativeWindow.navigator.userAgent);
  }

  isDesktop(): boolean {
    return !this.isIosDevice() && !this.isAndroidDevice();
  }
}
