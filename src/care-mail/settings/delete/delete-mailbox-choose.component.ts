/*
 * Lets the customer choose which mailbox is to be deleted. The select reports each choice to
 * pick(), which remembers it, and the next button hands the remembered address to the parent.
 * Pressing it without a choice shows an error at the select instead. Closing is passed on to the
 * parent, which tracks it.
 */
import { Component, inject, input, output, signal } from '@angular/core';
import { CardProcessChooseComponent, TrackerDirective } from '@front-end-library';
import { MailboxSelectComponent } from '../../mailbox-select.component';
import { MailboxModel } from '../../messaging-service/messaging-service.model';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-delete-mailbox-choose',
  imports: [CardProcessChooseComponent, MailboxSelectComponent],
  template: `
    <qox-card-process-choose
      [firstParagraphText]="t('DESCRIPTION_CHOOSE')"
      (nextButtonClicked)="next()"
      (closeButtonClicked)="onClose.emit()"
    >
      <care-mailbox-select
        [label]="t('DESCRIPTION_CHOOSE')"
        [placeholder]="t('CHOOSE.EMAIL')"
        [mailboxes]="mailboxes()"
        [errorMessage]="isMissing() ? t('CHOOSE.ERROR_MESSAGE.NO_EMAIL_SELECTED') : undefined"
        (selectedChange)="pick($event)"
      />
    </qox-card-process-choose>
  `,
})
export class DeleteMailboxChooseComponent {
  readonly mailboxes = input.required<MailboxModel[]>();
  readonly onNext = output<string>();
  readonly onClose = output<void>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;
  /**
   * No signal is needed, since the template does not read it: it is used when the next button is
   * pressed.
   */
  private address?: string;

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.DELETE_MAILBOX');
  protected readonly isMissing = signal(false);

  protected pick(address: string | undefined): void {
    this.address = address;
    // A message from an earlier attempt goes away with the next change, even if that change
    // empties the selection.
    this.isMissing.set(false);
    this.tracker().track('select', 'e-mail-address');
  }

  protected next(): void {
    // Undefined and an empty address both count as no choice: the step stays open and nothing is
    // tracked or emitted.
    if (!this.address) return this.isMissing.set(true);
    this.tracker().track('button', 'next-button-choose');
    this.onNext.emit(this.address);
  }
}
