/*
 * Shows a fixed text in a box until the customer closes it. The box reports whether it was closed
 * for good, and that answer goes straight to the close of injectHint, which hides the box and
 * stores the marks.
 */
import { Component, input } from '@angular/core';
import { InfoBoxComponent } from '@care-ui';
import { injectTexts } from '../../texts/texts';
import { HintHideKey, injectHint } from './hint-hide.service';
import { withoutBreaks } from './without-breaks';

/** Tells customers of the small bundles that their line is faster for a while. */
@Component({
  selector: 'care-temp-speedup-corona-hint',
  imports: [InfoBoxComponent],
  template: `
    @if (!hint.hidden()) {
      <care-info-box
        closeable
        isFixedWidth
        trackingCategory="temp-speedup-corona-hint"
        [trackingLocation]="trackingLocation()"
        infoType="TEMP_SPEEDUP_CORONA_HINT"
        [infoBoxMessage]="t('TEMP_SPEEDUP_CORONA_HINT_TEXT')"
        [infoBoxMessageScreenReader]="withoutBreaks(t('TEMP_SPEEDUP_CORONA_HINT_TEXT'))"
        [showMainButton]="false"
        (onClose)="hint.close($event)"
      />
    }
  `,
})
export class TempSpeedupCoronaHintComponent {
  readonly accountNumber = input.required<string>();
  readonly trackingLocation = input<string>();

  /**
   * A template reaches only members of its class, so the imported function has to become one.
   */
  protected readonly withoutBreaks = withoutBreaks;
  protected readonly t = injectTexts();
  /**
   * The account number is passed as a signal and not read here: a required input has no value yet
   * while the fields are set up, and reading it would throw.
   */
  protected readonly hint = injectHint(() => HintHideKey.HIDE_TEMP_SPEEDUP_CORONA_HINT, this.accountNumber);
}
