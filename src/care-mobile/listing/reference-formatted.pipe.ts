import { Pipe, PipeTransform } from '@angular/core';

/** The customer's label for a number, or a dash. */
@Pipe({ name: 'careReferenceFormatted' })
export class CareReferenceFormattedPipe implements PipeTransform {
  transform(reference: string | null | undefined): string {
    return reference || '-';
  }
}
