import { inject, Injectable } from '@angular/core';
import { SettingsService } from '@app-shell';
import { map, Observable, of, shareReplay } from 'rxjs';

/** Once this setting of the device says so, it shows no hint to anybody. */
const HINT_SETTING = 'proactive_hint';
const DISMISSED = 'closed';

/** Whether hints are welcome on this device: asked once, so that the next visit of the page begins with its hint. */
@Injectable({ providedIn: 'root' })
export class HintConsentService {
  private readonly settingsService = inject(SettingsService);

  private isGiven = this.settingsService.getItem(HINT_SETTING).pipe(
    map((setting) => setting !== DISMISSED),
    shareReplay(1),
  );

  hasConsent(): Observable<boolean> {
    return this.isGiven;
  }

  withdraw(): void {
    this.settingsService.setItem(HINT_SETTING, DISMISSED);
    this.isGiven = of(false);
  }
}
