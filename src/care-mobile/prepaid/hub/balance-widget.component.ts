/*
 * Shows the credit of a line and opens the address for topping it up, using two separate requests
 * that depend on the same line id. The card walk loads the balance and holds the content. The side
 * answer first finds the phone number of the line and then asks for the address with it.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input } from '@angular/core';
import {
  getFormattedPrice,
  injectAgentView,
  OutgoingDeepLinkUseCase,
  PriceDotdashPipe,
  sideAnswer,
  requireVcn,
} from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, injectTracker, WindowRef } from '@front-end-library';
import { switchMap } from 'rxjs';
import { injectHelmdeckLink } from '../../lines/helmdeck-link';
import { injectTexts } from '../../texts/texts';
import { PrepaidBalanceStoreService } from '../prepaid-balance-store.service';
import { PrepaidBalance, PrepaidBalanceState } from '../prepaid-balance.service';
import { injectPhoneNumberOfLine } from './phone-number-of-line';

/**
 * Partial, because a state may have no entry here. LOW gives the class low, while a state such as
 * OTHER ends in the fallback of colorClass.
 */
const colorClasses: Partial<Record<string, string>> = {
  [PrepaidBalanceState.SUFFICIENT]: 'sufficient',
  [PrepaidBalanceState.LOW]: 'low',
  [PrepaidBalanceState.EXCEEDED]: 'insufficient',
};

/** The credit of a prepaid line, and the way to top it up. Either can fail without the other. */
@Component({
  selector: 'care-balance-widget',
  imports: [CARD_KIT, NgTemplateOutlet, PriceDotdashPipe],
  templateUrl: './balance-widget.component.html',
  styleUrl: './balance-widget.component.scss',
})
export class BalanceWidgetComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input<string>();

  private readonly balances = inject(PrepaidBalanceStoreService);
  private readonly windowRef = inject(WindowRef);
  private readonly phoneNumberOf = injectPhoneNumberOfLine();
  private readonly topUpLinkOf = injectHelmdeckLink(OutgoingDeepLinkUseCase.HELMDECK_TOPUP_BALANCE);

  protected readonly t = injectTexts('HUB.BALANCE.WIDGET');
  protected readonly tracker = injectTracker('tile-balance', 'prepaid-hub');
  protected readonly isPhone = injectIsPhoneView();
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({
    subject: this.bundleIntegrationId,
    load: (id) => this.balances.checkAndLoadPrepaidBalance(requireVcn(this.vcn()), id),
  });
  protected readonly colorClass = computed(() => colorClasses[this.walk.content()?.state ?? ''] ?? '');

  /** Null when it cannot be had. */
  protected readonly helmdeckTopupUrl = sideAnswer(
    this.bundleIntegrationId,
    (id) => this.phoneNumberOf(id).pipe(switchMap(this.topUpLinkOf)),
    { ifFailed: () => null },
  );
  /**
   * Only null means failure. While the address is still on its way the value is undefined, so no
   * error is reported too early.
   */
  protected readonly helmdeckUrlLoadingError = computed(() => this.helmdeckTopupUrl() === null);

  /**
   * Words the credit from its amount and state. An amount of 0 that is LOW gives the amount and
   * the used-up note; 0 that is EXCEEDED gives the note alone; -4.2 that is EXCEEDED gives only
   * the negative sentence.
   */
  protected spoken({ amount, state }: PrepaidBalance): string {
    const price = getFormattedPrice(amount);
    const isExceeded = state === PrepaidBalanceState.EXCEEDED;
    // The amount is text, so it is compared with the text 0 and not with a number.
    const isUsedUp = amount === '0';
    // The negative sentence says minus in words, so the sign is taken out of the price: -4.20 goes
    // in as 4.20.
    const sentences = [
      !isExceeded && this.t('ARIA.AMOUNT', { amount: price }),
      isUsedUp && this.t('ARIA.AMOUNT_ZERO'),
      isExceeded && !isUsedUp && this.t('ARIA.AMOUNT_NEGATIVE', { amount: String(price).replace('-', '') }),
    ];
    // Conditions that do not hold leave false in the list, which has to go before the sentences
    // are joined.
    return sentences.filter(Boolean).join(' ');
  }

  protected onTopUpButtonClick(): void {
    const address = this.helmdeckTopupUrl();
    // A click does nothing while the address is pending or after it has failed. Otherwise the
    // address replaces the current page.
    if (address) this.windowRef.secureOpen(address, '_self');
  }
}
