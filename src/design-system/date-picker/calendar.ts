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

/** Behind a day and a month */
const YEAR_OF_TWO_DIGITS = /(?<=\d\D+\d+\D+)\d\d$/;

export function attachCalendar(element: HTMLElement, options: DatePickerOptions): DatePicker {
  const picker = flatpickr(element, {
    disableMobile: true, // the phone's own calendar knows neither the date format nor closed days
    ariaDateFormat: 'l, j F Y',
    onDayCreate: (_dates, _text, _picker, day: HTMLElement) => markAsButton(day),
    ...options,
  });
  readLikePeople(picker);
  closeByEscape(picker);
  nameAfterField(picker);
  return picker;
}

/**
 * The picker itself knows no year of two digits, and takes 31.02. for 03.03.: each number that was typed must be in what
 * it has read.
 */
function readLikePeople(picker: DatePicker): void {
  const { parseDate } = picker;
  picker.parseDate = (date, format = picker.config.dateFormat, timeless) => {
    if (timeless || typeof date !== 'string') return parseDate(date, format, timeless);
    const typed = format.endsWith('Y') ? date.trim().replace(YEAR_OF_TWO_DIGITS, '20$&') : date;
    const read = parseDate(typed, format);
    if (!read) return read;
    const numbers = numbersIn(picker.formatDate(read, format));
    return numbersIn(typed).every((number, place) => number === numbers[place]) ? read : undefined;
  };
}

function numbersIn(text: string): number[] {
  return (text.match(/\d+/g) ?? []).map(Number);
}

/** The picker itself hears the key only from its days, not from a field that takes typing. */
function closeByEscape(picker: DatePicker): void {
  picker._bind(document, 'keydown', ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && picker.isOpen) picker.close();
  });
}

function markAsButton(day: HTMLElement): void {
  day.setAttribute('role', 'button');
  day.setAttribute('aria-disabled', String(day.classList.contains('flatpickr-disabled')));
}

function nameAfterField({ calendarContainer, input }: DatePicker): void {
  calendarContainer?.setAttribute('role', 'dialog');
  calendarContainer?.setAttribute('aria-label', input.labels?.[0]?.textContent ?? input.placeholder);
}
