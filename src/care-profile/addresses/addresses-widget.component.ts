import { Component, inject, input } from '@angular/core';
import { BoreaUrlFactoryService, CustomerModel, injectAgentView, injectIsAgentWhitelisted } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { injectAddressPortal } from './address-portal';

/** The customer's main address, and the way to report a move. */
@Component({
  selector: 'care-addresses-widget',
  imports: [CARD_KIT],
  template: `
    @let address = customer()?.address;
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <p card-content>
        {{ customer()?.fullName }}<br />
        {{ address?.street }} {{ address?.houseNumber }}<br />
        {{ address?.postCode }} {{ address?.city }}
      </p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="change-address"
        [buttonText]="t('CHANGE_ADDRESS')"
        (onButtonClick)="onChangeAddressButtonClick()"
      />
      @if (isVavavezirWhitelistedAgent()) {
        <qox-card-agent-info [title]="t('AGENT_INFO_TITLE')">
          <p [innerHTML]="t('AGENT_INFO')"></p>
        </qox-card-agent-info>
      }
    </qox-card>
  `,
  styles: 'p { overflow-wrap: anywhere; }',
})
export class AddressesWidgetComponent {
  readonly customer = input<CustomerModel>();

  private readonly boreaUrlFactoryService = inject(BoreaUrlFactoryService);
  private readonly openAddressPortal = injectAddressPortal();

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('PROFILE.ADDRESSES.OWN_ADDRESS');
  protected readonly tracker = injectTracker('tile-change-address', 'my-data');
  protected readonly agentView = injectAgentView();
  protected readonly isVavavezirWhitelistedAgent = injectIsAgentWhitelisted();

  protected onChangeAddressButtonClick(): void {
    this.openAddressPortal(this.boreaUrlFactoryService.createChangeAddressUrl);
  }
}
