/*
 * Renders the name and postal address of the customer it is given, and hands a click on the card's
 * button over to the address portal. Data flows one way: the customer comes in through the input,
 * and the function that makes the URL goes out to the portal opener. The widget keeps no state of
 * its own and saves nothing.
 */
import { Component, inject, input } from '@angular/core';
import { BoreaUrlFactoryService, CustomerModel, injectAgentView } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { injectAddressPortal } from './address-portal';

/** The customer's main address, and the way to report a move. */
@Component({
  selector: 'care-addresses-widget',
  imports: [AgentInfoComponent, ButtonCardComponent],
  template: `
    @let address = customer()?.address;
    <care-button-card
      trackingLocation="tile-change-address"
      trackingCategory="my-data"
      trackingLabel="change-address"
      [agentView]="agentView()"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('CHANGE_ADDRESS')"
      (buttonClicked)="onChangeAddressButtonClick()"
    >
      <p>
        {{ customer()?.fullName }}<br />
        {{ address?.street }} {{ address?.houseNumber }}<br />
        {{ address?.postCode }} {{ address?.city }}
      </p>
      <care-agent-info [heading]="t('AGENT_INFO_TITLE')" [message]="t('AGENT_INFO')" />
    </care-button-card>
  `,
  styles: 'p { overflow-wrap: anywhere; }',
})
export class AddressesWidgetComponent {
  /**
   * Optional: while no customer is set, the template's `?.` leaves the lines blank instead of
   * failing.
   */
  readonly customer = input<CustomerModel>();

  private readonly boreaUrlFactoryService = inject(BoreaUrlFactoryService);
  private readonly openAddressPortal = injectAddressPortal();

  protected readonly t = injectTexts('PROFILE.ADDRESSES.OWN_ADDRESS');
  protected readonly agentView = injectAgentView();

  protected onChangeAddressButtonClick(): void {
    // Hands over the factory function itself, uncalled, so no URL is built here.
    this.openAddressPortal(this.boreaUrlFactoryService.createChangeAddressUrl);
  }
}
