import { Component, input, output } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Stands in for the card of a forwarding that has a schedule, and while that is not known yet. */
@Component({
  selector: 'care-configuration-card-fallback',
  imports: [CARD_KIT],
  templateUrl: './configuration-card-fallback.component.html',
})
export class ConfigurationCardFallbackComponent {
  readonly type = input.required<'BUSY' | 'NO_ANSWER'>();
  readonly loading = input(false);
  readonly buttonClick = output<void>();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_FORWARDING');
  protected readonly tracker = injectTracker(
    () => `tile-${this.type()}-call-forwarding-fallback`,
    'telephony-callforwarding',
  );
}
