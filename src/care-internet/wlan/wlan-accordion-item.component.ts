import { Component, computed, input, viewChild } from '@angular/core';
import { AccordionComponent, injectIsPhoneView } from '@care-ui';
import { Router } from '../device/router';
import { Wlan } from '../device/wlan';
import { InternetReindeerComponent } from '../hub/internet-reindeer.component';
import { injectTexts } from '../texts/texts';
import { WlanConfigComponent } from './name/wlan-config.component';
import { WlanPasswordShowComponent } from './password/wlan-password-show.component';
import { WlanPasswordComponent } from './password/wlan-password.component';
import { WlanStatusComponent } from './wlan-status.component';

/** One WLAN with its three cards. */
@Component({
  selector: 'care-wlan-accordion-item',
  imports: [
    AccordionComponent,
    InternetReindeerComponent,
    WlanConfigComponent,
    WlanPasswordComponent,
    WlanPasswordShowComponent,
    WlanStatusComponent,
  ],
  templateUrl: './wlan-accordion-item.component.html',
  styles: 'care-internet-reindeer { display: contents; }',
})
export class WlanAccordionItemComponent {
  readonly wlan = input.required<Wlan>();
  /** All WLANs of the router; this one has the place `index` among them. */
  readonly wlans = input.required<Wlan[]>();
  readonly index = input.required<number>();
  readonly accountNumber = input.required<string>();
  readonly router = input<Router>();
  readonly isUserInHomeNetwork = input<boolean>();
  /** If so, a missing status is not on its way any more. */
  readonly hasLiveLoadFailed = input<boolean>();
  readonly wlanInformationOpen = input(false);

  private readonly t = injectTexts('WLAN_SUBPAGE');
  private readonly isPhoneView = injectIsPhoneView();
  private readonly passwordCard = viewChild.required(WlanPasswordShowComponent);
  private readonly number = computed(() => this.index() + 1);
  private readonly wlansBefore = computed(() => this.wlans().slice(0, this.index()));

  /** Where the guests have two WLANs, the second one is named by its number. */
  protected readonly accordionId = computed(() => {
    const isFirstForGuests = this.wlan().guest && !this.wlansBefore().some(({ guest }) => guest);
    return `wlan-${isFirstForGuests ? 'guest' : this.number()}`;
  });
  protected readonly trackingLabel = computed(() => (this.wlan().guest ? 'guest-wlan' : `wlan-${this.number()}`));
  protected readonly trackingLocation = computed(() => `accordion-${this.trackingLabel()}`);
  protected readonly isExpanded = computed(() => !this.index() && !this.isPhoneView() && this.wlanInformationOpen());
  protected readonly title = computed(() => {
    const { guest, title } = this.wlan();
    return `${guest ? this.t('WLAN_PREFIX_GUEST') : `${this.t('WLAN_PREFIX')} ${this.number()}`}: ${title}`;
  });

  protected onWlanChanged(): void {
    this.passwordCard().forgetPassword();
  }
}
