/*
 * Shows the licence figures of one internet account and leads to the page where they are managed.
 * The account number drives the request, whose answer lands in the signal `licenceInformation`. A
 * click on the way out first passes a check of who is asking. If the check fails, the card itself
 * turns to its error state, and `showOverview` brings it back. For that the card keeps its own
 * writable copy of the state that the parent passes in.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { sideAnswer, UserStoreService, WirelineInternetDetails } from '@care-core';
import { CARD_KIT, LoaderComponent } from '@care-ui';
import { CardState, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { InternetSecuritySubscriptionInfoCollapsibleComponent } from './internet-security-subscription-info-collapsible.component';
import { InternetSecurityLicence, InternetSecurityService } from './internet-security.service';

/** How many licences are in use. Only the holder of the internet account may manage them. */
@Component({
  selector: 'care-internet-security-licences',
  imports: [CARD_KIT, InternetSecuritySubscriptionInfoCollapsibleComponent, LoaderComponent, TranslatePipe],
  templateUrl: './internet-security-licences.component.html',
  styles: `
    .licences {
      max-width: none;
      text-align: center;
    }

    .figure {
      display: block;
    }

    care-loader {
      display: grid;
      min-height: 88px; /* of the figure with its lines */
    }
  `,
})
export class InternetSecurityLicencesComponent {
  readonly currentState = input.required<CardState>();
  readonly accountNumber = input.required<string>();
  readonly internetDetails = input<WirelineInternetDetails>();
  readonly trackingCategory = input<string>();

  private readonly internetSecurityService = inject(InternetSecurityService);
  private readonly windowRef = inject(WindowRef);
  /**
   * Undefined until the store has told the account, and then unequal to any account number, so
   * `toFsecure` refuses rather than guesses.
   */
  private readonly selectedAccountNumber = toSignal(inject(UserStoreService).selectUserBavn());

  protected readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.SECURITY_LICENCES');
  protected readonly trackingLocation = 'tile-internet-security';
  protected readonly tracker = injectTracker(this.trackingLocation, this.trackingCategory);
  protected readonly isAgent = toSignal(inject(UserStoreService).isAgent());
  /**
   * Follows the parent's state but can also be set here. A new value from the parent replaces an
   * error that was set by a click.
   */
  protected readonly state = linkedSignal(this.currentState);

  /** Undefined while it loads; without figures when there are none to be had. */
  protected readonly licenceInformation = sideAnswer(
    this.accountNumber,
    (accountNumber) => this.internetSecurityService.getLicenceInformation(accountNumber),
    { ifFailed: (): Partial<InternetSecurityLicence> => ({}) },
  );

  /**
   * Agents are turned away even on a matching account. Everyone else needs the shown account to be
   * the selected one: with 9002 shown and 9001 selected the card goes to its error and nothing
   * opens. The link goes to a new tab, so that this page stays open.
   */
  protected toFsecure(): void {
    if (this.isAgent() || this.accountNumber() !== this.selectedAccountNumber())
      this.state.set(CardState.PROCESS_ERROR);
    else this.windowRef.secureOpen(this.internetDetails()?.fsecureLink ?? '', '_blank');
  }

  protected showOverview(): void {
    this.state.set(CardState.DEFAULT);
  }
}
