import { Component, computed, effect, ElementRef, inject, input, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CarePhoneNumberFormattedPipe, formatDate } from '@care-core';
import { AudioPlayerComponent } from '@care-ui';
import { VynIcon, VynMenuFlyout, VynMenuFlyoutList, VynMenuFlyoutListItem, VynMenuFlyoutToggle } from '@design-system';
import { DocumentRef, TrackerDirective, WindowRef } from '@front-end-library';
import { catchError, EMPTY, exhaustMap, Subject } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { getMessageAudioUrl, VoxiloService } from '../voxilo.service';
import { VoxiloDeleteConfirmationBoxComponent } from './delete-confirmation-box.component';
import { injectMessagesTracker, MessageKind, MessageWorkflowStep } from './message-workflow';
import { VoxiloMessageModel, VoxiloMessageState } from './message.model';
import { MessagesStoreService } from './messages-store.service';
import { MessageAction } from './messages.actions';

/** One voice message: a row to play and manage it, which gives way to a question or an error. */
@Component({
  selector: 'care-voxilo-message-box',
  imports: [
    AudioPlayerComponent,
    CarePhoneNumberFormattedPipe,
    TrackerDirective,
    VoxiloDeleteConfirmationBoxComponent,
    VynIcon,
    VynMenuFlyout,
    VynMenuFlyoutList,
    VynMenuFlyoutListItem,
    VynMenuFlyoutToggle,
  ],
  templateUrl: './message-box.component.html',
  styleUrl: './message-box.component.scss',
  host: { tabindex: '-1' },
})
export class VoxiloMessageBoxComponent {
  readonly message = input.required<VoxiloMessageModel>();
  readonly msisdn = input.required<string>();
  readonly canPlay = input.required<boolean>();
  readonly canArchive = input.required<boolean>();
  readonly canDelete = input.required<boolean>();

  private readonly messagesStoreService = inject(MessagesStoreService);
  private readonly voxiloService = inject(VoxiloService);
  private readonly windowRef = inject(WindowRef);
  private readonly documentRef = inject(DocumentRef);
  private readonly numbers = inject(CarePhoneNumberFormattedPipe);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly downloads = new Subject<void>();

  protected readonly t = injectTexts('VOXILO.MESSAGES');
  protected readonly currentMessageWorkflowStep = signal<MessageWorkflowStep>('DEFAULT');
  /** What failed, perhaps on an earlier visit. */
  protected readonly action = signal<MessageAction | undefined>(undefined);
  /** Only a failure ends it: after a success the box is gone. */
  protected readonly isLoading = signal(false);

  private readonly storedState = computed(() => this.message().state);
  /** Read as soon as the message plays, before the back end knows. */
  private readonly messageState = linkedSignal(this.storedState);
  protected readonly isMessageStateNew = computed(() => this.messageState() === VoxiloMessageState.NEW);
  protected readonly isMessageStateArchived = computed(() => this.messageState() === VoxiloMessageState.ARCHIVED);
  private readonly kind = computed((): MessageKind => (this.isMessageStateArchived() ? 'archived' : 'new'));
  protected readonly tracker = injectMessagesTracker(this.kind);

  private readonly id = computed(() => this.message().id);
  protected readonly audioUrl = computed(() => (this.id() ? getMessageAudioUrl(this.msisdn(), this.id()) : undefined));
  protected readonly date = computed(() => formatDate(this.message().datetime));
  protected readonly time = computed(() => formatDate(this.message().datetime, 'HH:mm'));
  protected readonly duration = computed(() => getFormattedDuration(this.message().durationInSeconds));

  constructor() {
    effect((onCleanup) => {
      const errors = this.messagesStoreService
        .getSingleMessageUpdatingError(this.msisdn(), this.id())
        .subscribe((action) => {
          this.isLoading.set(false);
          this.action.set(action);
          this.currentMessageWorkflowStep.set('ERROR');
        });
      onCleanup(() => errors.unsubscribe());
    });

    this.downloads
      .pipe(
        exhaustMap(() => this.voxiloService.getMessageDownload(this.msisdn(), this.id()).pipe(catchError(() => EMPTY))),
        takeUntilDestroyed(),
      )
      .subscribe((bytes) => {
        this.markMessageAsRead();
        this.saveAsFile(bytes);
        this.tracker.track('button', 'download-message');
      });
  }

  /** Sent with each play until the back end has taken it. */
  protected markMessageAsRead(): void {
    if (this.storedState() !== VoxiloMessageState.NEW) return;
    this.messageState.set(VoxiloMessageState.READ);
    this.messagesStoreService.markMessageAsRead(this.msisdn(), this.id());
  }

  protected downloadMessage(): void {
    this.downloads.next();
  }

  protected archiveMessage(): void {
    if (this.isLoading()) return;
    this.isLoading.set(true);
    this.messagesStoreService.archiveMessage(this.msisdn(), this.id(), this.orderTitle('ARCHIVE'));
    this.tracker.track('button', 'archive-message');
  }

  protected confirmDeleteMessage(): void {
    this.currentMessageWorkflowStep.set('DELETE_CONFIRMATION');
  }

  protected deleteMessage(): void {
    if (this.isLoading()) return;
    this.isLoading.set(true);
    this.messagesStoreService.deleteMessage(this.msisdn(), this.id(), this.orderTitle('DELETE'));
    this.tracker.track('button', `delete-${this.kind()}-message`);
  }

  protected return(): void {
    this.currentMessageWorkflowStep.set('DEFAULT');
    this.element.focus({ preventScroll: true });
  }

  protected closeConfirmationBox(): void {
    this.messagesStoreService.clearErrorsFromStore(this.msisdn(), this.id());
    this.return();
  }

  private orderTitle(order: 'ARCHIVE' | 'DELETE'): string {
    const caller = this.numbers.transform(this.message().caller, true).replaceAll(' ', '\u00a0');
    return this.t(`ORDER.${order}`, { caller });
  }

  /** The link stays outside the page, where nobody hands its address to the native app. */
  private saveAsFile(bytes: ArrayBuffer): void {
    const { URL } = this.windowRef.nativeWindow;
    const link = this.documentRef.nativeDocument.createElement('a');
    link.href = URL.createObjectURL(new Blob([bytes], { type: 'audio/mp3' }));
    link.download = `voice_message_${this.id()}.mp3`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 100);
  }
}

function getFormattedDuration(seconds: number): string {
  if (!Number.isFinite(seconds)) return '';
  return [seconds / 60, seconds].map((part) => String(Math.floor(part) % 60).padStart(2, '0')).join(':');
}
