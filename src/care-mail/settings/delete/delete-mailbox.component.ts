/*
 * Leads the customer through the deletion of a mailbox: start, choice, confirmation, order and
 * result. The walk holds the current step, and the values made with ownStep belong to it. Choosing
 * an address starts the look-up of its uses, whose result opens the confirmation; confirming sends
 * the order and then moves the mailbox within the store. The list of mailboxes comes from the
 * entry passed in, so a change made by another card arrives here too. When the last mailbox is
 * gone, the page is left.
 */
import { Component, computed, effect, inject, input, output, untracked } from '@angular/core';
import { PageHistoryService } from '@app-shell';
import { CARD_KIT } from '@care-ui';
import { cardFlip, CardState, CardWalk, injectTracker } from '@front-end-library';
import { tap } from 'rxjs';
import { hasAddress, mailCardWalk } from '../../messaging-service/mail-account';
import { MailStoreService } from '../../messaging-service/mail-store.service';
import { MailService } from '../../messaging-service/mail.service';
import { MailStateItem } from '../../messaging-service/messaging-service.model';
import { injectTexts } from '../../texts/texts';
import { DeleteMailboxCheckComponent } from './delete-mailbox-check.component';
import { DeleteMailboxChooseComponent } from './delete-mailbox-choose.component';
import { DeleteMailboxStartComponent } from './delete-mailbox-start.component';
import { DeleteMailboxSuccessComponent } from './delete-mailbox-success.component';
import { FollowUpUsage, MailboxUsage, usages } from './mailbox-usage';
import { MailboxUsageService } from './mailbox-usage.service';

/** Deletes a mailbox, once the customer has confirmed everything that its address is needed for. */
@Component({
  selector: 'care-delete-mailbox',
  imports: [
    CARD_KIT,
    DeleteMailboxCheckComponent,
    DeleteMailboxChooseComponent,
    DeleteMailboxStartComponent,
    DeleteMailboxSuccessComponent,
  ],
  templateUrl: './delete-mailbox.component.html',
  styles: `
    /* A card that has turned is a layer of its own, and its open list of addresses must lie over the next card. */
    :host(:focus-within) {
      z-index: 1;
    }
  `,
})
export class DeleteMailboxComponent {
  readonly messagingServiceItem = input<MailStateItem>();
  readonly trackingCategory = input.required<string>();
  readonly onLoadErrorClosed = output<void>();

  private readonly mailService = inject(MailService);
  private readonly mailboxUsageService = inject(MailboxUsageService);
  private readonly mailStoreService = inject(MailStoreService);

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.DELETE_MAILBOX');
  protected readonly tracker = injectTracker('tile-delete-e-mail-address', this.trackingCategory);
  /**
   * The condition holds when an address was chosen and is missing from a list that still has
   * others. It is passed as a function because the fields it reads are set up further down,
   * selectedMailbox even from this walk. That circle is also why the type is written out.
   */
  protected readonly walk: CardWalk<undefined> = mailCardWalk(
    this.messagingServiceItem,
    CardState.PROCESS_START,
    () => !!this.selectedMailbox() && !this.isEmpty() && !hasAddress(this.mailboxes(), this.selectedMailbox()),
  );

  private readonly messagingService = computed(() => this.messagingServiceItem()?.messagingService);
  protected readonly mailboxes = computed(() => this.messagingService()?.mailboxes ?? []);
  /**
   * A service has to be there: while the entry is loading, mailboxes is empty as well, and the
   * page would be left too early.
   */
  private readonly isEmpty = computed(() => !!this.messagingService() && !this.mailboxes().length);
  protected readonly selectedMailbox = this.walk.ownStep('');
  /** Empty while the uses are looked up. */
  protected readonly checksToShow = this.walk.ownStep<MailboxUsage[]>([]);
  protected readonly mailboxUsage = this.walk.ownStep<FollowUpUsage | undefined>(undefined);
  protected readonly flip = cardFlip(this.walk);

  constructor() {
    const history = inject(PageHistoryService);
    effect(() => {
      // Without untracked, signals that are read during the navigation would become triggers of
      // this effect.
      if (this.isEmpty()) untracked(() => history.returnTo('/products/mail'));
    });
  }

  protected start(): void {
    this.tracker.track('button', 'delete-address');
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected cancel(): void {
    this.tracker.track('close', 'e-mail-selection');
    this.walk.close();
  }

  /**
   * Takes the chosen address to the confirmation step. The uses of an earlier choice are cleared
   * first, so that they cannot stand beside the new address while the look-up runs.
   */
  protected check(address: string): void {
    this.selectedMailbox.set(address);
    this.checksToShow.set([]);
    this.flip.over();
    this.walk.ask({
      send: () => this.mailboxUsageService.findUsages(address),
      // The list holds at least NONE, so there is a box to tick in any case. The events follow the
      // order in which the service lists the uses; the check component sorts them for display.
      done: (found) => {
        found.forEach((usage) => this.tracker.track('view', `checkbox-${usages[usage].suffix}`));
        this.checksToShow.set(found);
        this.walk.goTo(CardState.PROCESS_CHECK);
      },
    });
  }

  protected back(): void {
    this.flip.back();
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  /**
   * Orders the deletion with the use that the check step has emitted. Without an account number or
   * a service id nothing is sent and the step does not change.
   */
  protected delete(usage: FollowUpUsage | undefined): void {
    const { accountNumber, messagingService } = this.messagingServiceItem() ?? {};
    const msgCfsId = messagingService?.msgCfsId;
    const address = this.selectedMailbox();
    if (!accountNumber || !msgCfsId) return;

    // Kept now, because the success step needs it to choose its link.
    this.mailboxUsage.set(usage);
    this.walk.order({
      title: `${this.t('INFORMATION.ORDER.TYPE')} – ${address}`,
      // The store is updated as part of the request, before the result reaches the walk. A failed
      // request leaves the mailbox where it is.
      send: () =>
        this.mailService
          .deleteMailbox(msgCfsId, address)
          .pipe(tap(() => this.mailStoreService.moveMailbox(accountNumber, address, 'deletedMailboxes'))),
      done: () => {
        if (this.isLastMailbox(address)) this.waitForHub();
      },
      failed: () => this.tracker.track('view', 'no-success'),
    });
  }

  protected closeError(): void {
    // The parent is told just about an error in loading; other errors are closed within the card.
    if (this.walk.state() === CardState.INITIAL_ERROR) this.onLoadErrorClosed.emit();
    this.walk.close();
  }

  /**
   * Holds whether or not the entry has already been updated: both [address] and [] give true. With
   * another mailbox in the list it is false before and after. The check for the service keeps a
   * missing entry from counting as an empty list.
   */
  private isLastMailbox(address: string): boolean {
    return !!this.messagingService() && this.mailboxes().every(({ mailboxId }) => mailboxId === address);
  }

  /** The success step, which reports itself, is left out: without a mailbox the page is left. */
  private waitForHub(): void {
    this.tracker.track('view', 'success');
    this.walk.goTo(CardState.SPINNER);
  }
}
