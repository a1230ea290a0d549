import { formatDate } from '@angular/common';
import { Pipe, PipeTransform } from '@angular/core';

@Pipe({ name: 'careActivityDate' })
export class ActivityDatePipe implements PipeTransform {
  transform(date: string | null | undefined): string {
    return formatActivityDate(date);
  }
}

/** A date that can't be read shows as nothing: it must not keep a whole list from being drawn. */
export function formatActivityDate(date: string | null | undefined): string {
  try {
    return date ? formatDate(date, 'dd.MM.yyyy', 'en-US') : '';
  } catch {
    return '';
  }
}
