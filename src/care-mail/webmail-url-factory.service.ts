import { inject, Injectable } from '@angular/core';
import { EXTERNAL_SITES, injectLanguage } from '@care-core';
import { injectTexts } from './texts/texts';

const locales = { de: 'de_DE', en: 'en_US', fr: 'fr_FR', it: 'it_IT' };

/** Pages about e-mail outside the customer portal, in the customer's language. */
@Injectable({ providedIn: 'root' })
export class WebmailUrlFactoryService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly language = injectLanguage();
  private readonly t = injectTexts();

  readonly getWebmailUrl = () => `${this.sites.mail.portal}/${this.language()}/email`;
  readonly getWebmailPasswordResetUrl = () =>
    `${this.sites.mail.webmail}/mail/index-rui.jsp?locale=${this.getLocale()}#app/settings`;
  readonly getSetupGuideUrl = () => `${this.sites.mail.guide}/guide/#preset=res-portal&lang=${this.language()}`;

  readonly getNewAccountUrl = () => this.t('MAIL.ADD_MAIL.NEW_MAIL.NEW_ACCOUNT.URL');
  readonly getWebmailHelpUrl = () => this.t('HELP_SUBPAGE.RELATED_TOPICS.WEBMAIL.URL');
  readonly getCommunityUrl = () => this.t('HELP_SUBPAGE.RELATED_TOPICS.COMMUNITY.URL');

  private getLocale(): string {
    return locales[this.language()];
  }
}
