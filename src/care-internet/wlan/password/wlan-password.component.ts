/*
 * Leads from an overview to an edit form and on to a save. A press first has to pass the home
 * network gate, then a permission request, and only its success switches the mode to EDIT. The
 * form hands back the new password and encryption, which are sent to the router through the shared
 * save. One walk carries both requests and the mode, so closing it also ends editing.
 */
import { Component, inject, input, output } from '@angular/core';
import { CardState, cardWalk, TrackerDirective } from '@front-end-library';
import { InternetDeviceService } from '../../device/internet-device.service';
import { Router } from '../../device/router';
import { RouterStoreService } from '../../device/router-store.service';
import { Wlan, WlanEncryptionChange } from '../../device/wlan';
import { homeNetworkGate } from '../home-network-gate';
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
      [isAwayFromHome]="homeNetwork.isShut()"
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
  private readonly routers = inject(RouterStoreService);

  protected readonly tracker = injectWlanTracker('tile-wlan-password-change', this.parentTrackingLocation);
  /**
   * The tracker is passed as a function and the home network input as a signal, so both are read
   * when the gate needs them.
   */
  protected readonly homeNetwork = homeNetworkGate(this.isUserInHomeNetwork, () => this.tracker);
  /**
   * Must stand before currentMode and save, which use it while the fields are initialised. The
   * subject joins account and WLAN, so the walk belongs to one WLAN of one account.
   */
  protected readonly walk = cardWalk({
    subject: () => wlanSubject(this.accountNumber(), this.wlan()),
    rest: this.homeNetwork.rest,
  });
  protected readonly currentMode = this.walk.ownStep<'INFO' | 'EDIT'>('INFO');

  private readonly save = injectSaveToRouter({
    order: 'WLAN_PASSWORD.TITLE',
    walk: this.walk,
    tracker: this.tracker,
    wlan: this.wlan,
    accountNumber: this.accountNumber,
    // Tells the parent that the password it may still be showing is out of date.
    onSaved: () => this.onWlanPasswordUpdated.emit(),
  });

  protected onStartChangePassword(): void {
    // A closed gate ends the press here, before a request is sent.
    if (!this.homeNetwork.pass()) return;

    // Asks for permission alone and changes nothing on the router. On failure the mode stays INFO,
    // so no form opens that couldn't be saved.
    this.walk.ask({
      send: () =>
        this.routers.sendToRouter(this.accountNumber(), (identifier) =>
          this.devices.checkUpdateWlanEncryptionPermission(identifier),
        ),
      errorState: CardState.INITIAL_ERROR,
      done: () => this.currentMode.set('EDIT'),
    });
  }

  /**
   * The first function sends the whole change, the second describes the WLAN after it. Only the
   * encryption is carried over, so the new password doesn't end up in the WLAN data.
   */
  protected onPasswordChange(change: WlanEncryptionChange): void {
    const { encryptionType } = change;
    this.save(
      (identifier) => this.devices.updateWlanEncryption(change, identifier),
      (wlan) => ({ ...wlan, encryptionType }),
    );
  }
}
