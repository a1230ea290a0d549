import { Component, input, output } from '@angular/core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { Wlan } from '../../device/wlan';
import { injectTexts } from '../../texts/texts';
import { WlanNameComponent } from '../wlan-name.component';

@Component({
  selector: 'care-wlan-config-overview',
  imports: [CardButtonComponent, TrackingDirective, WlanNameComponent],
  template: `
    <div class="stack">
      <p>{{ t('DESCRIPTION_TEXT') }}</p>
      <ul class="bullet-list">
        <li><care-wlan-name [ssid]="wlan().ssid" /></li>
        <li>{{ t('VISIBILITY') }}</li>
        @if (wlan().guest) {
          <li>{{ t('TURN_ON_OFF_GUEST') }}</li>
        }
      </ul>
      <qox-card-button
        qoxTracking
        trackingLabel="manage-settings"
        [buttonText]="t('CONFIGURE_SETTINGS')"
        (onButtonClick)="onStartConfigureWlan.emit()"
      />
    </div>
  `,
  styles: ':host { display: block; }',
})
export class WlanConfigOverviewComponent {
  readonly wlan = input.required<Wlan>();
  readonly onStartConfigureWlan = output<void>();

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_CONFIG');
}
