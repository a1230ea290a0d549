/*
 * Gives the link list of the mail hub its addresses, texts and tracker. Two address factories
 * build the links, and the survey link is taken from the configured external sites.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, EXTERNAL_SITES, injectLanguage, MailUrlFactoryService } from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker, TrackerDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-mail-hub-links',
  imports: [LinkComponent, TrackerDirective],
  templateUrl: './mail-hub-links.component.html',
})
export class MailHubLinksComponent {
  /** The service is a subscription of its own, not part of a bundle. */
  readonly isPStack = input.required<boolean>();
  readonly messagingServiceId = input.required<string>();

  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly mailUrls = inject(MailUrlFactoryService);

  protected readonly t = injectTexts('MAIL_HUB.LINKLIST');
  protected readonly tracker = injectTracker('hub-navigation', 'e-mail-hub');
  protected readonly language = injectLanguage();
  protected readonly survey = inject(EXTERNAL_SITES).mail.survey;
  /**
   * The settings and help addresses carry the service id, so they are built again when the parent
   * passes in another one. The package address takes no id and is the same for each service.
   */
  protected readonly links = computed(() => ({
    mailSettings: this.urls.getMailSettingsSubpageUrl(this.messagingServiceId()),
    abo: this.mailUrls.createServicePackageUrl(),
    mailHelp: this.urls.getMailHelpSubpageUrl(this.messagingServiceId()),
  }));
}
