/*
 * Turns a line's number into the number of its mailbox. Liechtenstein is decided by prefix alone,
 * before any parsing, since its lines share one mailbox number; what is not Swiss after that comes
 * back as it is.
 */
import { Injectable, Pipe, PipeTransform } from '@angular/core';
import { CENTRAL_VOXILO_NUMBER_FL_FORMATTED, createPhoneNumberModel } from './phone-number';

/** The number to dial for the voice mailbox of the given line. */
@Pipe({ name: 'careVoxiloNumberFormatted' })
@Injectable({ providedIn: 'root' })
export class CareVoxiloNumberFormattedPipe implements PipeTransform {
  transform(value: string | number | null | undefined): string {
    const line = String(value ?? '');
    if (/^\+?423/.test(line)) return CENTRAL_VOXILO_NUMBER_FL_FORMATTED;
    if (!createPhoneNumberModel(line).isSwissNumber) return line;

    // "+41790000001" becomes "0790000001", then 079, 000, 00 and 01 behind "086".
    const groups = /^(\d{3})(\d{3})(\d{2})(\d{2})/.exec(line.replace(/^\+?41/, '0'));
    return groups ? ['086', ...groups.slice(1)].join(' ') : '';
  }
}
