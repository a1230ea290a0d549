/*
 * Confirms the deletion and offers one link for the use that the address had. The parent passes in
 * the address and the most important use, and both texts and link are derived from them. A table
 * gives each use its label and target: either the login section of the profile or a deep link with
 * a use case. Without a use there is no follow-up.
 */
import { Component, computed, input, output } from '@angular/core';
import { RouterLink } from '@angular/router';
import { CustomerProfileAccordion } from '@care-core';
import { CardProcessStateComponent, DeepLinkUseCase, escapeMarkup, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { FollowUpUsage, MailboxUsage, usages } from './mailbox-usage';

const login = CustomerProfileAccordion.LOGIN_AND_PASSWORD;
/**
 * Shared by recovery and user name, as both are changed in the same section.
 */
const toLogin = { path: '/myprofile', query: { accordion: login, openAccordion: login } };
const toUseCase = (useCase: DeepLinkUseCase) => ({ path: '/d', query: { useCase } });

/**
 * Each FollowUpUsage needs an entry, or the lookup in followUp no longer compiles. Billing, for
 * example, becomes the path '/d' with MANAGE_BILLING_PROFILE as useCase.
 */
const followUps = {
  [MailboxUsage.EMAIL_FOR_RECOVERY]: { label: 'success-no-reset-pw', ...toLogin },
  [MailboxUsage.EMAIL_AS_CONTACT]: {
    label: 'success-no-contact',
    ...toUseCase(DeepLinkUseCase.CHANGE_CONTACT_DETAILS),
  },
  [MailboxUsage.EMAIL_FOR_BILLING]: {
    label: 'success-no-e-mail-invoice',
    ...toUseCase(DeepLinkUseCase.MANAGE_BILLING_PROFILE),
  },
  [MailboxUsage.EMAIL_AS_USERNAME]: { label: 'success-un-still-valid', ...toLogin },
};

/** Says that the address is gone, and leads to where another one has to take its place. */
@Component({
  selector: 'care-delete-mailbox-success',
  imports: [CardProcessStateComponent, RouterLink, TrackingDirective],
  templateUrl: './delete-mailbox-success.component.html',
  styles: ':host { overflow-wrap: anywhere; }',
})
export class DeleteMailboxSuccessComponent {
  readonly selectedMailbox = input.required<string>();
  readonly mailboxUsage = input<FollowUpUsage>();
  readonly onClose = output<void>();

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.DELETE_MAILBOX');
  /**
   * The address is escaped before it goes into the text, so that a character such as < in it is
   * not read as markup.
   */
  protected readonly message = computed(() =>
    this.t('CONFIRMATION.SUCCESS', { emailAddress: escapeMarkup(this.selectedMailbox()) }),
  );
  protected readonly followUp = computed(() => {
    const usage = this.mailboxUsage();
    // The check for a missing use relies on NONE, the 0 of the enum, being excluded by the type:
    // the other uses are 1 to 4 and therefore truthy.
    return usage && { name: usages[usage].name, ...followUps[usage] };
  });
}
