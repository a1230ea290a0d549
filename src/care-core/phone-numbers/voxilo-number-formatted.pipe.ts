import { Injectable, Pipe, PipeTransform } from '@angular/core';
import { CENTRAL_VOXILO_NUMBER_FL_FORMATTED, createPhoneNumberModel } from './phone-number';

/** The number to dial for the voice mailbox of the given line. */
@Pipe({ name: 'careVoxiloNumberFormatted' })
@Injectable({ providedIn: 'root' })
export class CareVoxiloNumberFormattedPipe implements PipeTransform {
  transform(value: string | null | undefined): string {
    if (!value) return '';
    if (/^\+?423/.test(value)) return CENTRAL_VOXILO_NUMBER_FL_FORMATTED;
    if (!createPhoneNumberModel(value).isSwissNumber) return value;

    const groups = /^(\d{3})(\d{3})(\d{2})(\d{2})/.exec(value.replace(/^\+?41/, '0'));
    return groups ? ['086', ...groups.slice(1)].join(' ') : '';
  }
}
