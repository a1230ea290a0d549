/*
 * Tidies text that the customer types into a profile field. The pipes work out the text to show,
 * with an empty string for null or undefined, and the directive writes such a text into the input
 * element inside its host.
 */
import { afterRenderEffect, Directive, ElementRef, inject, input, Pipe, PipeTransform } from '@angular/core';

@Pipe({ name: 'careCamelCaseStringFormatter' })
export class CamelCaseStringFormatterPipe implements PipeTransform {
  transform(text?: string | null): string {
    // Only the first character changes: "anna-maria" gives "Anna-maria".
    return text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
  }
}

@Pipe({ name: 'careDatePointFormatter' })
export class DatePointFormatterPipe implements PipeTransform {
  transform(text?: string | null): string {
    // Replaces each separator: "14-03/1990" gives "14.03.1990".
    return text?.replace(/[-/]/g, '.') ?? '';
  }
}

/** Tidies what a field shows and leaves the caret where it is. The form takes that text over with the next key. */
@Directive({ selector: 'care-profile-field[careShownText]' })
export class ShownTextDirective {
  readonly careShownText = input.required<string>();

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

    afterRenderEffect(() => {
      const text = this.careShownText();
      const field = element.querySelector('input');
      if (!field || field.value === text) return;

      // Assigning a value can move the caret to the end, so its position is read before and
      // restored after.
      const { selectionStart, selectionEnd } = field;
      field.value = text;
      field.setSelectionRange(selectionStart, selectionEnd);
    });
  }
}
