/*
 * Shows a collapsible list of three fixed texts and has its use tracked under the same location as
 * the contact card. It takes no inputs and keeps no state of its own.
 */
import { Component } from '@angular/core';
import { CollapsibleComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';

/** What the operator sends to a contact number or address. */
@Component({
  selector: 'care-contact-uses',
  imports: [CollapsibleComponent, TranslatePipe],
  template: `
    <care-collapsible
      trackingLocation="tile-change-main-contact"
      trackingProductCategory="my-data"
      trackingLabel="check-further-information"
    >
      <span collapsible-title>{{ 'COMMON.FURTHER_INFORMATION' | translate }}</span>
      <ul collapsible-content class="bullet-list">
        <li>{{ t('ONE') }}</li>
        <li>{{ t('TWO') }}</li>
        <li>{{ t('THREE') }}</li>
      </ul>
    </care-collapsible>
  `,
  styles: `
    :host {
      margin-block: calc(-1 * var(--space-3)) calc(-1 * var(--space-2));
    }

    ul {
      padding-bottom: var(--space-2);
    }
  `,
})
export class ContactUsesComponent {
  /**
   * Completes the short keys of the list, such as `ONE`. The title's key lies outside this group
   * and therefore goes through the `translate` pipe.
   */
  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE.FURTHER_INFORMATION');
}
