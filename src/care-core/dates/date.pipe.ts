import { Pipe, PipeTransform } from '@angular/core';
import { formatDate } from './dates';

/** "1980-05-07" as "07.05.1980", unless a pattern is given. The framework's pipe would throw for what is no date. */
@Pipe({ name: 'careDate' })
export class CareDatePipe implements PipeTransform {
  readonly transform = formatDate;
}
