import { Component, input } from '@angular/core';
import { CollapsibleComponent } from '@care-ui';
import { TrackerDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { injectWlanTracker } from '../wlan-tracker';
import { RouterPortalCardComponent } from './router-portal-card.component';

@Component({
  selector: 'care-router-settings',
  imports: [CollapsibleComponent, RouterPortalCardComponent, TrackerDirective, TranslatePipe],
  template: `
    <care-router-portal-card
      trackingLabel="to-router-settings"
      [qoxTracker]="tracker"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('ROUTER_MENU')"
      [isUserInHomeNetwork]="isUserInHomeNetwork()"
      [isSsoLoginCapable]="isSsoLoginCapable()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-collapsible
        trackingLabel="more-information"
        [trackingLocation]="tracker.location()"
        [trackingProductCategory]="tracker.category()"
      >
        <span collapsible-title>{{ 'COMMON.FURTHER_INFORMATION' | translate }}</span>
        <ul collapsible-content class="bullet-list">
          <li>{{ t('FURTHER_INFORMATION.WLAN_OPERATING_TIME') }}</li>
          <li>{{ t('FURTHER_INFORMATION.CHILD_PROTECTION') }}</li>
          <li>{{ t('FURTHER_INFORMATION.OVERVIEW_HOME_NETWORK') }}</li>
          <li>{{ t('FURTHER_INFORMATION.EXECUTE_SPEEDTEST') }}</li>
        </ul>
      </care-collapsible>
    </care-router-portal-card>
  `,
})
export class RouterSettingsComponent {
  readonly isUserInHomeNetwork = input<boolean>();
  readonly isSsoLoginCapable = input(false);
  readonly parentTrackingLocation = input<string>();

  protected readonly t = injectTexts('WLAN_SUBPAGE.ROUTER_SETTINGS');
  protected readonly tracker = injectWlanTracker('tile-router-settings', this.parentTrackingLocation);
}
