import { HttpErrorResponse } from '@angular/common/http';
import {
  afterRenderEffect,
  Component,
  computed,
  DOCUMENT,
  effect,
  ElementRef,
  inject,
  linkedSignal,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { ComponentStatus, waitingStatus } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { CardSubjects } from '@front-end-library';
import { catchError, EMPTY, filter, merge, mergeMap, Observable, tap } from 'rxjs';
import { VoxiloType } from '../mailboxes/voxilo.model';
import { subpageVoxilo, VoxiloSubpage } from '../subpage/subpage-voxilo';
import { VoxiloSubpageComponent } from '../subpage/voxilo-subpage.component';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloDeleteConfirmationModalComponent } from './delete-confirmation-modal.component';
import { VoxiloMessageListComponent } from './message-list.component';
import { VoxiloMessageModel, VoxiloMessagesModel, VoxiloMessageState } from './message.model';
import { MessagesStoreService } from './messages-store.service';
import { MESSAGES_PAGE, messagesSubject } from './messages.store';

/** What callers have left: the current messages, then the archived ones. */
@Component({
  selector: 'care-voxilo-messages',
  imports: [
    ComponentStatusVisualizerComponent,
    VoxiloDeleteConfirmationModalComponent,
    VoxiloMessageListComponent,
    VoxiloSubpageComponent,
    VynIcon,
  ],
  templateUrl: './messages.component.html',
  styleUrl: './messages.component.scss',
})
export class VoxiloMessagesComponent {
  private readonly messagesStoreService = inject(MessagesStoreService);
  private readonly voxiloService = inject(VoxiloService);
  private readonly document = inject(DOCUMENT);
  private readonly content = viewChild<ElementRef<HTMLElement>>('content');

  protected readonly t = injectTexts('VOXILO.MESSAGES');
  protected readonly selectedVoxilo = subpageVoxilo(VoxiloSubpage.MESSAGES);
  protected readonly msisdn = computed(() => this.selectedVoxilo()?.msisdn.phoneNumber);
  private readonly isPro = computed(() => this.selectedVoxilo()?.type === VoxiloType.PRO);

  /** Unset until the lists have come. */
  protected readonly newAndReadMessages = this.ofThisMailbox<VoxiloMessageModel[] | undefined>(undefined);
  protected readonly archivedMessages = this.ofThisMailbox<VoxiloMessageModel[]>([]);
  /** All is offered until the back end refuses it. */
  protected readonly functionalities = this.ofThisMailbox({ canPlay: true, canDelete: true, canArchive: true });
  protected readonly showInfoBox = this.ofThisMailbox(false);
  /** The group whose "Delete all" was chosen, while the dialog is open. */
  protected readonly currentMessageState = this.ofThisMailbox<VoxiloMessageState | undefined>(undefined);
  /** What that group held then: nobody sees what arrives behind the dialog. */
  protected readonly shownIds = this.ofThisMailbox<string[]>([]);
  private readonly loadStatus = this.ofThisMailbox<ComponentStatus>('LOADING');
  private readonly hasLostRow = this.ofThisMailbox(false);

  /** Stands in the place of the groups. */
  protected readonly status = computed(() => {
    const current = this.newAndReadMessages();
    if (!current) return this.isPro() ? this.loadStatus() : undefined;
    return current.length || this.archivedMessages().length ? undefined : ComponentStatus.EMPTY;
  });

  protected readonly groups = computed(() => {
    const current = { state: VoxiloMessageState.READ, title: this.t('TITLE'), messages: this.newAndReadMessages() };
    const messages = this.archivedMessages();
    const archived = { state: VoxiloMessageState.ARCHIVED, title: this.t('TITLE_ARCHIVED'), messages };
    return messages.length ? [current, archived] : [current];
  });

  constructor() {
    effect((onCleanup) => {
      const msisdn = this.msisdn();
      if (!msisdn || !this.isPro()) return;
      const messages = untracked(() =>
        merge(this.followLoad(msisdn), this.followMessages(msisdn), this.followFailures(msisdn)).subscribe(),
      );
      onCleanup(() => messages.unsubscribe());
    });
    const subjects = inject(CardSubjects);
    effect((onCleanup) => {
      const subject = messagesSubject(this.msisdn() ?? '');
      // Each message shows its own failure, as the store has it.
      const rows = { element: MESSAGES_PAGE, subject, isTouched: signal(false), tellFailure: () => true };
      onCleanup(subjects.enter(rows));
    });
    afterRenderEffect(() => {
      if (this.hasLostRow() && !this.currentMessageState()) this.catchFocus();
    });
  }

  protected loadAgain(msisdn: string): void {
    this.messagesStoreService.loadAgain(msisdn);
  }

  protected openConfirmation(state: VoxiloMessageState, messages: VoxiloMessageModel[]): void {
    this.shownIds.set(messages.map(({ id }) => id));
    this.currentMessageState.set(state);
  }

  /** How many of those that the question is about are left. */
  protected countShown(messages: VoxiloMessageModel[]): number {
    return messages.filter(({ id }) => this.shownIds().includes(id)).length;
  }

  protected closeModal(): void {
    this.currentMessageState.set(undefined);
  }

  private followLoad(msisdn: string): Observable<unknown> {
    return merge(
      this.messagesStoreService.getMessagesLoadingState(msisdn).pipe(
        filter(Boolean),
        tap(() => this.loadStatus.set(ComponentStatus.LOADING)),
      ),
      this.messagesStoreService
        .getMessagesLoadingError(msisdn)
        .pipe(tap((error) => this.loadStatus.set(waitingStatus(error)))),
    );
  }

  /** The dialog tells of a failure to delete a group, also of one that nobody was there to see. */
  private followFailures(msisdn: string): Observable<unknown> {
    return this.messagesStoreService
      .getMessageBulkUpdatingErrors(msisdn)
      .pipe(tap((state) => this.currentMessageState.set(state)));
  }

  private followMessages(msisdn: string): Observable<unknown> {
    return this.messagesStoreService.getMessages(msisdn).pipe(
      tap((messages) => this.regroup(messages)),
      mergeMap((messages) =>
        this.probe(msisdn, getFirstMessageId(messages)).pipe(tap({ complete: () => this.showInfoBox.set(true) })),
      ),
    );
  }

  /** What has arrived comes first. A message that was only heard keeps its place, while it plays and afterwards. */
  private regroup({ newMessages, readMessages, archivedMessages }: VoxiloMessagesModel): void {
    const current = [...newMessages, ...readMessages];
    const shown = this.newAndReadMessages() ?? [];
    const arrived = current.filter(({ id }) => shown.every((message) => message.id !== id));
    const left = shown.flatMap(({ id }) => current.find((message) => message.id === id) ?? []);

    const hasLostRow = left.length < shown.length || archivedMessages.length < this.archivedMessages().length;
    if (hasLostRow) this.hasLostRow.set(true);
    this.newAndReadMessages.set([...arrived, ...left]);
    this.archivedMessages.set(archivedMessages);
  }

  /** Asks about one message what may be done with all. */
  private probe(msisdn: string, id: string | undefined): Observable<unknown> {
    if (id === undefined) return EMPTY;
    return merge(
      this.voxiloService.canPlayVoxiloMessage(msisdn, id).pipe(this.disableFunctionalityOnErrorCatch('canPlay')),
      this.voxiloService.canArchiveVoxiloMessage(msisdn, id).pipe(this.disableFunctionalityOnErrorCatch('canArchive')),
      this.voxiloService.canDeleteVoxiloMessages(msisdn, id).pipe(this.disableFunctionalityOnErrorCatch('canDelete')),
    );
  }

  private disableFunctionalityOnErrorCatch(name: 'canPlay' | 'canArchive' | 'canDelete') {
    return catchError(({ status }: HttpErrorResponse) => {
      if (status === 403) this.functionalities.update((functionalities) => ({ ...functionalities, [name]: false }));
      return EMPTY;
    });
  }

  /** A row that goes takes the focus with it. Keyboard users carry on from the lists. */
  private catchFocus(): void {
    this.hasLostRow.set(false);
    if (this.document.activeElement === this.document.body)
      this.content()?.nativeElement.focus({ preventScroll: true });
  }

  private ofThisMailbox<Value>(first: Value) {
    return linkedSignal({ source: this.msisdn, computation: () => first });
  }
}

const getFirstMessageId = ({ newMessages, readMessages, archivedMessages }: VoxiloMessagesModel) =>
  [...newMessages, ...readMessages, ...archivedMessages].at(0)?.id;
