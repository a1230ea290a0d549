import { inject, Injectable } from '@angular/core';
import { hintSetting, SettingsService } from '@app-shell';
import { onLogOut } from '@care-core';
import { defer, map, Observable, of, shareReplay } from 'rxjs';

const DISMISSED = 'closed';

/** Whether the customer wants hints: asked once, so that the next visit of the page begins with its hint. */
@Injectable({ providedIn: 'root' })
export class HintConsentService {
  private readonly settingsService = inject(SettingsService);

  private isGiven = this.readSetting();

  constructor() {
    onLogOut(() => (this.isGiven = this.readSetting()));
  }

  hasConsent(): Observable<boolean> {
    return this.isGiven;
  }

  withdraw(): void {
    this.settingsService.setItem(hintSetting, DISMISSED);
    this.isGiven = of(false);
  }

  private readSetting(): Observable<boolean> {
    return defer(() => this.settingsService.getItem(hintSetting)).pipe(
      map((setting) => setting !== DISMISSED),
      shareReplay(1),
    );
  }
}
