import { Component, input } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { MailLimitComponent } from '../mail-limit.component';
import { injectTexts } from '../texts/texts';
import { AddMailHost } from './add-mail-host';
import { NewAccountLinkComponent } from './new-account-link.component';

/** Why no mailbox was added: there is no room for another one, or something has failed. */
@Component({
  selector: 'care-add-mail-error',
  imports: [CARD_KIT, MailLimitComponent, NewAccountLinkComponent],
  template: `
    @if (adding().isFull()) {
      <care-mail-limit
        qoxTracking
        trackingMode="view"
        trackingLabel="no-more-mailbox-available"
        [message]="t('ERROR_MAX_MAILBOXES_REACHED')"
        (closed)="adding().closeAddMail()"
      >
        <care-new-account-link />
      </care-mail-limit>
    } @else {
      <care-card-error
        tracked
        [optionalHttpErrorResponse]="adding().httpErrorResponse()"
        [optionalProcessErrorMessage]="t('ERROR_MESSAGE')"
        (onClose)="adding().closeAddMail()"
      />
    }
  `,
  styles: ':host { display: block; }',
})
export class AddMailErrorComponent {
  readonly adding = input.required<AddMailHost>();

  protected readonly t = injectTexts('MAIL.ADD_MAIL');
}
