/*
 * Shows a static card with instructions and one button that leads to a speed test outside this
 * page. The card's texts and the address of the test come from the same group of texts, so both
 * are changed there and not in the code. The card needs no input and loads nothing.
 */
import { Component, inject } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** The way to a speed test for computers. */
@Component({
  selector: 'care-internet-speed-test',
  imports: [CARD_KIT],
  template: `
    <qox-card doubleHeight [qoxTracker]="tracker">
      <div card-title class="spread spread--top">
        <qox-card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
        <vyn-icon iconName="icon-computer" size="3" />
      </div>
      <div card-content class="stack">
        <p>{{ t('CNLAB_TEXT_1') }}</p>
        <ul class="bullet-list">
          <li>{{ t('CNLAB_TEXT_LIST_1') }}</li>
          <li>{{ t('CNLAB_TEXT_LIST_2') }}</li>
          <li>{{ t('CNLAB_TEXT_LIST_3') }}</li>
        </ul>
        <p>{{ t('CNLAB_TEXT_2') }}</p>
      </div>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="to-cnlab"
        [buttonText]="t('CNLAB_BUTTON')"
        (onButtonClick)="toCnlab()"
      />
    </qox-card>
  `,
  styles: `
    /* Higher than its title, it would push the line below the other cards' lines. */
    vyn-icon {
      margin-block: -2px;
    }
  `,
})
export class InternetSpeedTestComponent {
  /**
   * Links are opened through this wrapper instead of the global window, so a test can replace it.
   */
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.SPEED_TEST');
  protected readonly tracker = injectTracker('tile-internet-speedtest', 'internet-speed');

  /**
   * Looks the address up at the moment of the click and opens it in a new tab, which leaves this
   * page as it was.
   */
  protected toCnlab(): void {
    this.windowRef.secureOpen(this.t('CNLAB_LINK'), '_blank');
  }
}
