import { inject, Injectable } from '@angular/core';
import { LoadError, skipEmpty, toApiNumberIfValid } from '@care-core';
import { Store } from '@ngrx/store';
import { map, Observable, switchMap, take } from 'rxjs';
import { VoxiloService } from '../voxilo.service';
import { VoxiloMessagesModel, VoxiloMessageState } from './message.model';
import * as voxilo from './messages.actions';
import { MessageAction } from './messages.actions';
import { messagesSlice, voxiloMessagesSelectors as selectors } from './messages.store';

/** The voice messages of each mailbox, changed as the back end confirms. */
@Injectable({ providedIn: 'root' })
export class MessagesStoreService {
  private readonly store = inject(Store);
  private readonly slice = messagesSlice.connect();
  private readonly voxiloService = inject(VoxiloService);

  /** Gives the lists again with every change, and when an error is stored or cleared. */
  getMessages(msisdn: string): Observable<VoxiloMessagesModel> {
    return this.slice.entry({ msisdn }).pipe(
      map(({ data }) => data),
      skipEmpty(),
    );
  }

  /** Once the lists are known they count: the back end's own number may lag behind what was heard just now. */
  getNumberOfNewMessages(msisdn: string): Observable<number> {
    return this.slice.storedData(msisdn).pipe(
      take(1),
      switchMap((messages) =>
        messages
          ? this.getMessages(msisdn).pipe(map(({ newMessages }) => newMessages.length))
          : this.voxiloService.getVoxiloUnreadMessages(msisdn).pipe(map((answer) => answer?.numberOfMessages ?? 0)),
      ),
    );
  }

  getMessagesLoadingState(msisdn: string): Observable<boolean> {
    return this.store.select(selectors.selectVoxiloMessagesLoading(msisdn));
  }

  getMessagesLoadingError(msisdn: string): Observable<LoadError> {
    return this.store.select(selectors.selectVoxiloMessagesError(toApiNumberIfValid(msisdn))).pipe(skipEmpty());
  }

  /** Says what could not be done with this message. */
  getSingleMessageUpdatingError(msisdn: string, messageId: string): Observable<MessageAction> {
    return this.store
      .select(selectors.selectFailedMessageAction(toApiNumberIfValid(msisdn), messageId))
      .pipe(skipEmpty());
  }

  getMessageBulkUpdatingErrors(msisdn: string): Observable<VoxiloMessageState> {
    return this.store.select(selectors.selectMessagesBulkErrorState(toApiNumberIfValid(msisdn))).pipe(skipEmpty());
  }

  /** No page calls it. */
  requestMessages(msisdn: string): void {
    this.slice.request({ msisdn });
  }

  loadAgain(msisdn: string): void {
    this.slice.reload({ msisdn });
  }

  markMessageAsRead(msisdn: string, messageId: string): void {
    this.store.dispatch(voxilo.markMessageAsRead({ msisdn, messageId }));
  }

  archiveMessage(msisdn: string, messageId: string, title: string): void {
    this.store.dispatch(voxilo.archiveMessage({ msisdn, messageId, title }));
  }

  deleteMessage(msisdn: string, messageId: string, title: string): void {
    this.store.dispatch(voxilo.deleteMessage({ msisdn, messageId, title }));
  }

  /** Fails if the group holds any other message than those shown. */
  deleteMessageBulk(msisdn: string, messageStates: VoxiloMessageState[], title: string, shownIds: string[]): void {
    this.store.dispatch(voxilo.deleteMessageBulk({ msisdn, messageStates, title, shownIds }));
  }

  /** The failure of this message, or that of the groups. */
  clearErrorsFromStore(msisdn: string, messageId?: string): void {
    this.store.dispatch(voxilo.clearMessagesError({ msisdn, messageId }));
  }
}
