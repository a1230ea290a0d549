/*
 * Advertises the app with its icon and a list of features, and opens the store that suits the
 * device. The texts come from the translations and the store addresses from the environment, so
 * neither is fixed in the code. The device is looked at only when the button is clicked.
 */
import { Component, inject } from '@angular/core';
import { environment } from '@app-shell';
import { CARD_KIT } from '@care-ui';
import { UserAgentService, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to the operator's app that measures the speed on a phone. */
@Component({
  selector: 'care-home-app',
  imports: [CARD_KIT],
  template: `
    <qox-card doubleHeight>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <div card-content class="stack">
        <div class="app">
          <img src="assets/care-internet/icons/internet-speed/home_app_icon.png" alt="" width="48" height="48" />
          <div>
            <strong>{{ t('TITLE') }}</strong>
            <p>{{ t('SUBTITLE') }}</p>
          </div>
        </div>
        <p>{{ t('DESCRIPTION') }}</p>
        <ul class="bullet-list">
          <li>{{ t('FEATURE_1') }}</li>
          <li>{{ t('FEATURE_2') }}</li>
          <li>{{ t('FEATURE_3') }}</li>
        </ul>
      </div>
      <qox-card-button button-section [buttonText]="t('BUTTON')" (onButtonClick)="toHomeApp()" />
    </qox-card>
  `,
  styles: `
    .app {
      display: flex;
      align-items: center;
      gap: var(--space-4);
    }
  `,
})
export class HomeAppComponent {
  private readonly userAgent = inject(UserAgentService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.HOME_APP');

  /**
   * The only distinction is iOS or not: everything that isn't an iOS device goes to Google Play.
   * The App Store replaces the current page, whereas Google Play opens in a new tab and leaves
   * this page standing.
   */
  protected toHomeApp(): void {
    const { appStore, googlePlay } = environment.sites.homeApp;
    if (this.userAgent.isIosDevice()) this.windowRef.secureOpen(appStore, '_self');
    else this.windowRef.secureOpen(googlePlay, '_blank');
  }
}
