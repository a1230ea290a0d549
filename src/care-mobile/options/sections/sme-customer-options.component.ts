/*
 * Prepares the options page for a business customer from the same three inputs as the residential
 * view. `lineOptions` brings the loaded data and its statuses, while `mobile` and `vcn` feed the
 * callbacks that carry an order into the contract. The class reads nothing from the route, so
 * neither path nor use case reaches its template through it.
 */
import { Component, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { AccordionComponent } from '@care-ui';
import {
  BundleOptionTileView,
  IsPermittedDirective,
  LibOptionChangeComponent,
  OPTION_MODIFICATION,
} from '@front-end-library';
import { whenContractOrdered } from '../../contract/contract-order';
import { injectTexts } from '../../texts/texts';
import { MultiDeviceOptionsComponent } from '../multi-device/multi-device-options.component';
import { AdditionalPackagesComponent } from '../packages/additional-packages.component';
import { withOption } from '../packages/option-order';
import { OtherOptionsComponent } from '../tv-flux/other-options.component';
import { withTvFlux } from '../tv-flux/tv-flux-offer';
import { isListInTime, LineOptions } from './line-options';

/** Not everybody in a business may change options, and nobody buys data packages here. */
@Component({
  selector: 'care-sme-customer-options',
  imports: [
    AccordionComponent,
    AdditionalPackagesComponent,
    IsPermittedDirective,
    LibOptionChangeComponent,
    MultiDeviceOptionsComponent,
    OtherOptionsComponent,
  ],
  templateUrl: './sme-customer-options.component.html',
  styles: `
    care-other-options {
      margin-top: var(--space-6);

      @media (width < 480px) {
        margin-inline: var(--edge);
      }
    }
  `,
  host: { class: 'sections' },
})
export class SmeCustomerOptionsComponent {
  readonly vcn = input<string>();
  readonly mobile = input<ItemModel>();
  readonly lineOptions = input.required<LineOptions>();

  /**
   * Gets the signal and not its value, since the required input cannot be read while fields are
   * initialised.
   */
  protected readonly isListInTime = isListInTime(this.lineOptions);
  protected readonly categoryCode = OPTION_MODIFICATION;
  protected readonly tileView = BundleOptionTileView.SwitchOnly;
  /**
   * Changes the contract's `options`, the list from which the page takes the codes for its
   * catalogue lookup.
   */
  protected readonly whenOptionOrdered = whenContractOrdered(this.mobile, this.vcn, withOption);
  /**
   * Changes `otherOptions` instead, so a TV Flux order leaves the codes for the lookup as they
   * were.
   */
  protected readonly whenTvFluxOrdered = whenContractOrdered(this.mobile, this.vcn, withTvFlux);
  protected readonly t = injectTexts('MOBILE.OPTIONS');
}
