import { Component, computed, ElementRef, input, output, viewChild } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { AddMailErrorComponent } from '../add-mail/add-mail-error.component';
import { addMailHost } from '../add-mail/add-mail-host';
import { AddMailComponent } from '../add-mail/add-mail.component';
import { MailStateItem } from '../messaging-service/messaging-service.model';
import { injectTexts } from '../texts/texts';

/** Creates the first mailbox of an account. */
@Component({
  selector: 'care-first-mail',
  imports: [AddMailComponent, AddMailErrorComponent, CARD_KIT],
  templateUrl: './first-mail.component.html',
  styles: `
    .button {
      margin-top: var(--space-5);
    }
  `,
  host: { '[hidden]': '!isWanted()' },
})
export class FirstMailComponent {
  readonly mailStateItem = input<MailStateItem>();
  readonly trackingCategory = input.required<string>();
  /** The card is back at its start, whether or not a mailbox was added. */
  readonly onMailAdded = output<void>();

  private readonly startControl = viewChild<ElementRef<HTMLElement>>('start');

  protected readonly t = injectTexts('MAIL_HUB.NO_ADDRESSES.ADD_MAIL');
  protected readonly tracker = injectTracker('tile-opening-e-mail-address', this.trackingCategory);
  protected readonly adding = addMailHost(this.mailStateItem, this.startControl, this.onMailAdded);
  /** The card beside it may have brought a deleted mailbox back, and still tells of it. */
  protected readonly isWanted = computed(
    () => this.adding.isAdding() || !this.adding.messagingService()?.mailboxes?.length,
  );
}
