import { Component, inject, input, output } from '@angular/core';
import { CardState, cardWalk, TrackerDirective } from '@front-end-library';
import { InternetDeviceService } from '../../device/internet-device.service';
import { Router } from '../../device/router';
import { Wlan, WlanEncryptionChange } from '../../device/wlan';
import { refuseAwayFromHome } from '../home-network-error.component';
import { injectSaveToRouter, wlanSubject } from '../wlan-change';
import { WlanChangeCardComponent } from '../wlan-change-card.component';
import { injectWlanTracker } from '../wlan-tracker';
import { WlanPasswordEditComponent } from './wlan-password-edit.component';
import { WlanPasswordOverviewComponent } from './wlan-password-overview.component';

/** Gives a WLAN another password and encryption, once the back end has allowed it. */
@Component({
  selector: 'care-wlan-password',
  imports: [TrackerDirective, WlanChangeCardComponent, WlanPasswordEditComponent, WlanPasswordOverviewComponent],
  template: `
    <care-wlan-change-card
      texts="WLAN_PASSWORD"
      [qoxTracker]="tracker"
      [walk]="walk"
      [isEditing]="currentMode() === 'EDIT'"
      [isUserInHomeNetwork]="isUserInHomeNetwork()"
    >
      @defer (on idle; when currentMode() === 'EDIT') {
        @if (currentMode() === 'EDIT') {
          <care-wlan-password-edit
            [wlan]="wlan()"
            [internetRouter]="router()"
            (onPasswordChange)="onPasswordChange($event)"
            (onCloseConfig)="walk.close()"
          />
        }
      }
      @if (currentMode() === 'INFO') {
        <care-wlan-password-overview [wlan]="wlan()" (onStartChangePassword)="onStartChangePassword()" />
      }
    </care-wlan-change-card>
  `,
})
export class WlanPasswordComponent {
  readonly wlan = input.required<Wlan>();
  readonly accountNumber = input.required<string>();
  readonly router = input<Router>();
  readonly isUserInHomeNetwork = input<boolean>();
  readonly parentTrackingLocation = input<string>();
  readonly onWlanPasswordUpdated = output<void>();

  private readonly devices = inject(InternetDeviceService);

  protected readonly tracker = injectWlanTracker('tile-wlan-password-change', this.parentTrackingLocation);
  protected readonly walk = cardWalk({ subject: () => wlanSubject(this.accountNumber(), this.wlan()) });
  protected readonly currentMode = this.walk.ownStep<'INFO' | 'EDIT'>('INFO');

  private readonly save = injectSaveToRouter({
    walk: this.walk,
    tracker: this.tracker,
    accountNumber: this.accountNumber,
    router: this.router,
    onSaved: () => this.onWlanPasswordUpdated.emit(),
  });

  protected onStartChangePassword(): void {
    const router = this.router();
    if (!this.isUserInHomeNetwork()) return refuseAwayFromHome(this.walk, this.tracker);
    if (!router) return this.walk.goTo(CardState.INITIAL_ERROR);

    this.walk.ask({
      send: () => this.devices.checkUpdateWlanEncryptionPermission(router.identifier),
      errorState: CardState.INITIAL_ERROR,
      done: () => this.currentMode.set('EDIT'),
    });
  }

  protected onPasswordChange(change: WlanEncryptionChange): void {
    this.save((identifier) => this.devices.updateWlanEncryption(change, identifier), {
      ...this.wlan(),
      encryptionType: change.encryptionType,
    });
  }
}
