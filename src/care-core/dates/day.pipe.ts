import { Pipe, PipeTransform } from '@angular/core';
import { isValid, lightFormat, parseISO } from 'date-fns';

/** "1980-05-07" as "07.05.1980". What cannot be read shows as it came. */
@Pipe({ name: 'careDay' })
export class DayPipe implements PipeTransform {
  transform(text: string | null | undefined): string {
    const date = parseISO(text ?? '');
    return isValid(date) ? lightFormat(date, 'dd.MM.yyyy') : (text ?? '');
  }
}
