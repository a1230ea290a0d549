import { Component, input } from '@angular/core';
import { LinkCardComponent } from '@care-ui';
import { AriaCardLocation } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { dataPackageLink } from '../../usage/data-package-link';

/** Leads to the portal that sells data for abroad. */
@Component({
  selector: 'care-add-data-package',
  imports: [LinkCardComponent],
  template: `
    <care-link-card
      trackingLocation="tile-datapackages"
      trackingCategory="options"
      trackingLabel="buy-datapackages"
      [cardLocation]="AriaCardLocation.ACCORDION"
      [cardTitle]="t('TITLE')"
      [linkText]="t('LINKTEXT')"
      [address]="helmdeckLinkUrl()"
    >
      <div class="stack">
        <p>{{ t('DESCRIPTION1') }}</p>
        <p>{{ t('DESCRIPTION2') }}</p>
      </div>
    </care-link-card>
  `,
})
export class AddDataPackageComponent {
  readonly msisdn = input<string>();

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MOBILE.OPTIONS.DATA_PACKAGES');
  protected readonly helmdeckLinkUrl = dataPackageLink(this.msisdn);
}
