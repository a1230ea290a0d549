import flatpickr from 'flatpickr';
import { German } from 'flatpickr/dist/l10n/de.js';
import { French } from 'flatpickr/dist/l10n/fr.js';
import { Italian } from 'flatpickr/dist/l10n/it.js';
import type { DatePicker, DatePickerOptions } from './date-picker';

Object.assign(flatpickr.l10ns, {
  it: { ...Italian, monthAriaLabel: 'Mese', yearAriaLabel: 'Anno' },
  fr: { ...French, monthAriaLabel: 'Mois', yearAriaLabel: 'Année' },
  de: { ...German, monthAriaLabel: 'Monat', yearAriaLabel: 'Jahr' },
});

export function attachCalendar(element: HTMLElement, options: DatePickerOptions): DatePicker {
  const picker = flatpickr(element, {
    disableMobile: true, // the phone's own calendar knows neither the date format nor closed days
    ariaDateFormat: 'l, j F Y',
    onDayCreate: (_dates, _text, _picker, day: HTMLElement) => markAsButton(day),
    ...options,
  });
  refuseImpossibleDays(picker);
  nameAfterField(picker);
  return picker;
}

/** The picker itself takes 31.02. for 03.03.: each number that was typed must be in what it has read. */
function refuseImpossibleDays(picker: DatePicker): void {
  const { parseDate } = picker;
  picker.parseDate = (date, format = picker.config.dateFormat, timeless) => {
    const read = parseDate(date, format, timeless);
    if (!read || timeless || typeof date !== 'string') return read;
    const numbers = numbersIn(picker.formatDate(read, format));
    return numbersIn(date).every((typed, place) => typed === numbers[place]) ? read : undefined;
  };
}

function numbersIn(text: string): number[] {
  return (text.match(/\d+/g) ?? []).map(Number);
}

function markAsButton(day: HTMLElement): void {
  day.setAttribute('role', 'button');
  day.setAttribute('aria-disabled', String(day.classList.contains('flatpickr-disabled')));
}

function nameAfterField({ calendarContainer, input }: DatePicker): void {
  calendarContainer?.setAttribute('role', 'dialog');
  calendarContainer?.setAttribute('aria-label', input.labels?.[0]?.textContent ?? input.placeholder);
}
