import { booleanAttribute, Component, computed, inject, input, output, untracked } from '@angular/core';
import { DashboardUrlFactoryService, requireVcn } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { WirelessContractStoreService } from '../../contract/wireless-contract-store.service';
import { injectTexts } from '../../texts/texts';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { reportToHub, verdictOn } from './report-to-hub';

/** Offers the new subscriptions to a line that may have them. */
@Component({
  selector: 'care-change-subscription-widget',
  imports: [CARD_KIT],
  template: `
    <qox-card [asTile]="isPhone()" [qoxTracker]="tracker" [currentState]="walk.state()">
      <qox-card-title card-title [asTile]="isPhone()" [title]="t('TITLE')" cardLocation="HUB" />

      <div card-content class="card-centre">
        <vyn-icon iconName="icon-smartphone" [size]="isPhone() ? 3 : 5" />
        @if (!isPhone()) {
          <p [innerHTML]="t('DESCRIPTION')"></p>
        }
      </div>

      <care-card-error card-error [asTile]="isPhone()" />

      <a
        card-link
        qoxTracking
        trackingLabel="go-to-change-subscription"
        [class.unseen]="!isPhone()"
        [careHubLink]="subscriptionChangeUrl()"
      >
        {{ t(isPhone() ? 'SHORT' : 'TITLE') }}
      </a>
    </qox-card>
  `,
})
export class ChangeSubscriptionWidgetComponent {
  readonly integrationId = input.required<string>();
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input<string>();
  /** Counts as it is when the contract comes. */
  readonly hasSubscriptionPermission = input(false, { transform: booleanAttribute });
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly contracts = inject(WirelessContractStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('HUB.CHANGE_SUBSCRIPTION');
  protected readonly tracker = injectTracker('tile-new-Quadra-mobile-subscriptions', 'mobile-hub');
  protected readonly isPhone = injectIsPhoneView();

  protected readonly walk = cardWalk({
    subject: this.integrationId,
    load: (integrationId) => this.contracts.checkAndLoadWirelessContract(integrationId, requireVcn(this.vcn())),
  });

  protected readonly subscriptionChangeUrl = computed(
    () =>
      `${this.urls.getSubscriptionMobileSubpageUrl(this.bundleIntegrationId())}?usecase=ABOCHANGE&targetAboSkuCode=null`,
  );

  constructor() {
    reportToHub(this.isDisplayable, {
      name: MobileHubWidget.CHANGE_SUBSCRIPTION_WIDGET,
      line: this.integrationId,
      verdict: () =>
        verdictOn(
          this.walk,
          (contract) => !!contract.showQuadraMobileGoPromotion && untracked(this.hasSubscriptionPermission),
        ),
    });
  }
}
