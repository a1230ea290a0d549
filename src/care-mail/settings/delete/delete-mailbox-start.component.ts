/*
 * Shows the first step of the deletion, a message with a button, and passes the click on to the
 * parent. The parent also decides whether the first paragraph takes the focus; by default it does
 * not.
 */
import { Component, input, output } from '@angular/core';
import { CardProcessStartComponent } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-delete-mailbox-start',
  imports: [CardProcessStartComponent],
  template: `
    <qox-card-process-start
      [messageText]="t('DESCRIPTION_START')"
      [buttonText]="t('CHOOSE.BUTTON')"
      [focusFirstParagraph]="takesFocus()"
      (buttonClicked)="onNext.emit()"
    />
  `,
})
export class DeleteMailboxStartComponent {
  readonly takesFocus = input(false);
  readonly onNext = output<void>();

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.DELETE_MAILBOX');
}
