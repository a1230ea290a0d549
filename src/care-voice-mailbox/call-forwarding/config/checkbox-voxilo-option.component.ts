import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { CallForwardingCaseModel, CallForwardingCaseName } from '@care-core';
import { CaseGroup } from './call-forwarding-config-form';
import { VoxiloOptionComponent } from './voxilo-option.component';

/** A case that is on or off by itself, with its own target. */
@Component({
  selector: 'care-checkbox-voxilo-option',
  imports: [ReactiveFormsModule, VoxiloOptionComponent],
  template: `
    <label class="choice">
      <input
        type="checkbox"
        [id]="'checkbox-' + id()"
        [attr.name]="'checkbox-' + id()"
        [formControl]="formGroup().controls.isCaseActive"
      />
      {{ checkBoxLabel() }}
      <span class="choice__second">{{ descriptionText() }}</span>
    </label>
    <care-voxilo-option
      [id]="'care-voxilo-option-' + callForwardingName()"
      [callForwardingCases]="callForwardingCases()"
      [currentPhoneNumber]="currentPhoneNumber()"
      [formGroup]="formGroup().controls.phoneNumberGroup"
      (onTargetChange)="formGroup().controls.isCaseActive.setValue(true)"
    />
  `,
  host: { role: 'group', '[attr.aria-label]': 'checkBoxLabel()', '[attr.id]': 'null' },
})
export class CheckboxVoxiloOptionComponent {
  readonly id = input.required<string>();
  readonly callForwardingName = input.required<CallForwardingCaseName>();
  readonly callForwardingCases = input.required<CallForwardingCaseModel[]>();
  readonly currentPhoneNumber = input.required<string>();
  readonly checkBoxLabel = input.required<string>();
  readonly descriptionText = input.required<string>();
  readonly formGroup = input.required<CaseGroup>();
}
