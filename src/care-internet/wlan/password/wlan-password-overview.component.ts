/*
 * Names the WLAN whose password can be changed and passes a press of the button on to the parent,
 * which decides whether editing may start.
 */
import { Component, input, output } from '@angular/core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { Wlan } from '../../device/wlan';
import { injectTexts } from '../../texts/texts';
import { WlanNameComponent } from '../wlan-name.component';

@Component({
  selector: 'care-wlan-password-overview',
  imports: [CardButtonComponent, TrackingDirective, WlanNameComponent],
  template: `
    <div class="stack">
      <p>{{ t('DESCRIPTION_TEXT') }}</p>
      <ul class="bullet-list">
        <li><care-wlan-name [ssid]="wlan().ssid" /></li>
      </ul>
      <qox-card-button
        qoxTracking
        trackingLabel="password-change"
        [buttonText]="t('BUTTON_CHANGE_PASSWORD')"
        (onButtonClick)="onStartChangePassword.emit()"
      />
    </div>
  `,
  styles: ':host { display: block; }',
})
export class WlanPasswordOverviewComponent {
  readonly wlan = input.required<Wlan>();
  /**
   * Carries no data, since the parent that bound the WLAN already knows which one is meant.
   * Nothing changes in this component after the press.
   */
  readonly onStartChangePassword = output<void>();

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_PASSWORD');
}
