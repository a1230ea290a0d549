/*
 * Lets the customer choose which of three kinds of calls are blocked and saves them in one order.
 * The walk keeps what the back end holds, while a linked signal keeps an editable copy that the
 * switches change. Comparing the two decides whether saving counts as activating, modifying or
 * deactivating, and that word picks the button and the title. A reload overwrites the copy, so
 * anything that needs the choice must read it before.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, ElementRef, inject, input, linkedSignal } from '@angular/core';
import { requireBavn, ScrollService } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { subjectOf } from '../card-subject';
import { getStateForType, REVIREVIDI_FIELDS, ReviRevidiState, ReviRevidiType } from '../telephony.model';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';

/** What each change is called. */
const ORDERS = {
  ACTIVATE: 'BUTTON.START_ACTIVATE',
  MODIFY: 'ORDER',
  DEACTIVATE: 'BUTTON.CHOOSE_DEACTIVATE',
} as const;

/** The call filter: which calls never reach this number. */
@Component({
  selector: 'care-revirevidi-card',
  imports: [CARD_KIT, CollapsibleComponent, NgTemplateOutlet, TranslatePipe],
  templateUrl: './revirevidi-card.component.html',
})
export class RevirevidiCardComponent {
  readonly item = input.required<VoipItem>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly scrollService = inject(ScrollService);
  private readonly cardElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.REVIREVIDI');
  protected readonly tracker = injectTracker('tile-revirevidi', 'telephony-barring');
  protected readonly types = Object.values(ReviRevidiType);

  protected readonly walk = cardWalk({
    subject: () => subjectOf('filter', this.item().phoneNumber),
    load: () => this.telephonyService.getRevirevidiState(requireBavn(this.item().bavn), this.item().phoneNumber),
    rest: () => CardState.PROCESS_START,
  });

  /** As loaded, then as the customer chooses. Each load puts it back. */
  private readonly revirevidiState = linkedSignal(() => this.walk.content() ?? blockAll(false));
  /**
   * Looks at the loaded content and not at the edited copy, so it holds still while the customer
   * flips switches. Content that is not loaded yet counts as inactive.
   */
  private readonly initiallyActive = computed(() => blocksAny(this.walk.content()));
  protected readonly activated = computed(() => blocksAny(this.revirevidiState()));
  /**
   * With nothing loaded as blocked, choosing spam gives ACTIVATE. With anonymous loaded, adding
   * spam gives MODIFY and releasing anonymous gives DEACTIVATE.
   */
  private readonly change = computed(() => {
    if (!this.activated()) return 'DEACTIVATE';
    return this.initiallyActive() ? 'MODIFY' : 'ACTIVATE';
  });
  /**
   * The const assertion keeps the exact keys, such as BUTTON.CHOOSE_MODIFY, as the type instead of
   * a plain string.
   */
  protected readonly nextButtonKey = computed(() => `BUTTON.CHOOSE_${this.change()}` as const);

  protected isBlocked(type: ReviRevidiType): boolean {
    return getStateForType(this.revirevidiState(), type);
  }

  protected goToModify(): void {
    // An inactive filter starts with all three types blocked, so saving straight away activates
    // everything. An active one keeps its present choice.
    if (!this.initiallyActive()) this.revirevidiState.set(blockAll(true));
    this.walk.goTo(CardState.PROCESS_CHOOSE);
    this.scrollService.animate({ anchor: this.cardElement });
  }

  protected toggle(type: ReviRevidiType): void {
    // Builds a new object instead of changing the old one, since a signal tells its readers
    // nothing when it is given the same reference again.
    this.revirevidiState.update((state) => ({ ...state, [REVIREVIDI_FIELDS[type]]: !this.isBlocked(type) }));
  }

  protected updateRevirevidi(): void {
    const { bavn, assetId, phoneNumber } = this.item();
    // The choice is taken when the button is pressed, and that same object is what send() later
    // hands to the service.
    const state = this.revirevidiState();
    this.walk.order({
      title: this.t(ORDERS[this.change()]),
      send: () => {
        // Tracked inside send, so the event belongs to an order that is really sent and not to the
        // mere press.
        this.trackButtonClick('confirmation');
        return this.telephonyService.updateRevirevidiState(requireBavn(bavn), assetId, phoneNumber, state);
      },
    });
  }

  protected closeError(): void {
    // Must come before the reload, which puts the choice back to what the back end holds.
    // Afterwards the label would no longer tell what had failed.
    this.trackButtonClick('close-error');
    this.walk.reload();
  }

  private trackButtonClick(label: string): void {
    this.tracker.track('button', `${label}-${this.getStateForTracking()}`);
  }

  private getStateForTracking(): string {
    // join() without an argument sets commas, which gives for example
    // SPAM:true,ANONYMOUS:false,UNAVAILABLE:true.
    return this.types.map((type) => `${type}:${this.isBlocked(type)}`).join();
  }
}

const blockAll = (isBlocked: boolean): ReviRevidiState => ({
  globalSpam: isBlocked,
  anonymousCallRejection: isBlocked,
  unavailableCallRejection: isBlocked,
});

/**
 * Undefined, as before the first load, counts as blocking nothing.
 */
const blocksAny = (state: ReviRevidiState | undefined) =>
  !!state && Object.values(ReviRevidiType).some((type) => getStateForType(state, type));
