/*
 * Shows the customer's identity document and leads to the portal where a new one can be captured.
 * Everything on display derives from the customer input: the card's loading state, whether a
 * document is on record and whether it is still valid. The button builds the portal address from
 * the session context and navigates there.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CareDatePipe, CustomerModel, IdentityUrlFactoryService, UrlService } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { CardState, injectTracker, SessionContext } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { lightFormat } from 'date-fns';
import { injectTexts } from '../texts/texts';
import { injectWhitelistedAgentView } from '../whitelisted-agent-view';

/** The identity document that the operator holds, or the invitation to upload one in the portal. */
@Component({
  selector: 'care-customer-id',
  imports: [CARD_KIT, CareDatePipe, CollapsibleComponent, TranslatePipe],
  templateUrl: './customer-id.component.html',
  styles: '[collapsible-content] { display: grid; gap: var(--space-3); }',
})
export class CustomerIdComponent {
  readonly customer = input<CustomerModel>();
  readonly sessionContext = input.required<SessionContext>();

  private readonly urls = inject(IdentityUrlFactoryService);
  private readonly urlService = inject(UrlService);

  protected readonly t = injectTexts('PROFILE.ID_INFORMATION.CUSTOMER_INFORMATION');
  protected readonly tracker = injectTracker('tile-id-change', 'my-data');
  protected readonly agentView = injectWhitelistedAgentView();

  protected readonly currentCardState = computed(() =>
    this.customer() ? CardState.DEFAULT : CardState.INITIAL_LOADING,
  );
  /**
   * Also true while the customer is still loading, so it says something about the document only
   * once the card has left its loading state.
   */
  protected readonly isEmpty = computed(() => !this.customer()?.individualIdentification?.documentRef);
  protected readonly validIdExpirationDate = computed(() => checkValidIdExpirationDate(this.customer()));

  protected onChangeIdButtonClicked(): void {
    this.urlService.navigateToUrl(this.urls.createIdentityCaptureUrl(this.sessionContext()));
  }
}

/** A document is still valid on its last day; one without a date is not. */
function checkValidIdExpirationDate(customer: CustomerModel | undefined): boolean {
  // Compares text, which works because "yyyy-MM-dd" sorts like the calendar. "2025-06-30" passes
  // on 30 June and fails on 1 July. A missing date becomes an empty string, which sorts before any
  // day.
  return (customer?.individualIdentification?.expirationDate ?? '') >= lightFormat(new Date(), 'yyyy-MM-dd');
}
