/*
 * Offers push notifications with two buttons, each of which sends one action to the native app
 * over the bridge. The component neither navigates nor reads an answer, so what happens after a
 * press is decided outside it.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { PicturePageComponent } from '../picture-page/picture-page.component';

@Component({
  selector: 'kiv-onboarding-push-notifications',
  imports: [PicturePageComponent, TranslatePipe],
  template: `
    <kiv-picture-page
      [heading]="'PUSH_NOTIFICATIONS_ONBOARDING.TITLE' | translate"
      [text]="'PUSH_NOTIFICATIONS_ONBOARDING.TEXT' | translate"
    >
      <img picture src="assets/img/onboarding/push.svg" alt="" />
      <button class="button" type="button" (click)="activatePushNotifications()">
        {{ 'PUSH_NOTIFICATIONS_ONBOARDING.ACTIVATE' | translate }}
      </button>
      <button class="button button--link button--grey" type="button" (click)="closeOnboarding()">
        {{ 'PUSH_NOTIFICATIONS_ONBOARDING.ACTIVATE_LATER' | translate }}
      </button>
    </kiv-picture-page>
  `,
})
export class PushNotificationsOnboardingComponent {
  private readonly nativeBridge = inject(NativeBridgeService);

  /**
   * Sends this one action and doesn't call `closeOnboarding` as well; the outcome of the
   * activation isn't looked at here.
   */
  protected activatePushNotifications(): void {
    this.nativeBridge.call(NativeAction.ACTIVATE_PUSH_NOTIFICATIONS);
  }

  /**
   * The same action with which `OnboardingSliderComponent` ends while its constant leaves out the
   * offer of push notifications.
   */
  protected closeOnboarding(): void {
    this.nativeBridge.call(NativeAction.CLOSE_ONBOARDING);
  }
}
