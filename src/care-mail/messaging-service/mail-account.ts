import { computed, effect, inject, linkedSignal, Signal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService } from '@care-core';
import { CardState, cardWalk, keepCard } from '@front-end-library';
import { distinctUntilChanged, map, of, startWith, switchMap } from 'rxjs';
import { MailStoreService } from './mail-store.service';
import { MailboxModel, MailStateItem } from './messaging-service.model';

/** For a page: the e-mail service of the selected customer. A loaded one stays on screen while it loads again. */
export function injectMailAccount() {
  const mailStoreService = inject(MailStoreService);
  const selectedAccount = inject(CustomerStoreService)
    .selectCustomer()
    .pipe(
      map(({ bavn }) => bavn ?? ''),
      distinctUntilChanged(),
    );
  const accountNumber = toSignal(selectedAccount, { initialValue: '' });
  const mailStateItem = linkedSignal(
    toSignal(
      selectedAccount.pipe(
        switchMap((account) =>
          account ? mailStoreService.getMessagingService(account).pipe(startWith(undefined)) : of(withoutAccount()),
        ),
      ),
    ),
  );
  const messagingService = computed(() => mailStateItem()?.messagingService);
  /** Only an answer says so: a customer who has mailboxes never sees the offer of a first one. */
  const hasNoMailbox = computed(() => !!messagingService() && !messagingService()?.mailboxes?.length);

  return {
    accountNumber,
    mailStateItem: mailStateItem.asReadonly(),
    messagingService,
    /** These two cards go only when the customer has read that he has a mailbox again. */
    showsFirstMailbox: keepCard(hasNoMailbox, accountNumber),
    showsRestore: keepCard(() => !!messagingService()?.deletedMailboxes?.length, accountNumber),
    /** What has loaded is renewed by the store. A new load that failed would only take it away. */
    retryFailedLoad(): void {
      const account = accountNumber();
      if (!account || mailStateItem()?.messagingService?.msgCfsId) return;
      mailStateItem.set(undefined);
      mailStoreService.reloadMessagingService(account);
    },
  };
}

const withoutAccount = (): MailStateItem => ({
  accountNumber: '',
  messagingService: null,
  loading: false,
  error: new Error('The customer has no account number'),
});

/**
 * The walk of a card that its page feeds. A new entry sends it back to `start` when the address that the customer has
 * chosen is gone, and after the order that took it away, when it is there again. Without the service's id nothing can
 * be ordered, so that counts as a failed load.
 */
export function mailCardWalk(item: Signal<MailStateItem | undefined>, start: CardState, isChoiceGone?: () => boolean) {
  const restState = computed(() => (item()?.messagingService?.msgCfsId ? start : CardState.INITIAL_ERROR));
  const walk = cardWalk({ subject: () => item()?.accountNumber, rest: restState });

  effect(() => {
    if (!item()) return;
    const isGone = isChoiceGone?.();
    const cannotGoOn = restState() !== start || isGone;
    untracked(() => {
      const state = walk.state();
      if (state === restState() || walk.isBusy()) return;
      if (state === CardState.PROCESS_SUCCESS) {
        if (isGone === false) walk.withdraw();
      } else if (cannotGoOn || state === CardState.INITIAL_ERROR) walk.close();
    });
  });
  return walk;
}

export const hasAddress = (mailboxes: MailboxModel[], address: string | undefined) =>
  mailboxes.some(({ mailboxId }) => mailboxId === address);
