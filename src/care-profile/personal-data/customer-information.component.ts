import { Component, input, signal } from '@angular/core';
import { CustomerModel } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { injectWhitelistedAgentView } from '../whitelisted-agent-view';
import { CustomerInformationDetailComponent } from './customer-information-detail.component';
import { CustomerInformationOverviewComponent } from './customer-information-overview.component';

type CustomerInformationStep = 'CUSTOMER_INFORMATION_OVERVIEW' | 'CUSTOMER_INFORMATION_DETAIL';

/** Name and date of birth, which only a shop can change. */
@Component({
  selector: 'care-customer-information',
  imports: [CARD_KIT, CustomerInformationDetailComponent, CustomerInformationOverviewComponent],
  template: `
    <qox-card qoxCardSpotLight useCase="changeCustomerInformation" [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('CUSTOMER_INFORMATION.TITLE')" cardLocation="ACCORDION" />
      <care-fade-and-height card-content preventOnLoadAnimation [animationActivator]="currentStep()">
        @if (currentStep() === 'CUSTOMER_INFORMATION_OVERVIEW') {
          <care-customer-information-overview
            [customer]="customer()"
            (onChangeType)="currentStep.set('CUSTOMER_INFORMATION_DETAIL')"
          />
        }
        @defer (on idle; when currentStep() === 'CUSTOMER_INFORMATION_DETAIL') {
          @if (currentStep() === 'CUSTOMER_INFORMATION_DETAIL') {
            <care-customer-information-detail
              (onCloseConfiguration)="currentStep.set('CUSTOMER_INFORMATION_OVERVIEW')"
            />
          }
        }
      </care-fade-and-height>
      <care-agent-info [heading]="t('AGENT_INFO_TITLE')" [message]="t('AGENT_INFO')" />
    </qox-card>
  `,
})
export class CustomerInformationComponent {
  readonly customer = input.required<CustomerModel>();

  protected readonly t = injectTexts('PROFILE.PERSONAL_DATA');
  protected readonly tracker = injectTracker('tile-customer-data', 'my-data');
  protected readonly agentView = injectWhitelistedAgentView();
  protected readonly currentStep = signal<CustomerInformationStep>('CUSTOMER_INFORMATION_OVERVIEW');
}
