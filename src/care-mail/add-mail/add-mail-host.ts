import { HttpErrorResponse } from '@angular/common/http';
import { afterRenderEffect, computed, ElementRef, linkedSignal, OutputEmitterRef, Signal, signal } from '@angular/core';
import { CardState, escapeMarkup } from '@front-end-library';
import { mailCardWalk } from '../messaging-service/mail-account';
import { MailStateItem, MessagingServiceModel } from '../messaging-service/messaging-service.model';
import { injectTexts } from '../texts/texts';
import { AddMailStep } from './add-mail-step';

export type AddMailHost = ReturnType<typeof addMailHost>;

/** What the card around `care-add-mail` does. Every way out leads to `startControl` and tells `onMailAdded`. */
export function addMailHost(
  item: Signal<MailStateItem | undefined>,
  startControl: Signal<ElementRef<HTMLElement> | undefined>,
  onMailAdded: OutputEmitterRef<void>,
) {
  const t = injectTexts('MAIL.ADD_MAIL');
  const walk = mailCardWalk(item, CardState.DEFAULT);
  const currentStep = signal<AddMailStep>('OVERVIEW');
  const newMailAddress = signal('');
  const httpErrorResponse = signal<HttpErrorResponse | undefined>(undefined);
  const isFull = computed(() => !!item()?.messagingService?.maxMailboxesReached);
  /** Nothing has to wait until it is closed, so it is no step of the walk. */
  const showsLimit = linkedSignal({ source: isFull, computation: () => false });

  afterRenderEffect(() => {
    if (walk.hasReturned()) startControl()?.nativeElement.focus();
  });

  return {
    walk,
    state: computed(() => (showsLimit() ? CardState.INITIAL_ERROR : walk.state())),
    /** The last one that was loaded: a load that fails leaves a begun entry alone. */
    messagingService: linkedSignal<MailStateItem | undefined, MessagingServiceModel | undefined>({
      source: item,
      computation: (entry, previous) => entry?.messagingService ?? previous?.value,
    }).asReadonly(),
    currentStep: currentStep.asReadonly(),
    isAdding: computed(() => currentStep() !== 'OVERVIEW'),
    successMessage: computed(() => t('SUCCESS_MESSAGE', { mail: escapeMarkup(newMailAddress()) })),
    httpErrorResponse: computed(() => (walk.state() === CardState.PROCESS_ERROR ? httpErrorResponse() : undefined)),

    isFull,
    startAddMail(): void {
      if (isFull()) showsLimit.set(true);
      else currentStep.set('MAIL');
    },
    addMailSuccess(address: string): void {
      newMailAddress.set(address);
      walk.goTo(CardState.PROCESS_SUCCESS);
    },
    addMailError(error: HttpErrorResponse): void {
      httpErrorResponse.set(error);
      walk.goTo(CardState.PROCESS_ERROR);
    },
    closeAddMail(): void {
      currentStep.set('OVERVIEW');
      showsLimit.set(false);
      walk.close();
      onMailAdded.emit();
    },
  };
}
