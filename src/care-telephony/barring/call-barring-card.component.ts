import { Component, computed, ElementRef, inject, input, linkedSignal } from '@angular/core';
import { ScrollService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { subjectOf } from '../card-subject';
import { CallBarringType } from '../telephony.model';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';

/** Which numbers this number may not call. */
@Component({
  selector: 'care-call-barring-card',
  imports: [CARD_KIT],
  templateUrl: './call-barring-card.component.html',
})
export class CallBarringCardComponent {
  readonly item = input.required<VoipItem>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly scrollService = inject(ScrollService);
  private readonly cardElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.CALL_BARRING_CARD');
  protected readonly tracker = injectTracker('tile-call-barring', 'telephony-barring');
  protected readonly levels = Object.values(CallBarringType);

  protected readonly walk = cardWalk({
    subject: () => subjectOf('barring', this.item().phoneNumber),
    load: () => this.telephonyService.getCallBarrings(this.item().phoneNumber),
    rest: () => CardState.PROCESS_START,
  });

  protected readonly activatedCallBarring = computed(() => this.walk.content()?.userBarring ?? CallBarringType.BASE);
  protected readonly isBarringActive = computed(() => this.activatedCallBarring() !== CallBarringType.BASE);
  /** The customer's choice. Each load puts it back. */
  protected readonly toActivateCallBarring = linkedSignal({
    source: this.walk.content,
    computation: () => this.activatedCallBarring(),
  });

  protected hasTooltip(level: CallBarringType) {
    return level === CallBarringType.SP5 || level === CallBarringType.SP4 || level === CallBarringType.SP2;
  }

  protected goToChoose(): void {
    this.walk.goTo(CardState.PROCESS_CHOOSE);
    this.scrollService.animate({ anchor: this.cardElement });
  }

  protected updateCallBarring(): void {
    const { assetId, phoneNumber } = this.item();
    this.walk.order({
      title: this.t('ORDER'),
      send: () => this.telephonyService.updateCallBarrings(assetId, phoneNumber, this.toActivateCallBarring()),
    });
  }
}
