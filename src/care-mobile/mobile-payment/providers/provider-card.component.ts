import { Component, inject, input, output } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { cardFlip, cardWalk, injectTracker } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { paymentsOf, TilloAuthorization, TilloService } from '../tillo.service';

/** Where the card's events come from, and the labels of its three steps. */
export interface ProviderCardEvents {
  location: string;
  start: string;
  confirm: string;
  success: string;
}

/** A provider's right to bill the line. The content describes it; the back of the card asks before it is ended. */
@Component({
  selector: 'care-provider-card',
  imports: [CARD_KIT],
  templateUrl: './provider-card.component.html',
  styles: ':host { display: grid; }',
})
export class ProviderCardComponent {
  readonly entry = input.required<TilloAuthorization>();
  readonly msisdn = input.required<string>();
  readonly buttonText = input.required<string>();
  readonly orderTitle = input.required<string>();
  readonly orderText = input.required<string>();
  readonly events = input.required<ProviderCardEvents>();
  /** The customer has read that the provider’s right has ended. */
  readonly cancelled = output();

  private readonly tilloService = inject(TilloService);

  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
  protected readonly common = injectTexts('COMMON');
  protected readonly tracker = injectTracker(() => this.events().location, 'mobile-payment');
  protected readonly walk = cardWalk({ subject: () => paymentsOf(this.msisdn()) });
  protected readonly flip = cardFlip(this.walk);

  protected confirm(): void {
    const { authorizationId, authorizationType, provider } = this.entry();
    this.walk.order({
      title: this.orderTitle(),
      send: () => {
        this.tracker.track('button', this.events().confirm);
        return this.tilloService.deleteAuthorization(authorizationId, this.msisdn(), authorizationType, provider);
      },
      done: () => this.tracker.track('view', this.events().success, 'selfCared'),
      failed: () => this.tracker.track('view', 'error'),
    });
  }

  protected closeConfirmation(): void {
    this.closeCard('close-confirmation');
    this.cancelled.emit();
  }

  protected closeCard(label: string): void {
    this.walk.close();
    this.tracker.track('button', label);
  }
}
