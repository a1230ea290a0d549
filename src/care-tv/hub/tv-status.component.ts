/*
 * Asks for a new heartbeat of the TV boxes and boils the answer down to a status and whether there
 * are several boxes. The message key is derived from both. Two boxes with one inactive give NOK
 * and multiroom, and so the multiroom message.
 */
import { Component, computed, inject, input } from '@angular/core';
import { requireBavn } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { map } from 'rxjs';
import { injectTechSupportUrl } from '../tech-support-url';
import { injectTexts } from '../texts/texts';
import { BoxHeartbeat, TvStatusService } from '../tv-status.service';

enum TvStatus {
  OK,
  NOK,
}

/** Whether all TV boxes at home are on and answer. It asks them once. */
@Component({
  selector: 'care-tv-status',
  imports: [CARD_KIT],
  templateUrl: './tv-status.component.html',
})
export class TvStatusComponent {
  readonly bavn = input<string>();

  private readonly tvStatusService = inject(TvStatusService);

  protected readonly t = injectTexts('TV_HUB.TV_STATUS');
  protected readonly tracker = injectTracker('tile-tv-status', 'tv-hub');
  protected readonly isPhone = injectIsPhoneView();
  protected readonly techSupportUrl = injectTechSupportUrl();

  protected readonly walk = cardWalk({
    subject: () => this.bavn() ?? '',
    load: (bavn) =>
      this.tvStatusService.getNewHeartBeat(requireBavn(bavn)).pipe(
        map((boxes) => ({
          status: allSettopBoxesActive(boxes) ? TvStatus.OK : TvStatus.NOK,
          isMultiroom: !!boxes && boxes.length > 1,
        })),
      ),
  });

  /**
   * Compared with NOK explicitly, because OK is 0 and therefore falsy. Without content this is
   * false, so a missing answer alone never reports a lost signal.
   */
  protected readonly hasNoSignal = computed(() => this.walk.content()?.status === TvStatus.NOK);
  protected readonly tvStatusMessage = computed(() => {
    if (!this.hasNoSignal()) return 'OK.MESSAGE';
    return this.walk.content()?.isMultiroom ? 'NOK.MESSAGE_MULTIROOM' : 'NOK.MESSAGE';
  });
}

/**
 * Null counts as not active, while an empty list counts as active, since every() is true for no
 * elements.
 */
const allSettopBoxesActive = (boxes: BoxHeartbeat[] | null) => !!boxes?.every(({ active }) => active);
