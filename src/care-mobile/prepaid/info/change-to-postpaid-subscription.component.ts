/*
 * Offers a button that trades the data of a prepaid line for an exchange id and then leaves for
 * the shop with that id in the address. A click first checks that the line is complete, then sends
 * its description through the card walk, and only a successful answer opens the shop. Errors are
 * shown on the card, where they can be closed.
 */
import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  getE164WithoutLeadingPlus,
  injectLanguage,
  injectVcn,
  ParameterExchangeService,
  PortalUrlFactoryService,
  UserStoreService,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker, LocationRef, QueryParameterUseCase, WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

const VEKO_URL = '/browsing_veko';
/**
 * Already contains the question mark, so the shop addresses it is appended to must not have a
 * query of their own.
 */
const EXCHANGE_PARAM = '?exchangeId';
const TTL_IN_MINUTES = 120;
const TARGET_SYSTEM_ASPECT = 'ng';

/** Hands the line over to the shop, where a subscription is chosen for it. */
@Component({
  selector: 'care-change-to-postpaid-subscription',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="walk.state()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <p card-content>{{ t('TEXT') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="change-prepaid-subscription"
        [buttonText]="t('BUTTON')"
        (onButtonClick)="createUrlAndNavigateToChangeSubscription()"
      />
      <care-card-error card-error [optionalHttpErrorResponse]="walk.error()" (onClose)="walk.close()" />
    </qox-card>
  `,
})
export class ChangeToPostpaidSubscriptionComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly msisdn = input.required<string>();

  private readonly exchange = inject(ParameterExchangeService);
  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly locationRef = inject(LocationRef);
  private readonly language = injectLanguage();
  /**
   * Undefined until the user store has answered; openShop treats that like a customer who is no
   * agent.
   */
  private readonly isAgent = toSignal(inject(UserStoreService).isAgent());
  private readonly vcn = injectVcn();

  protected readonly t = injectTexts('PREPAID.ABOCHANGE');
  protected readonly tracker = injectTracker('tile-change-prepaid-subscription', 'prepaid');
  /**
   * Has no load, so nothing is fetched when the card appears. The walk serves the request that the
   * button sends.
   */
  protected readonly walk = cardWalk({ subject: this.bundleIntegrationId });

  protected createUrlAndNavigateToChangeSubscription(): void {
    // Kept in a constant so that the check below also narrows the type inside the send callback.
    const vcn = this.vcn();
    // Being required does not keep an input from being an empty string, so all three values are
    // checked.
    if (!vcn || !this.msisdn() || !this.bundleIntegrationId()) {
      // Shows the error without sending anything, so no exchange id is requested for an incomplete
      // line.
      this.walk.goTo(CardState.PROCESS_ERROR);
      return;
    }

    this.walk.ask({
      // The line is described inside the callback, so language and page address are read when the
      // request is sent.
      send: () => this.exchange.generateExchangeId(this.describeLine(vcn), vcn, TTL_IN_MINUTES),
      done: ({ exchangeId }) => this.openShop(exchangeId),
    });
  }

  /**
   * Collects what is stored under the exchange id. The number is passed through the helper and
   * gets its plus here, so it is sent with a leading plus. Finishing and cancelling both lead back
   * to the page that is open now.
   */
  private describeLine(vcn: string): Record<string, string> {
    const { href } = this.locationRef.nativeLocation;
    return {
      vcn,
      lang: this.language(),
      assetIntegrationId: this.bundleIntegrationId(),
      msisdn: `+${getE164WithoutLeadingPlus(this.msisdn())}`,
      useCase: QueryParameterUseCase.Pre2Post,
      aspect: TARGET_SYSTEM_ASPECT,
      returnUrl: href,
      cancelUrl: href,
    };
  }

  private openShop(exchangeId: string): void {
    const shop = this.isAgent() ? VEKO_URL : this.urls.createPreToPostpaidUrl();
    // Encoded because the id becomes part of a query: a+b is sent as a%2Bb, whereas a bare plus
    // could be read as a space. The shop replaces the current page, which is why the description
    // carries the way back.
    this.windowRef.secureOpen(`${shop}${EXCHANGE_PARAM}=${encodeURIComponent(exchangeId)}`, '_self');
  }
}
