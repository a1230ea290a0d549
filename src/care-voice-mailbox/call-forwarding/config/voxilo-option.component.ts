import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { CallForwardingCaseModel, CountryCode, createPhoneNumberModel } from '@care-core';
import { DropdownMenuComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { PhoneNumberGroup, readPhoneNumber, toEntry } from './call-forwarding-config-form';
import { PhoneNumberInputComponent } from './phone-number-input.component';
import { MANUAL_ENTRY, VoxiloOptionService } from './voxilo-option.service';

/** The target of one case. It starts from what the form holds, so what it shows is what is sent. */
@Component({
  selector: 'care-voxilo-option',
  imports: [DropdownMenuComponent, PhoneNumberInputComponent, TranslatePipe],
  template: `
    @let label = 'VOXILO.PHONE_OR_VOXILO' | translate;
    <span class="input-field__label" aria-hidden="true">{{ label }}</span>
    <care-dropdown-menu
      [id]="'dropdown-input-' + id()"
      [label]="label"
      [options]="options()"
      (onItemSelect)="onForwardingOptionSelect($event)"
    />
    @if (isManualEntry()) {
      <care-phone-number-input
        [id]="id()"
        [formGroup]="formGroup()"
        [labelText]="'COMMON.PHONENUMBER' | translate"
        (input)="onTargetChange.emit()"
      />
    }
  `,
  styles: `
    :host {
      display: block;
    }

    care-phone-number-input {
      margin-top: var(--space-3);
    }
  `,
  host: { '[attr.id]': 'null' },
})
export class VoxiloOptionComponent {
  readonly id = input.required<string>();
  readonly callForwardingCases = input.required<CallForwardingCaseModel[]>();
  /** The number of the line. */
  readonly currentPhoneNumber = input.required<string>();
  readonly formGroup = input.required<PhoneNumberGroup>();
  /** The customer has chosen or typed one. */
  readonly onTargetChange = output<void>();

  private readonly voxiloOptionService = inject(VoxiloOptionService);

  protected readonly options = computed(() => {
    const target = readPhoneNumber(this.formGroup().getRawValue());
    return this.voxiloOptionService.fillDropdown(this.callForwardingCases(), this.currentPhoneNumber(), target);
  });
  protected readonly isManualEntry = linkedSignal(() =>
    this.options().some(({ value, selected }) => selected && value === MANUAL_ENTRY),
  );

  protected onForwardingOptionSelect(value: unknown): void {
    if (typeof value !== 'string') return;

    this.isManualEntry.set(value === MANUAL_ENTRY);
    this.formGroup().reset(
      this.isManualEntry() ? { countryCode: CountryCode.CH, phoneNumber: '' } : toEntry(createPhoneNumberModel(value)),
    );
    this.onTargetChange.emit();
  }
}
