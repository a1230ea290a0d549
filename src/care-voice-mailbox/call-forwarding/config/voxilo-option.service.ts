import { inject, Injectable } from '@angular/core';
import { CallForwardingCaseModel, createPhoneNumberModel, PhoneNumberModel } from '@care-core';
import { DropdownOptionModel } from '@care-ui';
import { TranslateService } from '@ngx-translate/core';

export const MANUAL_ENTRY = 'enternumber';

@Injectable({ providedIn: 'root' })
export class VoxiloOptionService {
  private readonly translateService = inject(TranslateService);

  /** The line's mailbox, manual entry, and the numbers in use. A target that is none of these counts as typed. */
  fillDropdown(cases: CallForwardingCaseModel[], line: string, target: PhoneNumberModel): DropdownOptionModel[] {
    const lineNumber = createPhoneNumberModel(line);
    const options = [
      { value: lineNumber.voxiloPhoneNumber ?? '', label: 'VOXILO' },
      { value: MANUAL_ENTRY, label: this.translateService.instant('VOXILO.CALL_FORWARDING.PHONE_NUMBER') as string },
    ];

    for (const number of cases.map(({ phoneNumber }) => createPhoneNumberModel(phoneNumber))) {
      const isOwn = number.apiFormat === lineNumber.apiFormat;
      if (number.isValid && !isOwn && !options.some((option) => standsFor(option, number))) {
        options.push({ value: number.apiFormat, label: number.internationalFormat });
      }
    }

    const chosen = options.find((option) => standsFor(option, target))?.value ?? MANUAL_ENTRY;
    return options.map((option) => ({ ...option, selected: option.value === chosen }));
  }
}

const standsFor = ({ value }: DropdownOptionModel, { apiFormat, e164Format }: PhoneNumberModel) =>
  value === apiFormat || value === e164Format;
