import { computed, inject, Injectable, signal } from '@angular/core';
import { CareSessionStorageService, SessionStorageKey } from '@care-core';
import { catchError, EMPTY, filter, map } from 'rxjs';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { NativeTokenStatus, TokenAnswer } from '../native/native-token-response';
import { SettingsService } from '../settings/settings.service';

/** The native app reads it too. */
interface DevMenuData {
  readonly isMockVcnOn: boolean;
  /** Present while the mocked authentication is on. */
  readonly mockedAuthData?: TokenAnswer;
  readonly mockVcnValue?: number;
}

const SETTING = 'DEV_MENU_DATA_KEY';

/** The record is stored in the clear and this file is part of every build: real tokens never go into a commit. */
const mockAuth: TokenAnswer = {
  status: NativeTokenStatus.LOGGED_IN,
  token: { accessToken: 'Paste an access token here', idToken: 'Paste an id token here' },
  representsOwnerVcn: '100',
  customerSegment: 'res',
};

/** What testers have chosen. It is stored with a restart and holds from then on. */
@Injectable({ providedIn: 'root' })
export class DevMenuService {
  private readonly sessionStorageService = inject(CareSessionStorageService);
  private readonly settingsService = inject(SettingsService);
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly devMenuData = signal<DevMenuData>({ isMockVcnOn: false });

  readonly currentVcn = computed(() => this.devMenuData().mockVcnValue);
  readonly isMockedUserOn = computed(() => this.devMenuData().isMockVcnOn);
  readonly isMockedAuthOn = computed(() => !!this.devMenuData().mockedAuthData);

  init(): void {
    this.settingsService
      .getItem(SETTING)
      .pipe(
        map((text): DevMenuData | null => JSON.parse(text || 'null')),
        filter(Boolean),
        catchError(() => EMPTY),
      )
      .subscribe((data) => {
        this.devMenuData.set(data);
        if (data.isMockVcnOn && data.mockVcnValue) this.setMockVcn(data.mockVcnValue);
      });
  }

  setIsMockVcn(isMockVcnOn: boolean): void {
    this.devMenuData.update((data) => ({ ...data, isMockVcnOn }));
  }

  setMockAuth(isOn: boolean): void {
    this.devMenuData.update((data) => ({ ...data, mockedAuthData: isOn ? mockAuth : undefined }));
  }

  setMockVcn(mockVcnValue: number): void {
    this.devMenuData.update((data) => ({ ...data, mockVcnValue }));
    this.sessionStorageService.setValue(SessionStorageKey.SELECTED_MOCK_VCN, String(mockVcnValue));
  }

  resetBrowser(): void {
    this.settingsService.setItem(SETTING, JSON.stringify(this.devMenuData()));
    this.nativeBridge.call(NativeAction.RESET_BROWSER);
  }
}
