import { Component, inject, input, output } from '@angular/core';
import { cardWalk, Change, TrackerDirective } from '@front-end-library';
import { InternetDeviceService } from '../../device/internet-device.service';
import { Wlan, WlanConfigUpdate, WlanStatus } from '../../device/wlan';
import { homeNetworkGate } from '../home-network-gate';
import { injectSaveToRouter, wlanSubject } from '../wlan-change';
import { WlanChangeCardComponent } from '../wlan-change-card.component';
import { injectWlanTracker } from '../wlan-tracker';
import { WlanConfigEditComponent } from './wlan-config-edit.component';
import { WlanConfigOverviewComponent } from './wlan-config-overview.component';

type WlanConfigStep = 'OVERVIEW' | 'EDIT_VIEW';

/** The name of a WLAN, who sees it, and whether the guests' one is on. */
@Component({
  selector: 'care-wlan-config',
  imports: [TrackerDirective, WlanChangeCardComponent, WlanConfigEditComponent, WlanConfigOverviewComponent],
  template: `
    @let isEditing = step() === 'EDIT_VIEW';
    <care-wlan-change-card
      texts="WLAN_CONFIG"
      [qoxTracker]="tracker"
      [walk]="walk"
      [isEditing]="isEditing"
      [isAwayFromHome]="homeNetwork.isShut()"
    >
      @if (isEditing) {
        <care-wlan-config-edit [wlan]="wlan()" (onSaveConfig)="onSaveConfig($event)" (onCloseConfig)="walk.close()" />
      } @else {
        <care-wlan-config-overview [wlan]="wlan()" (onStartConfigureWlan)="onStartConfigureWlan()" />
      }
    </care-wlan-change-card>
  `,
})
export class WlanConfigComponent {
  readonly wlan = input.required<Wlan>();
  readonly accountNumber = input.required<string>();
  readonly isUserInHomeNetwork = input<boolean>();
  readonly parentTrackingLocation = input<string>();
  readonly onWlanUpdated = output<void>();

  private readonly devices = inject(InternetDeviceService);

  protected readonly tracker = injectWlanTracker('tile-wlan-name', this.parentTrackingLocation);
  protected readonly homeNetwork = homeNetworkGate(this.isUserInHomeNetwork, () => this.tracker);
  protected readonly walk = cardWalk({
    subject: () => wlanSubject(this.accountNumber(), this.wlan()),
    rest: this.homeNetwork.rest,
  });
  protected readonly step = this.walk.ownStep<WlanConfigStep>('OVERVIEW');

  private readonly save = injectSaveToRouter({
    order: 'WLAN_CONFIG.ORDER',
    walk: this.walk,
    tracker: this.tracker,
    wlan: this.wlan,
    accountNumber: this.accountNumber,
    onSaved: () => this.onWlanUpdated.emit(),
  });

  protected onStartConfigureWlan(): void {
    if (this.homeNetwork.pass()) this.step.set('EDIT_VIEW');
  }

  protected onSaveConfig(update: WlanConfigUpdate): void {
    this.save((identifier) => this.devices.updateWlanConfig(update, identifier), withConfig(update));
  }
}

function withConfig({ ssid, broadcastEnabled, enabled }: WlanConfigUpdate): Change<Wlan> {
  const newStatus = enabled ? WlanStatus.ON : WlanStatus.OFF;
  return (wlan) => {
    const wlanStatus = enabled === wlan.enabled ? wlan.wlanStatus : newStatus;
    return { ...wlan, ssid, title: ssid, broadcastEnabled, enabled, wlanStatus };
  };
}
