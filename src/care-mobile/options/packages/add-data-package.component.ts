/*
 * Shows a card about data packages whose button leads to the helmdeck page for additional
 * packages, with the line's number as its input.
 */
import { Component, input } from '@angular/core';
import { OutgoingDeepLinkUseCase } from '@care-core';
import { ButtonCardComponent } from '@care-ui';
import { helmdeckPage } from '../../lines/helmdeck-link';
import { injectTexts } from '../../texts/texts';

/** Leads to the portal that sells data for abroad. */
@Component({
  selector: 'care-add-data-package',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-datapackages"
      trackingCategory="options"
      trackingLabel="buy-datapackages"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('LINKTEXT')"
      (buttonClicked)="buyData()"
    >
      <div class="stack">
        <p>{{ t('DESCRIPTION1') }}</p>
        <p>{{ t('DESCRIPTION2') }}</p>
      </div>
    </care-button-card>
  `,
})
export class AddDataPackageComponent {
  readonly msisdn = input<string>();

  protected readonly t = injectTexts('MOBILE.OPTIONS.DATA_PACKAGES');
  /**
   * The signal is handed over, not its value: inputs are not yet bound when fields are
   * initialised, so reading it here would give undefined for good.
   */
  protected readonly buyData = helmdeckPage(OutgoingDeepLinkUseCase.HELMDECK_ADDITIONAL_PACKAGES, this.msisdn);
}
