import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, map, Observable, of } from 'rxjs';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';

/** The mobile line that the customer wants to see on the home page. */
export const mainNumberSetting = 'main_number';

/** Says that the customer wants no more hints on this device. */
export const hintSetting = 'proactive_hint';

interface BuildInfo {
  readonly title: string;
  readonly value: string;
}

/** What the native app keeps from one run to the next, and what it tells about itself. */
@Injectable({ providedIn: 'root' })
export class SettingsService {
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly buildInfo = toSignal(this.getAppInfo(), { initialValue: [] });

  readonly appVersion = computed(() => this.findBuildInfo('version'));
  readonly appBuild = computed(() => this.findBuildInfo('build'));
  readonly appBuildTime = computed(() => this.findBuildInfo('buildtime'));

  /** Nothing and the empty text mean that it isn't set. */
  getItem(key: string): Observable<string | null> {
    return this.nativeBridge.call(NativeAction.GET_SETTING, [key]);
  }

  setItem(key: string, value: string): Observable<string | null> {
    return this.nativeBridge.call(NativeAction.SET_SETTING, [key, value]);
  }

  removeItem(key: string): Observable<string | null> {
    return this.nativeBridge.call(NativeAction.DELETE_SETTING, [key]);
  }

  acceptTermsOfServices(): void {
    this.nativeBridge.call(NativeAction.ACCEPT_TERMS_OF_SERVICES);
  }

  private getAppInfo(): Observable<BuildInfo[]> {
    return this.nativeBridge.call(NativeAction.GET_APP_INFO).pipe(
      map((answer) => JSON.parse(answer ?? '[]')),
      catchError(() => of([])),
    );
  }

  private findBuildInfo(name: string): string | undefined {
    return this.buildInfo().find(({ title }) => title.toLowerCase() === name)?.value;
  }
}
