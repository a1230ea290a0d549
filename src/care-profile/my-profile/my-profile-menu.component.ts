/*
 * Lists the profile sections as links, or offers a step-up box as long as regLevelAbove24 is not
 * true. One observable of the user store serves both purposes: as a signal it picks the view, and
 * its first value starts the check for a deep link. That check navigates to the same URLs as the
 * rows of the menu.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router, RouterLink } from '@angular/router';
import { MenuRowComponent } from '@app-shell';
import { CustomerProfileAccordion, UserStoreService } from '@care-core';
import { StepUpBoxComponent } from '@care-ui';
import { IconName } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { take } from 'rxjs';

interface MyProfileMenuItem {
  title: string;
  subTitle: string;
  url: string;
  icon: IconName;
}

/**
 * The last part has to be a child path of the settings route, which is built from the same
 * CustomerProfileAccordion values.
 */
const urlOf = (section: string) => `/myprofile/settings/${section}`;

/**
 * The key names the texts, its value the path: PAYMENT reads PROFILE.PAYMENT.TITLE, but links to
 * whatever CustomerProfileAccordion.PAYMENT holds.
 */
const menuItem = (section: keyof typeof CustomerProfileAccordion, icon: IconName): MyProfileMenuItem => ({
  title: `PROFILE.${section}.TITLE`,
  subTitle: `PROFILE.${section}.SUBTITLE`,
  url: urlOf(CustomerProfileAccordion[section]),
  icon,
});

/** The sections of the profile, for those whose identity is checked. A deep link passes through to its section. */
@Component({
  selector: 'care-my-profile-menu',
  imports: [MenuRowComponent, RouterLink, StepUpBoxComponent, TranslatePipe],
  template: `
    @if (regLevelAbove24()) {
      <div class="sheets column">
        <div class="sheet">
          @for (item of items; track item.url) {
            <a
              kivMenuRow
              [icon]="item.icon"
              [label]="item.title | translate"
              [subtitle]="item.subTitle | translate"
              [routerLink]="item.url"
            ></a>
          }
        </div>
      </div>
    } @else {
      <div class="page container">
        <care-step-up-box class="column" [messageText]="'PROFILE.STEP_UP.TEXT' | translate" />
      </div>
    }
  `,
})
export class MyProfileMenuComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly isRegLevelAbove24 = inject(UserStoreService).selectIsRegLevelAbove24();

  protected readonly regLevelAbove24 = toSignal(this.isRegLevelAbove24);
  protected readonly items = [
    menuItem('PERSONAL_DATA', 'icon-account'),
    menuItem('ADDRESSES', 'icon-home'),
    menuItem('PAYMENT', 'icon-bill'),
    menuItem('LOGIN_AND_PASSWORD', 'icon-lock'),
    menuItem('PERMISSIONS', 'icon-group'),
    menuItem('DATA_PROTECTION', 'icon-security'),
  ];

  /**
   * Without an argument takeUntilDestroyed needs an injection context, so the subscription belongs
   * in the constructor. Because of take(1), a later change of the level does not navigate again.
   */
  constructor() {
    this.isRegLevelAbove24.pipe(take(1), takeUntilDestroyed()).subscribe(() => this.checkDeepLinkCall());
  }

  private checkDeepLinkCall(): void {
    const { queryParams } = this.route.snapshot;
    // Only a known section counts. With a missing or unknown parameter the menu stays.
    const section = Object.values(CustomerProfileAccordion).find((section) => section === queryParams['accordion']);
    // The address bar keeps the deep link, and the section receives its query parameters.
    if (section) void this.router.navigate([urlOf(section)], { queryParams, skipLocationChange: true });
  }
}
