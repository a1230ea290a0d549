/*
 * Shows a card that links to the internet security page of an account. It loads nothing itself:
 * the details and their failure come in as inputs, and the wish to close the error goes out to the
 * parent. From the inputs it derives the card state, the wording of the link and its address.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { DashboardUrlFactoryService, WirelineInternetDetails } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState, injectTracker } from '@front-end-library';
import { hasInternetSecurity, INTERNET_SECURITY_OPTION } from '../line/internet-security-option';
import { injectTexts } from '../texts/texts';

/**
 * Text keys and tracking label go together, so that what is tracked fits the words shown.
 */
const manage = { text: 'MANAGE', hint: 'MANAGE_HINT', trackingLabel: 'managing-option-security' } as const;
const order = { text: 'FIND_OUT_MORE', hint: 'ORDER_HINT', trackingLabel: 'order-option-security' } as const;

/** Leads to the security page, in the words of one who has the option or of one who hasn't. */
@Component({
  selector: 'care-internet-security',
  imports: [CARD_KIT],
  templateUrl: './internet-security.component.html',
})
export class InternetSecurityComponent {
  readonly internetDetails = input<WirelineInternetDetails>();
  readonly accountNumber = input<string>();
  /** The details could not be loaded. */
  readonly hasFailed = input(false);
  readonly onErrorClosed = output<void>();

  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly asTile = injectIsPhoneView();
  protected readonly iconName = INTERNET_SECURITY_OPTION;
  protected readonly iconUrl = 'assets/care-internet/icons/internet-security/Internet Security Icon@1x.svg';
  protected readonly t = injectTexts('INTERNET_HUB.INTERNET_SECURITY');
  protected readonly tracker = injectTracker('tile-internet-security', 'internet-hub');

  /**
   * The failure is asked first, because details that failed to load are missing and would
   * otherwise look like loading without end. The account number is required as well, since the
   * link's address is built from it.
   */
  protected readonly currentState = computed(() => {
    if (this.hasFailed()) return CardState.INITIAL_ERROR;
    return this.internetDetails() && this.accountNumber() ? CardState.DEFAULT : CardState.INITIAL_LOADING;
  });
  /**
   * The empty object lets the link be computed before the details are there; the card is then
   * still in its loading or error state.
   */
  protected readonly link = computed(() => (hasInternetSecurity(this.internetDetails() ?? {}) ? manage : order));
  protected readonly internetSecurityUrl = computed(() =>
    this.urls.getInternetSecuritySubpageUrl(this.accountNumber() ?? ''),
  );
}
