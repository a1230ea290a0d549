/*
 * Frames the card for the registered devices in an accordion that starts expanded. It takes no
 * input and loads nothing; it only supplies the title, the description and the tracking labels,
 * while the card inside brings its own texts and behaviour.
 */
import { Component } from '@angular/core';
import { AccordionComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { DeviceOverviewComponent } from './device-overview.component';

@Component({
  selector: 'care-device-accordion-item',
  imports: [AccordionComponent, DeviceOverviewComponent],
  template: `
    <care-accordion
      isExpanded
      trackingProductCategory="box-inventory"
      trackingLocation="accordion-registered-devices"
      trackingLabel="registered-devices"
      [accordionTitle]="t('TITLE')"
      [accordionSubtitle]="t('DESCRIPTION')"
    >
      <div accordion-content class="card-grid"><care-device-overview /></div>
    </care-accordion>
  `,
})
export class DeviceAccordionItemComponent {
  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.DEVICE_ACCORDION');
}
