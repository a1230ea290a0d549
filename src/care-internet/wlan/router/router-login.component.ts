/*
 * Wraps the shared portal card with the texts and tracking for resetting the router password. The
 * home network state and the login capability are passed on unchanged, so the card decides how to
 * open the router's page.
 */
import { Component, input } from '@angular/core';
import { TrackerDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { injectWlanTracker } from '../wlan-tracker';
import { RouterPortalCardComponent } from './router-portal-card.component';

@Component({
  selector: 'care-router-login',
  imports: [RouterPortalCardComponent, TrackerDirective],
  template: `
    <care-router-portal-card
      trackingLabel="reset-password"
      [qoxTracker]="tracker"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('RESET_PASSWORD')"
      [isUserInHomeNetwork]="isUserInHomeNetwork()"
      [isSsoLoginCapable]="isSsoLoginCapable()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-router-portal-card>
  `,
})
export class RouterLoginComponent {
  readonly isUserInHomeNetwork = input<boolean>();
  readonly isSsoLoginCapable = input(false);
  readonly parentTrackingLocation = input<string>();

  protected readonly t = injectTexts('WLAN_SUBPAGE.ROUTER_LOGIN');
  /**
   * Gets the input as a signal, because its value isn't set yet at this point.
   */
  protected readonly tracker = injectWlanTracker('tile-router-login', this.parentTrackingLocation);
}
