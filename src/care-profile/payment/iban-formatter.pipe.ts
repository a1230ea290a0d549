import { Pipe, PipeTransform } from '@angular/core';

@Pipe({ name: 'careIbanFormatter' })
export class IbanFormatterPipe implements PipeTransform {
  readonly transform = getIbanFormatted;
}

/** Capitals and digits in groups of four. It checks nothing. */
export function getIbanFormatted(text: string | null | undefined): string {
  return (text ?? '')
    .toUpperCase()
    .replace(/[^\dA-Z]/g, '')
    .replace(/.{4}/g, '$& ')
    .trim();
}
