/*
 * Puts the cards of the mail settings on one page and gives them their common data. The account is
 * injected once here and the tracking category is defined once, so that the cards need not fetch
 * either for themselves. Creating the page also reports the visit, and after the first rendering
 * the page change is announced to Adobe Target.
 */
import { afterNextRender, Component, inject } from '@angular/core';
import { SubpageComponent } from '@care-ui';
import { AdobeTargetService } from '@front-end-library';
import { MailAddressesComponent } from '../addresses/mail-addresses.component';
import { subpageMail } from '../subpage-mail';
import { injectMailAccount } from '../messaging-service/mail-account';
import { RestoreMailboxComponent } from '../restore/restore-mailbox.component';
import { MailTakeoverComponent } from '../takeover/mail-takeover.component';
import { injectTexts } from '../texts/texts';
import { DeleteMailboxComponent } from './delete/delete-mailbox.component';
import { MailSettingsRelatedTopicsComponent } from './mail-settings-related-topics.component';
import { SplitMailboxComponent } from './split-mailbox.component';
import { WebmailSettingsComponent } from './webmail-settings.component';

/** All cards show the same entry of the store, so what one of them changes reaches the others. */
@Component({
  selector: 'care-mail-settings-subpage',
  imports: [
    DeleteMailboxComponent,
    MailAddressesComponent,
    MailSettingsRelatedTopicsComponent,
    MailTakeoverComponent,
    RestoreMailboxComponent,
    SplitMailboxComponent,
    SubpageComponent,
    WebmailSettingsComponent,
  ],
  templateUrl: './mail-settings-subpage.component.html',
  styles: `
    care-webmail-settings {
      --height-to-come: 266px;
    }

    care-mail-addresses {
      --height-to-come: 300px;
    }
  `,
})
export class MailSettingsSubpageComponent {
  protected readonly t = injectTexts('SETTINGS_SUBPAGE');
  /**
   * Also the first part of the name announced below, 'e-mail-settings-subpage', so a change here
   * alters both.
   */
  protected readonly trackingCategory = 'e-mail-settings';
  /**
   * Must stay in a field initializer or the constructor, because subpageMail calls inject. It
   * tracks the page view at once.
   */
  protected readonly item = subpageMail('SETTINGS_SUBPAGE.NAVIGATION.TITLE', 'email/settings');
  protected readonly account = injectMailAccount();

  constructor() {
    // Injected outside the callback, which runs later and without an injection context.
    const adobeTargetService = inject(AdobeTargetService);
    // Waits until the page has been rendered, so that its elements exist by then. The callback
    // runs once, and not on a server.
    afterNextRender(() => adobeTargetService.triggerPageChange(`${this.trackingCategory}-subpage`));
  }
}
