/*
 * Offers to take over an address and checks first whether another mailbox is allowed. The click
 * either opens the portal or turns the card to its error side with a message about the limit. That
 * error is local state: closing the message resets it, and so does a change of the limit. The
 * button stays usable at the limit, and the reason is given after the click.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { AriaCardLocation, CardState, injectTracker, WindowRef } from '@front-end-library';
import { MailLimitComponent } from '../mail-limit.component';
import { injectTexts } from '../texts/texts';

/** Leads to the portal, where an address of another login is taken over; only while there is room for it. */
@Component({
  selector: 'care-mail-takeover',
  imports: [CARD_KIT, MailLimitComponent],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="currentCardState()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="cardLocation()" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="take-over"
        [buttonText]="t('ACTION_TAKEOVER')"
        (onButtonClick)="takeOver()"
      />
      <care-mail-limit card-error [message]="t('MAX_MAILBOXES_REACHED')" (closed)="currentCardState.set('DEFAULT')" />
    </qox-card>
  `,
})
export class MailTakeoverComponent {
  readonly trackingCategory = input.required<string>();
  readonly cardLocation = input.required<AriaCardLocation>();
  readonly maxMailboxesReached = input<boolean>();

  private readonly windowRef = inject(WindowRef);
  private readonly urls = inject(MailUrlFactoryService);

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.MAIL_TAKEOVER');
  protected readonly tracker = injectTracker('tile-take-over-e-mail-address', this.trackingCategory);
  /**
   * Can be set like a signal, but returns to DEFAULT when the source changes. If the limit goes
   * from true to false, say after a deletion in another card, an open error message disappears by
   * itself.
   */
  protected readonly currentCardState = linkedSignal({
    source: this.maxMailboxesReached,
    computation: (): CardState => CardState.DEFAULT,
  });

  protected takeOver(): void {
    // Undefined counts as room: the portal is opened unless the limit is known to be reached.
    if (this.maxMailboxesReached()) {
      // This state is used for the message about the limit; nothing has failed to load.
      this.currentCardState.set(CardState.INITIAL_ERROR);
      this.tracker.track('view', 'more-not-possible');
    } else {
      this.windowRef.secureOpen(this.urls.createMailTakeoverUrl(), '_self');
    }
  }
}
