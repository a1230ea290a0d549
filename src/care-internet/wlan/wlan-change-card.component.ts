import { afterRenderEffect, Component, computed, ElementRef, input, viewChild } from '@angular/core';
import { CARD_KIT, LoaderComponent } from '@care-ui';
import { CardState, CardWalk } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { HomeNetworkErrorComponent } from './home-network-error.component';

/** The frame of the cards that change a WLAN: around their overview or form it shows the wait and the outcome. */
@Component({
  selector: 'care-wlan-change-card',
  imports: [CARD_KIT, HomeNetworkErrorComponent, LoaderComponent],
  templateUrl: './wlan-change-card.component.html',
  styles: `
    :host {
      display: grid;
    }
  `,
})
export class WlanChangeCardComponent {
  readonly texts = input.required<'WLAN_CONFIG' | 'WLAN_PASSWORD'>();
  readonly walk = input.required<CardWalk<undefined>>();
  readonly isEditing = input.required<boolean>();
  readonly isAwayFromHome = input.required<boolean>();

  private readonly card = viewChild.required<unknown, ElementRef<HTMLElement>>('card', { read: ElementRef });
  private readonly view = computed(() => (OUTCOMES.includes(this.walk().state()) ? 'outcome' : this.isEditing()));

  protected readonly t = injectTexts('WLAN_SUBPAGE');

  constructor() {
    this.keepCustomerAtCard();
  }

  /** The button just pressed is gone, and a long form that closes would leave the card above the screen. */
  private keepCustomerAtCard(): void {
    let isFirstView = true;
    afterRenderEffect(() => {
      this.view();
      const card = this.card().nativeElement;
      const isElsewhere = document.activeElement !== document.body && !card.contains(document.activeElement);
      if (!isFirstView && !isElsewhere) card.focus();
      isFirstView = false;
    });
  }
}

const OUTCOMES: CardState[] = [CardState.PROCESS_SUCCESS, CardState.PROCESS_ERROR];
