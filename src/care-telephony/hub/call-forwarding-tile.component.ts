/*
 * Tells which forwardings of one number are on and leads to the page where they are changed. The
 * card asks `TelephonyService`, which lays the customer's own saved changes over the answer, and
 * keeps the active ones. The request goes by account and phone number but the link by the item's
 * id, so the inputs have to belong to the same line.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, requireBavn } from '@care-core';
import { CARD_KIT, injectIsTileView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { map } from 'rxjs';
import { subjectOf } from '../card-subject';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';
import { CallForwardingEntryComponent } from './call-forwarding-entry.component';

/** The forwardings that are switched on. */
@Component({
  selector: 'care-telephony-call-forwarding',
  imports: [CallForwardingEntryComponent, CARD_KIT],
  templateUrl: './call-forwarding-tile.component.html',
  styles: `
    .none {
      display: grid;
      gap: var(--space-3);
      justify-items: center;
    }

    @media (width < 768px) {
      /* As high as with one forwarding, which most have: what stands below it doesn't move then. */
      qox-card {
        --height-to-come: 10.5rem;
      }

      .none {
        grid-template-columns: 5rem 1fr;
        align-items: center;
      }

      img {
        width: 100%;
        height: auto;
      }
    }
  `,
})
export class CallForwardingTileComponent {
  /**
   * May be missing: `requireBavn` runs inside `load`, so the card then ends in its error state
   * without sending a request.
   */
  readonly bavn = input<string>();
  readonly e164phoneNumber = input.required<string>();
  readonly telephonyItem = input.required<VoipItem>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('TELEPHONY_HUB.CALL_FORWARDING');
  protected readonly tracker = injectTracker('tile-hub-callforwarding', 'telephony-hub');
  protected readonly isTileView = injectIsTileView();
  protected readonly subpageUrl = computed(() => this.urls.getTelephonyCallForwardingUrl(this.telephonyItem().id));

  protected readonly walk = cardWalk({
    subject: () => subjectOf('forwardings', this.e164phoneNumber()),
    // Filtering comes after the saved changes, so a forwarding just switched off drops out.
    // NO_ANSWER off and BUSY on leave BUSY alone; a null answer leaves an empty list, which is no
    // error.
    load: () =>
      this.telephonyService
        .getCallForwardings(requireBavn(this.bavn()), this.e164phoneNumber())
        .pipe(map((forwardings) => forwardings.filter(({ active }) => active))),
  });
}
