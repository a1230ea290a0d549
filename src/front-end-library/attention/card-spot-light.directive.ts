/*
 * Decides when its host element may claim the highlight and sets a class on it while it has it.
 * Two conditions have to meet, in either order: the element has been shown and its card is past
 * the first load. The spot light service then decides whether the address asks for this use case.
 */
import { afterRenderEffect, DestroyRef, Directive, ElementRef, inject, input, signal } from '@angular/core';
import { DeepLinkUseCase } from '../access/deep-link-use-case';
import { CardState } from '../card/card-state';
import { onShown } from './on-shown';
import { SpotLightService } from './spot-light.service';

/** Shows the customer the card that a deep link names, as soon as it has something to show. */
@Directive({
  selector: '[qoxCardSpotLight]',
  host: { '[class.spot-light]': 'isHighlighted()' },
})
export class CardSpotLightDirective {
  readonly useCase = input<DeepLinkUseCase | null>();
  /**
   * Left unset, it counts as loaded, so an element without a state can be highlighted as soon as
   * it is shown.
   */
  readonly currentState = input<CardState | null>();

  private readonly spotLight = inject(SpotLightService);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /**
   * A signal, so that the effect below runs again once the element is shown. It stays true from
   * then on.
   */
  private readonly isShown = signal(false);

  constructor() {
    onShown(() => this.isShown.set(true));
    afterRenderEffect(() => {
      const hasSomethingToShow = this.isShown() && this.currentState() !== CardState.INITIAL_LOADING;
      if (hasSomethingToShow && this.spotLight.isWanted(this.useCase())) this.spotLight.highlight(this.element);
    });
    inject(DestroyRef).onDestroy(() => {
      // Only the element that has the highlight may end it; otherwise the removal of any other
      // card would put it out.
      if (this.isHighlighted()) this.spotLight.end();
    });
  }

  protected isHighlighted(): boolean {
    return this.spotLight.highlighted() === this.element;
  }
}
