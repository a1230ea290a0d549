/*
 * Prepares the entries of the settings menu for its template and handles the log-out. Login state
 * and environment are read once at creation, whereas the customer and the mobile number arrive
 * later as signals. `settings` puts these together and keeps only the rows that may be shown.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RouterLink } from '@angular/router';
import { CustomerStoreService } from '@care-core';
import { VynIcon } from '@design-system';
import { SystemEnvironmentService } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { AuthService } from '../auth/auth.service';
import { MenuRowComponent } from '../menu/menu-row.component';
import { MainNumberService } from '../settings/main-number.service';

/** The customer's profile page; for those who aren't logged in only the settings of the app. */
@Component({
  selector: 'kiv-settings-menu',
  imports: [MenuRowComponent, RouterLink, TranslatePipe, VynIcon],
  templateUrl: './settings-menu.component.html',
  styleUrl: './settings-menu.component.scss',
})
export class SettingsMenuComponent {
  private readonly authService = inject(AuthService);
  private readonly isTestEnvironment = !inject(SystemEnvironmentService).isProductionEnvironment();
  /**
   * Undefined until the service answers, which hides the row just as false does; it appears when a
   * number is found.
   */
  private readonly hasMobileNumber = toSignal(inject(MainNumberService).hasMobileNumber());

  /** Read once, so that the page doesn't change while it slides away after the log-out. */
  protected readonly isLoggedIn = this.authService.isLoggedIn();
  protected readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());

  /**
   * These links start with `../` since the pages lie beside the app settings, while those in
   * `settings` lie below.
   */
  protected readonly quickLinks = [
    {
      icon: 'icon-account',
      title: 'PROFILE.PROFILE_SETTINGS.TITLE',
      subtitle: 'PROFILE.PROFILE_SETTINGS.SUBTITLE',
      link: '../myprofile',
    },
    {
      icon: 'icon-backup',
      title: 'PROFILE.ACTIVITIES_DOCUMENTS.TITLE',
      subtitle: 'PROFILE.ACTIVITIES_DOCUMENTS.SUBTITLE',
      link: '../activities',
    },
  ] as const;

  /**
   * Computed anew when `hasMobileNumber` changes. Logged out in production, only language, apps
   * and imprint remain.
   */
  protected readonly settings = computed(() =>
    (
      [
        {
          icon: 'icon-smartphone',
          title: 'TITLES.MAIN_NUMBER',
          link: 'main-number',
          show: this.isLoggedIn && this.hasMobileNumber(),
        },
        { icon: 'icon-translation', title: 'TITLES.LANGUAGE', link: 'language', show: true },
        { icon: 'icon-applications', title: 'TITLES.TARVELO_APPS', link: 'tarvelo-apps', show: true },
        { icon: 'icon-document', title: 'TITLES.IMPRINT', link: 'imprint', show: true },
        { icon: 'icon-bug', title: 'TITLES.DEV_MENU', link: 'devmenu', show: this.isTestEnvironment },
      ] as const
    ).filter(({ show }) => show),
  );

  protected logout(): void {
    // Asks the service, because the page's own `isLoggedIn` stays true after the log-out. A second
    // tap while the page slides away would otherwise go back one page too many.
    if (this.authService.isLoggedIn()) this.authService.logout();
  }
}
