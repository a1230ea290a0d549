/*
 * Lets the customer rename a billing account and the contracts billed on it. The card leads from
 * its overview to the choice of an account, which is left out when there is just one, and on to
 * the edit step. The names from there become one order: the contracts are renamed first, then the
 * account is saved through BillingProfilesService. A feedback form is a step of its own, and
 * cancelStep records where it was opened.
 */
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BILLING_PROFILES, CustomerBillingProfileDetail, ProductStoreService, withContractNames } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { Observable, of, switchMap, tap } from 'rxjs';
import { CancelFeedbackSurveyComponent } from '../../cancel-feedback/cancel-feedback-survey.component';
import { injectTexts } from '../../texts/texts';
import { BillingProfilesService } from '../billing-profiles.service';
import { selectContracts } from '../contracts';
import { BillingAccountChooseAccountComponent } from './choose-account.component';
import { BillingAccountNameEditComponent } from './edit.component';
import type { BillingAccountNames } from './edit.component';
import { BillingAccountNameOverviewComponent } from './overview.component';
import { AssetDetailUpdate, UpdateAssetDetailService } from './update-asset-detail.service';

type BillingAccountNameStep =
  | 'BILLING_ACCOUNT_NAME_OVERVIEW'
  | 'BILLING_ACCOUNT_CHOOSE_ACCOUNT'
  | 'BILLING_ACCOUNT_EDIT_ACCOUNT'
  | 'BILLING_ACCOUNT_CANCEL_FEEDBACK';

/** The customer's own names for the billing accounts and their contracts, as they stand on the bill. */
@Component({
  selector: 'care-billing-account-name',
  imports: [
    BillingAccountChooseAccountComponent,
    BillingAccountNameEditComponent,
    BillingAccountNameOverviewComponent,
    CancelFeedbackSurveyComponent,
    CARD_KIT,
    TranslatePipe,
  ],
  templateUrl: './billing-account-name.component.html',
})
export class BillingAccountNameComponent {
  /** Missing until the page has loaded them. */
  readonly customerBillingProfileDetails = input<CustomerBillingProfileDetail[]>();
  readonly inputCardState = input<CardState>('DEFAULT');
  /** The page shall load the accounts again. */
  readonly onSuccessChangePayment = output<void>();

  private readonly billingProfiles = inject(BillingProfilesService);
  private readonly updateAssetDetailService = inject(UpdateAssetDetailService);
  private readonly productStoreService = inject(ProductStoreService);

  protected readonly t = injectTexts('PROFILE.PAYMENT.BILLING_PROFILE_NAME');
  protected readonly tracker = injectTracker('widget-changing-billing-account-name', 'my-profile');

  protected readonly walk = cardWalk({ subject: () => BILLING_PROFILES, rest: () => this.inputCardState() });
  protected readonly currentStep = this.walk.ownStep<BillingAccountNameStep>('BILLING_ACCOUNT_NAME_OVERVIEW');
  /**
   * Undefined until the products have emitted, and also when they failed to load.
   */
  protected readonly contracts = toSignal(selectContracts(this.productStoreService));
  protected readonly cancelStep = signal<BillingAccountNameStep>('BILLING_ACCOUNT_NAME_OVERVIEW');
  protected readonly editedProfile = signal<CustomerBillingProfileDetail | undefined>(undefined);
  /**
   * The step alone is not enough: once the walk leaves its default state, the form has to give way
   * even though the step is still set.
   */
  protected readonly isFeedbackForm = computed(
    () => this.currentStep() === 'BILLING_ACCOUNT_CANCEL_FEEDBACK' && this.walk.state() === CardState.DEFAULT,
  );

  /** There is nothing to choose among one account. */
  protected proceedToNextStep(profiles: CustomerBillingProfileDetail[]): void {
    // The list must not be empty, as its first account is taken unchecked. With one account it is
    // the one to edit; with several it is only a start value ahead of the choice.
    this.editedProfile.set(profiles[0]);
    this.currentStep.set(profiles.length > 1 ? 'BILLING_ACCOUNT_CHOOSE_ACCOUNT' : 'BILLING_ACCOUNT_EDIT_ACCOUNT');
  }

  protected editBillingAccountName(id: string, { billingProfileName, assetDetailsUpdate }: BillingAccountNames): void {
    this.walk.order({
      title: this.t('ORDER'),
      // The account is saved only after the contracts have been renamed, so an error there leaves
      // its name unsent. The function given to save ignores the stored profile, since the name is
      // the only field to change.
      send: () =>
        this.renameContracts(assetDetailsUpdate).pipe(
          switchMap(() => this.billingProfiles.save(id, () => ({ billingProfileName }))),
        ),
    });
  }

  protected showFeedbackForm(): void {
    // Has to be read before the next line overwrites it, or the form would record itself as the
    // step it came from.
    this.cancelStep.set(this.currentStep());
    this.currentStep.set('BILLING_ACCOUNT_CANCEL_FEEDBACK');
  }

  protected retrieveUpdatedPaymentData(): void {
    this.onSuccessChangePayment.emit();
    this.walk.close();
  }

  /** The next rename sends all contracts again, so the products have to know these names. */
  private renameContracts(contracts: AssetDetailUpdate[]): Observable<unknown> {
    // Emits once so that the switchMap in editBillingAccountName goes on to save the account's
    // name when no contract was renamed.
    if (!contracts.length) return of(null);

    // Contracts with the ids A and B, named Home and Work, become { A: 'Home', B: 'Work' }. The
    // store gets them in the tap below, thus only after the back end has accepted them.
    const names = Object.fromEntries(contracts.map((contract) => [contract.assetIntegrationId, contract.assetName]));
    return this.updateAssetDetailService
      .updateAssetDetail(contracts)
      .pipe(tap(() => this.productStoreService.write(withContractNames(names))));
  }
}
