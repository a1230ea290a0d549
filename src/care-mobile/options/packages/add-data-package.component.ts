import { Component, input } from '@angular/core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { dataPackageLink } from '../../usage/data-package-link';

/** Leads to the portal that sells data for abroad. */
@Component({
  selector: 'care-add-data-package',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <div card-content class="stack">
        <p>{{ t('DESCRIPTION1') }}</p>
        <p>{{ t('DESCRIPTION2') }}</p>
      </div>
      <a
        button-section
        class="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="buy-datapackages"
        [attr.href]="helmdeckLinkUrl()"
      >
        {{ t('LINKTEXT') }}
      </a>
    </qox-card>
  `,
})
export class AddDataPackageComponent {
  readonly msisdn = input<string>();

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MOBILE.OPTIONS.DATA_PACKAGES');
  protected readonly tracker = injectTracker('tile-datapackages', 'options');
  protected readonly helmdeckLinkUrl = dataPackageLink(this.msisdn);
}
