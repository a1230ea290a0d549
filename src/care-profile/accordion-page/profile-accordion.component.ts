/*
 * Derives everything a section's accordion needs from one key and keeps no open state itself:
 * `isExpanded` comes from the parent, which hears of a tap through `expanded`.
 */
import { Component, input, output } from '@angular/core';
import { CustomerProfileAccordion } from '@care-core';
import { AccordionComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';

/** The frame of a section: its texts, its id and its events follow from its name. */
@Component({
  selector: 'care-profile-accordion',
  imports: [AccordionComponent, TranslatePipe],
  template: `
    @let id = CustomerProfileAccordion[section()];
    @let topic = section() === 'ADDRESSES' ? 'address' : id;
    <care-accordion
      iconClass="icon-account"
      trackingLocation="myprofile"
      [trackingProductCategory]="'change-' + topic"
      [trackingLabel]="topic + '-accordion'"
      [accordionId]="id"
      [accordionTitle]="'PROFILE.' + section() + '.TITLE' | translate"
      [accordionSubtitle]="'PROFILE.' + section() + '.SUBTITLE' | translate"
      [isExpanded]="isExpanded()"
      (onAccordionExpanded)="expanded.emit()"
    >
      <ng-content ngProjectAs="[accordion-content]" />
    </care-accordion>
  `,
})
export class ProfileAccordionComponent {
  /**
   * The key of the enum, not its value: `PAYMENT` gives the id `payment`, the tracking
   * `change-payment` and `payment-accordion`, and the title `PROFILE.PAYMENT.TITLE`. Only
   * `ADDRESSES` is tracked under another word than its id.
   */
  readonly section = input.required<keyof typeof CustomerProfileAccordion>();
  readonly isExpanded = input.required<boolean>();
  readonly expanded = output<void>();

  /**
   * A template reaches only members of its class, so the enum has to be one.
   */
  protected readonly CustomerProfileAccordion = CustomerProfileAccordion;
}
