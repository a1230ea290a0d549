/*
 * Lets the customer choose a deleted mailbox and orders its return. The entry from the page feeds
 * the list of deleted addresses, and the walk decides which step is on show and holds the choice.
 * A successful order moves the address in the store, which renews the entry for those who follow
 * it. Leaving the card and finishing an order are reported to the parent through separate outputs.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { AriaCardLocation, CardState, CardWalk, escapeMarkup, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';
import { MailboxSelectComponent } from '../mailbox-select.component';
import { hasAddress, mailCardWalk } from '../messaging-service/mail-account';
import { MailStoreService } from '../messaging-service/mail-store.service';
import { MailService } from '../messaging-service/mail.service';
import { MailStateItem } from '../messaging-service/messaging-service.model';
import { injectTexts } from '../texts/texts';

/** Brings a deleted mailbox back, or explains why there is no room for it. */
@Component({
  selector: 'care-restore-mailbox',
  imports: [CARD_KIT, MailboxSelectComponent, TranslatePipe],
  templateUrl: './restore-mailbox.component.html',
  styles: `
    ul {
      overflow-wrap: anywhere;
    }

    .text-link {
      margin-block: -10px;
      text-align: start;
    }

    .to-mail {
      --button: var(--ok);
      --button-pressed: var(--ok);
    }
  `,
})
export class RestoreMailboxComponent {
  readonly messagingServiceItem = input<MailStateItem>();
  readonly accountNumber = input.required<string>();
  readonly trackingCategory = input.required<string>();
  readonly cardLocation = input.required<AriaCardLocation>();
  readonly showToMailButtonOnSuccess = input(false);
  readonly onMailboxRestored = output<void>();
  readonly onClose = output<void>();

  private readonly mailService = inject(MailService);
  private readonly urls = inject(MailUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly mailStoreService = inject(MailStoreService);

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.RESTORE_MAILBOX');
  protected readonly tracker = injectTracker('tile-restore-e-mail', this.trackingCategory);
  /**
   * The last argument tells if the chosen address has left the deleted list; without a choice it
   * is false. It reads fields that are declared further down, which works because the walk calls
   * it from an effect and not during construction.
   */
  protected readonly walk: CardWalk<undefined> = mailCardWalk(
    this.messagingServiceItem,
    CardState.PROCESS_START,
    () => !!this.selectedMailbox() && !hasAddress(this.deletedMailboxes(), this.selectedMailbox()),
  );

  protected readonly messagingService = computed(() => this.messagingServiceItem()?.messagingService);
  protected readonly deletedMailboxes = computed(() => this.messagingService()?.deletedMailboxes ?? []);
  /**
   * The choice belongs to the walk and is dropped when the card returns to its start. The walk
   * must therefore be declared above this line.
   */
  protected readonly selectedMailbox = this.walk.ownStep<string | undefined>(undefined);
  private readonly hasTriedNext = this.walk.ownStep(false);

  protected readonly startMessage = computed(() => {
    const numberOfDeletedMailboxes = this.deletedMailboxes().length;
    return this.t(numberOfDeletedMailboxes === 1 ? 'DESCRIPTION_START' : 'DESCRIPTION_START_PLURAL', {
      numberOfDeletedMailboxes,
    });
  });
  /**
   * Silent until the customer has pressed Next once, and gone again as soon as an address is
   * chosen.
   */
  protected readonly selectedMailErrorMessage = computed(() =>
    this.hasTriedNext() && !this.selectedMailbox() ? this.t('ERROR.NO_EMAIL_SELECTED') : undefined,
  );
  /**
   * Escaped, so that characters with a meaning in markup show up as plain text within the
   * translated sentence.
   */
  protected readonly successMessage = computed(() =>
    this.t('CONFIRMATION.SUCCESS', { emailAddress: escapeMarkup(this.selectedMailbox() ?? '') }),
  );

  protected goToConfirm(): void {
    // Account, service id and address are read once, before the order. Inputs that change while it
    // runs cannot send or move something else.
    const accountNumber = this.accountNumber();
    const msgCfsId = this.messagingService()?.msgCfsId;
    const address = this.selectedMailbox();
    // Must come before the return below, or a press without a choice would show no message.
    this.hasTriedNext.set(true);
    if (!msgCfsId || !address) return;

    this.walk.order({
      title: this.t('ORDER'),
      // The store is told only after the back end has accepted, so a failed order moves nothing.
      // The move also takes the address off the deleted list, and that keeps the success message:
      // the walk withdraws it once the address is there again.
      send: () =>
        this.mailService
          .restoreMailbox(msgCfsId, address)
          .pipe(tap(() => this.mailStoreService.moveMailbox(accountNumber, address, 'mailboxes'))),
      done: () => this.onMailboxRestored.emit(),
      failed: () => this.tracker.track('view', 'no-success'),
    });
  }

  protected handleBuyServicePackage(): void {
    this.windowRef.secureOpen(this.urls.createServicePackageUrl(), '_blank');
  }

  /**
   * For the customer's own way out. When a new entry sends the walk back, it does so directly and
   * onClose stays silent.
   */
  protected close(): void {
    this.walk.close();
    this.onClose.emit();
  }
}
