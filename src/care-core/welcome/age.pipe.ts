import { Pipe, PipeTransform } from '@angular/core';
import { differenceInYears } from 'date-fns';

/** The whole years since a date. No page uses it. */
@Pipe({ name: 'careAge' })
export class CareAgePipe implements PipeTransform {
  transform(date: Date): number {
    return differenceInYears(new Date(), date);
  }
}
