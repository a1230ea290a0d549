import { Component, computed, ElementRef, input, output, viewChild } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { AriaCardLocation, cardFlip, injectTracker } from '@front-end-library';
import { AddMailErrorComponent } from '../add-mail/add-mail-error.component';
import { addMailHost } from '../add-mail/add-mail-host';
import { AddMailComponent } from '../add-mail/add-mail.component';
import { MailStateItem } from '../messaging-service/messaging-service.model';
import { injectTexts } from '../texts/texts';

/** The mailboxes in use and the free ones. Another one is added right here. */
@Component({
  selector: 'care-mail-addresses',
  imports: [AddMailComponent, AddMailErrorComponent, CARD_KIT],
  templateUrl: './mail-addresses.component.html',
  styleUrl: './mail-addresses.component.scss',
})
export class MailAddressesComponent {
  readonly mailStateItem = input<MailStateItem>();
  readonly accountNumber = input.required<string>();
  readonly cardLocation = input.required<AriaCardLocation>();
  readonly trackingCategory = input.required<string>();
  readonly mailAdressesTitle = input.required<string>();
  /** The card is back at its list, whether or not a mailbox was added. */
  readonly onMailAdded = output<void>();

  private readonly startControl = viewChild<ElementRef<HTMLElement>>('start');

  protected readonly t = injectTexts('MAIL');
  protected readonly tracker = injectTracker('tile-e-email-addresses', this.trackingCategory);
  protected readonly adding = addMailHost(this.mailStateItem, this.startControl, this.onMailAdded);
  protected readonly isInHub = computed(() => this.cardLocation() === 'HUB');
  protected readonly flip = cardFlip(this.adding.walk);

  protected readonly availableMailboxes = computed(() => {
    const { maxMailboxes = 0, mailboxes } = this.adding.messagingService() ?? {};
    return Array.from({ length: maxMailboxes - (mailboxes?.length ?? 0) });
  });
}
