/*
 * Shows one switch of the call filter for a number and leads to the barring page, where the link
 * needs the item's id instead of the number. The state is loaded whole, with all three switches,
 * and an answer that lacks one of them puts the card in error.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, requireBavn } from '@care-core';
import { CARD_KIT, injectIsTileView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { subjectOf } from '../card-subject';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';

/** Whether the call filter turns advertising away. */
@Component({
  selector: 'care-telephony-hub-global-spam',
  imports: [CARD_KIT],
  templateUrl: './global-spam-tile.component.html',
})
export class GlobalSpamTileComponent {
  readonly bavn = input<string>();
  readonly e164phoneNumber = input.required<string>();
  /** Of the number's item. */
  readonly id = input.required<string>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('TELEPHONY_HUB.SPAM');
  protected readonly tracker = injectTracker('tile-hub-revirevidi', 'telephony-hub');
  protected readonly isTileView = injectIsTileView();
  protected readonly subpageUrl = computed(() => this.urls.getTelephonyBarringsUrl(this.id()));

  protected readonly walk = cardWalk({
    // The same subject under which the service keeps saved switches, so a change made on another
    // page belongs to this card's answer too.
    subject: () => subjectOf('filter', this.e164phoneNumber()),
    load: () => this.telephonyService.getRevirevidiState(requireBavn(this.bavn()), this.e164phoneNumber()),
  });
}
