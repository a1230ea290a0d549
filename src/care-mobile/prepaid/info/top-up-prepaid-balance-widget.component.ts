/*
 * Draws a card with the credit of one prepaid line and a button that leads to the portal for
 * topping up. The walk takes the line's id as its subject and asks the balance store; the template
 * then chooses between the amount, an error text and a skeleton. The button works with the phone
 * number instead of the id and takes nothing from the walk.
 */
import { Component, inject, input } from '@angular/core';
import { injectAgentView, injectWithVcn, OutgoingDeepLinkUseCase, PriceDotdashPipe } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { helmdeckPage } from '../../lines/helmdeck-link';
import { injectTexts } from '../../texts/texts';
import { PrepaidBalanceStoreService } from '../prepaid-balance-store.service';

/** The way to top up stands from the start; only the sentence about the credit waits for its answer. */
@Component({
  selector: 'care-top-up-prepaid-balance-widget',
  imports: [AgentInfoComponent, ButtonCardComponent, PriceDotdashPipe, TranslatePipe],
  template: `
    <care-button-card
      isLink
      trackingLocation="tile-balance"
      trackingCategory="prepaid"
      trackingLabel="top-up-balance"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="topUp()"
    >
      <div class="stack">
        @if (walk.content(); as balance) {
          <p>{{ t('TEXT_1').trim() }}&nbsp;{{ balance.amount | priceDotdash }}.</p>
        } @else if (walk.error()) {
          <p>{{ 'HUB.BALANCE.WIDGET.ERROR' | translate }}</p>
        } @else {
          <div class="skeleton"></div>
        }
        <p>{{ t('TEXT_2') }}</p>
      </div>
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-button-card>
  `,
  styles: '.skeleton { height: 1.5rem; }',
})
export class TopUpPrepaidBalanceWidgetComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly msisdn = input.required<string>();

  private readonly withVcn = injectWithVcn();
  private readonly balances = inject(PrepaidBalanceStoreService);

  protected readonly t = injectTexts('PREPAID.BALANCE');
  protected readonly agentView = injectAgentView();
  /**
   * Hands over the signal and not its value: a required input has no value yet while the fields
   * are set up, and reading it here would throw.
   */
  protected readonly topUp = helmdeckPage(OutgoingDeepLinkUseCase.HELMDECK_TOPUP_BALANCE, this.msisdn);
  protected readonly walk = cardWalk({
    subject: this.bundleIntegrationId,
    // Passes on no `again`, unlike the walk of the packages: the balance store repeats a failed
    // load for the next one who asks anyway.
    load: (id) => this.withVcn((vcn) => this.balances.checkAndLoadPrepaidBalance(vcn, id)),
  });
}
