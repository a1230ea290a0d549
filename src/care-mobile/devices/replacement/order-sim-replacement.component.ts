import { Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import {
  injectWithVcn,
  OutgoingDeepLinkUseCase,
  ParametersEncrypterService,
  PriceDotdashPipe,
  sideAnswer,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker, WindowRef } from '@front-end-library';
import { EMPTY, Observable } from 'rxjs';
import { injectHelmdeckLink } from '../../lines/helmdeck-link';
import { PrepaidBalance } from '../../prepaid/prepaid-balance.service';
import { PrepaidBalanceStoreService } from '../../prepaid/prepaid-balance-store.service';
import { injectTexts } from '../../texts/texts';

/** In francs: the credit that a prepaid line needs for the order. */
const SIM_REPLACE_BALANCE_THRESHOLD = 40;

const isEnough = (amount: string) => parseFloat(amount) >= SIM_REPLACE_BALANCE_THRESHOLD;

/** Leads to the portal where a new SIM or eSIM profile is ordered. */
@Component({
  selector: 'care-order-sim-replacement',
  imports: [CARD_KIT, PriceDotdashPipe],
  templateUrl: './order-sim-replacement.component.html',
})
export class OrderSimReplacementComponent {
  readonly subscriptionId = input.required<string>();
  readonly msisdn = input.required<string>();
  readonly iccid = input.required<string>();
  readonly isPrepaidMobile = input(false);

  private readonly withVcn = injectWithVcn();
  private readonly encrypter = inject(ParametersEncrypterService);
  private readonly topUpLinkOf = injectHelmdeckLink(OutgoingDeepLinkUseCase.HELMDECK_TOPUP_BALANCE);
  private readonly prepaidBalanceStoreService = inject(PrepaidBalanceStoreService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MAIN_DEVICE.SIM_REPLACEMENT');
  protected readonly credit = injectTexts('HUB.BALANCE.WIDGET');
  protected readonly tracker = injectTracker('tile-order-replacement-sim', 'devices');

  /** Its content is the address of the order page. */
  protected readonly walk = cardWalk({
    subject: () => this.iccid() ?? '',
    load: (iccid) => this.retrieveLinkInfo(iccid),
    rest: () => (this.isWarned() ? CardState.PROCESS_WARNING : CardState.DEFAULT),
  });

  /** Too little for the order that the customer has asked for. */
  protected readonly currentBalance = signal<string | undefined>(undefined);
  private readonly isWarned = computed(() => this.currentBalance() !== undefined);
  /** Asked for with each warning; null when there is none to be had. */
  protected readonly helmdeckUrl = sideAnswer(
    this.isWarned,
    (isWarned) => (isWarned ? this.topUpLinkOf(this.msisdn()) : EMPTY),
    { ifFailed: () => null },
  );
  protected readonly errorLoadingHelmdeckUrl = computed(() => this.helmdeckUrl() === null);

  /** The customer may have topped up after the warning: the next try decides on a new credit. */
  private hasWarned = false;

  constructor() {
    // The warning leads to the top-up, and the customer comes back to it.
    effect((onCleanup) => {
      if (!this.isWarned()) return;
      const balance = untracked(() =>
        this.readBalance().subscribe(({ amount }) => this.currentBalance.set(isEnough(amount) ? undefined : amount)),
      );
      onCleanup(() => balance.unsubscribe());
    });
  }

  protected onOrderSimReplaceButtonClick(): void {
    if (!this.isPrepaidMobile()) return this.openOrderSimReplaceInWendrix();

    this.walk.ask({
      send: () => this.readBalance(this.hasWarned),
      done: ({ amount }) => {
        if (isEnough(amount)) this.openOrderSimReplaceInWendrix();
        else this.warnOfLowBalance(amount);
      },
    });
  }

  protected closeValidationMessageAndTrackEvent(): void {
    this.currentBalance.set(undefined);
    this.walk.close();
    this.tracker.track('link', 'cancel');
  }

  private readBalance(again = false): Observable<PrepaidBalance> {
    return this.withVcn((vcn) =>
      this.prepaidBalanceStoreService.checkAndLoadPrepaidBalance(vcn, this.subscriptionId(), again),
    );
  }

  private openOrderSimReplaceInWendrix(): void {
    const wendrixUrl = this.walk.content();
    if (wendrixUrl) this.windowRef.secureOpen(wendrixUrl, '_self');
  }

  private warnOfLowBalance(amount: string): void {
    this.hasWarned = true;
    this.currentBalance.set(amount);
    this.tracker.track('view', 'low-prepaid-balance-warning');
  }

  private retrieveLinkInfo(iccid: string): Observable<string> {
    if (!iccid) throw new Error('The SIM has no number');

    return this.withVcn((vcn) =>
      this.encrypter.encryptParameters(
        OutgoingDeepLinkUseCase.COMMERCIAL_SIM_REPLACEMENT,
        this.encrypter.buildPadrelHttpParams(this.subscriptionId(), this.msisdn(), vcn, iccid, this.isPrepaidMobile()),
      ),
    );
  }
}
