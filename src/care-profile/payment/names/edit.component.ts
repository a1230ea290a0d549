/*
 * Edits the name of one billing account together with those of its contracts. The contracts of all
 * accounts come in, are narrowed down to this account and turned into the assets that the
 * collapsible shows. On save the account's name is read from the control here and the contract
 * names are fetched from the collapsible, and both leave in one event.
 */
import { Component, computed, inject, input, output, viewChild } from '@angular/core';
import { FormControl } from '@angular/forms';
import {
  CarePhoneNumberFormattedPipe,
  contractIdOf,
  createPhoneNumberModel,
  CustomerBillingProfileDetail,
  ItemModel,
} from '@care-core';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { BillingAccountAsset, BillingAccountNameCollapsibleComponent } from './collapsible.component';
import { AssetDetailUpdate } from './update-asset-detail.service';

export interface BillingAccountNames {
  billingProfileName: string;
  /** All contracts of the account, or none when nobody typed in their fields. */
  assetDetailsUpdate: AssetDetailUpdate[];
}

@Component({
  selector: 'care-billing-account-name-edit',
  imports: [BillingAccountNameCollapsibleComponent, ProfileFieldComponent, ProfileStepComponent],
  template: `
    <care-profile-step
      buttonLabel="edit-billing-account-name"
      [buttonText]="t('CONTACT_DETAILS.USE_CASE.BUTTON.SAVE')"
      (closed)="onCloseConfiguration.emit()"
      (continued)="save()"
    >
      <ng-container step-description>{{ t('PAYMENT.BILLING_PROFILE_NAME.INSERT_NAME') }}</ng-container>
      <care-profile-field
        autocomplete="off"
        [control]="billingName()"
        [label]="t('PAYMENT.PAYMENT_AND_DELIVERY.SUBTITLE') + ' : ' + id()"
      />
      <care-billing-account-name-collapsible [billingAccountAssets]="billingAccountAssets()" />
    </care-profile-step>
  `,
})
export class BillingAccountNameEditComponent {
  readonly customerBillingProfileDetail = input.required<CustomerBillingProfileDetail>();
  /** Those of all accounts. */
  readonly contracts = input.required<ItemModel[]>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<BillingAccountNames>();

  private readonly phoneNumberFormattedPipe = inject(CarePhoneNumberFormattedPipe);
  /**
   * Readable only once the view exists. That holds in save, which is started from the same
   * template.
   */
  private readonly collapsible = viewChild.required(BillingAccountNameCollapsibleComponent);

  protected readonly t = injectTexts('PROFILE');
  protected readonly id = computed(() => this.customerBillingProfileDetail().billingProfileIntegrationId);
  /**
   * A new control is made whenever another profile object comes in. An account without a name
   * starts with an empty text.
   */
  protected readonly billingName = computed(
    () => new FormControl(this.customerBillingProfileDetail().billingProfileName ?? '', { nonNullable: true }),
  );
  /**
   * An item belongs here when its billingProfile equals the account's id. With no match the list
   * is empty, and so is the contract part of the save.
   */
  protected readonly billingAccountAssets = computed(() =>
    this.contracts()
      .filter((item) => item.billingProfile === this.id())
      .map((item) => this.toAsset(item)),
  );

  protected save(): void {
    // The account's name is sent even if it was not touched, whereas the list of contracts stays
    // empty until one of them was typed in.
    this.onChangeType.emit({
      billingProfileName: this.billingName().value,
      assetDetailsUpdate: this.collapsible().getBillingAccountUpdate(),
    });
  }

  /**
   * The field starts with the contract's reference, while its label shows how the contract is
   * known: a name that is a valid phone number is formatted as one, and otherwise the
   * integrationId takes its place.
   */
  private toAsset(item: ItemModel): BillingAccountAsset {
    const isPhoneNumber = createPhoneNumberModel(item.name).isValid;
    return {
      assetIntegrationId: contractIdOf(item),
      assetName: item.reference,
      subscriptionId: item.subscriptionId,
      name: isPhoneNumber ? this.phoneNumberFormattedPipe.transform(item.name) : item.integrationId,
    };
  }
}
