import { booleanAttribute, computed, Directive, inject, input } from '@angular/core';
import { injectNearestTracker } from '../tracking/tracker';
import { CardState } from './card-state';
import { CardComponent } from './card.component';

/** What every part of a card's walk is told by its card. */
@Directive()
export class CardPartDirective {
  readonly currentState = input<CardState | null>();
  /** The part sends its events, with place and category of the nearest `qoxTracker`. */
  readonly tracked = input(false, { transform: booleanAttribute });
  readonly optionalTrackingLocation = input<string | null>();
  readonly optionalTrackingCategory = input<string | null>();

  /** That of its card, when it is given none. */
  readonly state = computed(() => this.currentState() ?? this.card?.state());

  private readonly card = inject(CardComponent, { optional: true });
  private readonly tracker = injectNearestTracker(this.optionalTrackingLocation, this.optionalTrackingCategory);

  /** Parts report by themselves only where the card asks for it. */
  track(action: 'button' | 'view', label: string): void {
    const hasOwnPair = this.optionalTrackingLocation() && this.optionalTrackingCategory();
    if (this.tracked() || hasOwnPair) this.tracker.track(action, label);
  }
}

export const CARD_PART = {
  directive: CardPartDirective,
  inputs: ['currentState', 'tracked', 'optionalTrackingLocation', 'optionalTrackingCategory'],
};
