import { Injectable, Pipe, PipeTransform } from '@angular/core';
import { CountryCode } from './country-code';
import { createPhoneNumberModel } from './phone-number';

/** Shows a phone number in groups; names and other texts pass through. */
@Pipe({ name: 'carePhoneNumberFormatted' })
@Injectable({ providedIn: 'root' })
export class CarePhoneNumberFormattedPipe implements PipeTransform {
  /** `usermsisdn` is the line whose page is shown: mailboxes of other lines then appear as numbers. */
  transform(
    value: string | number | null | undefined,
    isInternationalNumber = false,
    usermsisdn?: string | null,
  ): string {
    const text = String(value ?? '');
    if (!/^[\d, +]+$/.test(text)) return text;

    const number = text.replace(/^00/, '').replace(/^(?!\+)/, '+');
    const phoneNumber = createPhoneNumberModel(number);
    if (!phoneNumber.isValid) return number;

    if (phoneNumber.isVoxilo && (!usermsisdn || isVoxiloOf(usermsisdn, phoneNumber.e164Format))) return 'VOXILO';
    const isNational = phoneNumber.countryCode === CountryCode.CH && !phoneNumber.isVoxilo && !isInternationalNumber;
    return isNational ? phoneNumber.nationalFormat : phoneNumber.internationalFormat;
  }
}

const isVoxiloOf = (msisdn: string, voxilo: string) => createPhoneNumberModel(msisdn).voxiloPhoneNumber === voxilo;
