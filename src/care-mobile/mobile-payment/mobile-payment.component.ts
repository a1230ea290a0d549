/*
 * Finds the line of the page, loads its payment authorizations and turns the state of that loading
 * into signals for the template. The amount card runs a walk of its own, so either can fail
 * without the other. When an entry has been ended, the page takes it out of the loaded lists
 * itself and does not wait for a new answer.
 */
import { Component, computed, inject } from '@angular/core';
import { CareTrackingService, createPhoneNumberModel } from '@care-core';
import {
  CARD_KIT,
  injectSeasonEvent,
  ReindeerFlyoutComponent,
  ReindeerFoundComponent,
  SeasonEventType,
  SubpageComponent,
  subpageMobileLine,
} from '@care-ui';
import { CardState } from '@front-end-library';
import { MobilePaymentAmountComponent } from './mobile-payment-amount.component';
import { MobilePaymentMarvoPayComponent } from './mobile-payment-marvo-pay.component';
import { MobilePaymentRelatedTopicsComponent } from './mobile-payment-related-topics.component';
import { paymentsWalk } from './payments-walk';
import { MobilePaymentActiveSubscriptionComponent } from './providers/mobile-payment-active-subscription.component';
import { MobilePaymentAuthorizationComponent } from './providers/mobile-payment-authorization.component';
import { MobilePaymentAuthorizationsErrorComponent } from './providers/mobile-payment-authorizations-error.component';
import { MobilePaymentCancelledSubscriptionComponent } from './providers/mobile-payment-cancelled-subscription.component';
import { TilloAuthorization, TilloService, withEnded } from './tillo.service';

/** What a line pays to other companies through its bill, and who may bill it. */
@Component({
  selector: 'care-mobile-payment',
  imports: [
    CARD_KIT,
    MobilePaymentActiveSubscriptionComponent,
    MobilePaymentAmountComponent,
    MobilePaymentAuthorizationComponent,
    MobilePaymentAuthorizationsErrorComponent,
    MobilePaymentCancelledSubscriptionComponent,
    MobilePaymentMarvoPayComponent,
    MobilePaymentRelatedTopicsComponent,
    ReindeerFlyoutComponent,
    ReindeerFoundComponent,
    SubpageComponent,
  ],
  templateUrl: './mobile-payment.component.html',
})
export class MobilePaymentComponent {
  private readonly tilloService = inject(TilloService);

  /**
   * Declared first because the walk below receives this signal while the fields are set up. It can
   * be undefined, hence the careful access to the name.
   */
  protected readonly mobile = subpageMobileLine('MOBILE_PAYMENT.NAVIGATION_TITLE');
  /**
   * Empty for a missing line or a name that is no valid phone number, as the provider cards
   * require a string.
   */
  protected readonly msisdn = computed(() => createPhoneNumberModel(this.mobile()?.name).apiFormat ?? '');
  protected readonly showTobbo = injectSeasonEvent(SeasonEventType.FINDING_TOBBO);

  private readonly walk = paymentsWalk(this.mobile, (vcn, msisdn) => this.tilloService.getAuthorizations(vcn, msisdn));

  /**
   * Just the first load counts here and in the error below. When a later one fails, the lists
   * already shown remain.
   */
  protected readonly isLoading = computed(() => this.walk.state() === CardState.INITIAL_LOADING);
  protected readonly showTilloAuthorizationsError = computed(() => this.walk.state() === CardState.INITIAL_ERROR);
  protected readonly tilloAuthorizations = this.walk.content;

  constructor() {
    // Runs once for each opening of the page, whether or not the line is known by then.
    inject(CareTrackingService).trackPage('dashboard', 'mobile/payment');
  }

  /**
   * Changes the loaded lists on the spot, finding the entry by its id, without a request.
   */
  protected showEnded({ authorizationId }: TilloAuthorization): void {
    this.walk.update((lists) => withEnded(lists, authorizationId));
  }
}
