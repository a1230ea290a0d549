/*
 * Lists the documents to bring to a shop and offers a link to the shop finder. The list is made of
 * text keys that the template translates one by one. The link opens the finder in a new window,
 * and closing the step is the only thing reported to the parent.
 */
import { Component, inject, output } from '@angular/core';
import { ShopFinderFactoryService } from '@care-core';
import { VynTextTruncate } from '@design-system';
import { CardButtonComponent, TrackingDirective, WindowRef } from '@front-end-library';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';

/** Sends the customer to a shop, and says what to bring. */
@Component({
  selector: 'care-customer-information-detail',
  imports: [CardButtonComponent, ProfileStepComponent, TrackingDirective, VynTextTruncate],
  template: `
    <care-profile-step (closed)="onCloseConfiguration.emit()">
      <ng-container step-description>{{ t('DETAIL.DESCRIPTION') }}</ng-container>
      <div>
        <p>{{ t('DETAIL.LIST.TITLE') }}</p>
        <ul class="bullet-list">
          @for (document of documents; track document) {
            <li>
              <vyn-text-truncate>{{ t(document) }}</vyn-text-truncate>
            </li>
          }
        </ul>
      </div>
      <qox-card-button
        isLink
        qoxTracking
        trackingAction="link"
        trackingLabel="views-shops-near-me"
        [buttonText]="t('SHOP_FINDER_LINK')"
        (onButtonClick)="onShopFinderLinkPressed()"
      />
    </care-profile-step>
  `,
  styles: 'ul { margin-top: var(--space-1); }',
})
export class CustomerInformationDetailComponent {
  readonly onCloseConfiguration = output<void>();

  private readonly urls = inject(ShopFinderFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('PROFILE.PERSONAL_DATA.CUSTOMER_INFORMATION');
  /**
   * The order here is the order on the page. Each key also identifies its row in the loop, so none
   * should appear twice. With "as const" the entries keep their literal types instead of widening
   * to string.
   */
  protected readonly documents = [
    'DETAIL.LIST.LIST_ENTRY_ONE',
    'DETAIL.LIST.LIST_ENTRY_TWO',
    'DETAIL.LIST.LIST_ENTRY_THREE',
    'DETAIL.LIST.LIST_ENTRY_FOUR',
  ] as const;

  protected onShopFinderLinkPressed(): void {
    // The address is built at the moment of the click, and the profile stays open in its own tab.
    this.windowRef.secureOpen(this.urls.createShopFinderUrl(), '_blank');
  }
}
