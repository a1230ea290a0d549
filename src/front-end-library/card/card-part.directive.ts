import { Directive, inject, input } from '@angular/core';
import { TrackingEvent } from '../tracking/tracking-event';
import { TrackingService } from '../tracking/tracking.service';
import { CardState } from './card-state';

/** What every part of a card's walk is told by its card. */
@Directive()
export class CardPartDirective {
  readonly currentState = input<CardState | null>();
  readonly optionalTrackingLocation = input<string | null>();
  readonly optionalTrackingCategory = input<string | null>();

  private readonly trackingService = inject(TrackingService);

  /** Parts report by themselves only where the card has named its place and category. */
  track(action: 'button' | 'view', label: string): void {
    const location = this.optionalTrackingLocation();
    const category = this.optionalTrackingCategory();
    if (location && category) this.trackingService.trackEvent(new TrackingEvent(action, location, category, label));
  }
}

export const CARD_PART = {
  directive: CardPartDirective,
  inputs: ['currentState', 'optionalTrackingLocation', 'optionalTrackingCategory'],
};
