/*
 * Gives each contract a text field for its name and hands the names over on request. A row joins
 * the contract's data with a form control, and new assets rebuild the rows without losing typed
 * text. No event is sent while typing: the parent calls getBillingAccountUpdate when it saves.
 */
import { Component, input, linkedSignal } from '@angular/core';
import { FormControl } from '@angular/forms';
import { CollapsibleComponent } from '@care-ui';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { injectTexts } from '../../texts/texts';
import { AssetDetailUpdate } from './update-asset-detail.service';

export interface BillingAccountAsset extends AssetDetailUpdate {
  /** By which the customer knows the contract. */
  name: string;
}

interface Row extends BillingAccountAsset {
  control: FormControl<string>;
}

/** One field for the name of each contract. */
@Component({
  selector: 'care-billing-account-name-collapsible',
  imports: [CollapsibleComponent, ProfileFieldComponent],
  template: `
    <care-collapsible>
      <span collapsible-title>{{ t('CONTRACT_BUTTON') }}</span>
      <div collapsible-content>
        @for (row of rows(); track $index) {
          <care-profile-field
            autocomplete="off"
            [control]="row.control"
            [label]="t('CONTRACT_LABEL') + ' : ' + row.name"
          />
        }
      </div>
    </care-collapsible>
  `,
  styles: 'div { display: grid; gap: var(--space-4); padding-top: var(--space-2); }',
})
export class BillingAccountNameCollapsibleComponent {
  readonly billingAccountAssets = input.required<BillingAccountAsset[]>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.CONTRACT_NAME');
  /** What was typed stays when the products are loaded anew. */
  protected readonly rows = linkedSignal<BillingAccountAsset[], Row[]>({
    source: this.billingAccountAssets,
    computation: (assets, previous) =>
      assets.map((asset) => {
        // Matched by id, so a new order of the contracts does no harm. If A was typed in and B was
        // not, a reload keeps the control of A with its text, while B gets a new control with the
        // name just loaded.
        const typed = previous?.value.find(
          (row) => row.assetIntegrationId === asset.assetIntegrationId && isTyped(row),
        );
        return { ...asset, control: typed?.control ?? new FormControl(asset.assetName, { nonNullable: true }) };
      }),
  });

  /** Every contract as it is shown, as soon as one was typed in. */
  getBillingAccountUpdate(): AssetDetailUpdate[] {
    // One touched field is enough to send all rows, the untouched ones with the name they show.
    if (!this.rows().some(isTyped)) return [];
    return this.rows().map(({ assetIntegrationId, control, subscriptionId }) => ({
      assetIntegrationId,
      assetName: control.value,
      subscriptionId,
    }));
  }
}

/**
 * Angular marks a control dirty on input by the user, not on setValue, and it stays so even if the
 * old text is typed back.
 */
const isTyped = ({ control }: Row) => control.dirty;
