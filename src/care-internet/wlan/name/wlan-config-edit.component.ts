import { _IdGenerator } from '@angular/cdk/a11y';
import { Component, computed, effect, inject, input, linkedSignal, output } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { getValidationClass } from '@care-core';
import { CloseIconComponent, CollapsibleHintComponent, SwitchComponent } from '@care-ui';
import { TrackerDirective, TrackingDirective } from '@front-end-library';
import { getWlanProfileIds, Wlan, WlanConfigUpdate } from '../../device/wlan';
import { injectTexts } from '../../texts/texts';
import { ssidValidator } from './ssid-validator';

@Component({
  selector: 'care-wlan-config-edit',
  imports: [CloseIconComponent, CollapsibleHintComponent, ReactiveFormsModule, SwitchComponent, TrackingDirective],
  templateUrl: './wlan-config-edit.component.html',
  styleUrl: './wlan-config-edit.component.scss',
})
export class WlanConfigEditComponent {
  readonly wlan = input.required<Wlan>();
  readonly onSaveConfig = output<WlanConfigUpdate>();
  readonly onCloseConfig = output<void>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;

  protected readonly t = injectTexts('WLAN_SUBPAGE');
  protected readonly getValidationClass = getValidationClass;
  /** Two WLANs may have the same name. */
  protected readonly formId = inject(_IdGenerator).getId('wlan-config-');
  protected readonly ssid = new FormControl('', { nonNullable: true, validators: ssidValidator });
  protected readonly form = new FormGroup({ ssid: this.ssid });
  protected readonly isVisible = linkedSignal(this.setting('broadcastEnabled'));
  /** Only the guests' WLAN has the switch. */
  protected readonly isEnabled = linkedSignal(this.setting('enabled'));

  constructor() {
    const ssid = this.setting('ssid');
    effect(() => this.ssid.setValue(ssid()));
  }

  protected saveConfig(): void {
    if (this.ssid.invalid) return;

    const update = {
      ssid: this.ssid.value,
      broadcastEnabled: this.isVisible(),
      enabled: this.isEnabled(),
      wlanProfileIds: getWlanProfileIds(this.wlan()),
    };
    this.tracker().track('save-button', getChanges(this.wlan(), update));
    this.onSaveConfig.emit(update);
  }

  /** A new answer of the router takes away what the customer entered only where the router's value has changed. */
  private setting<Name extends keyof Wlan>(name: Name) {
    return computed(() => this.wlan()[name]);
  }
}

function getChanges(wlan: Wlan, { ssid, broadcastEnabled, enabled }: WlanConfigUpdate): string {
  const changes = [
    `new-name:${ssid === wlan.ssid ? 'n' : 'y'}`,
    broadcastEnabled !== wlan.broadcastEnabled && `view-for-all:${broadcastEnabled ? 'on' : 'off'}`,
    enabled !== wlan.enabled && `activate:${enabled ? 'on' : 'off'}`,
  ];
  return changes.filter(Boolean).join();
}
