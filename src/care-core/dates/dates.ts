import { isValid, lightFormat, parseISO } from 'date-fns';

/** As the back end sends it: a text in ISO 8601, or milliseconds. */
export type DateValue = Date | string | number | null | undefined;

/** Undefined for what is no date. A day without a time is that day on this device. */
export function toDate(value: DateValue): Date | undefined {
  const date = typeof value === 'string' ? parseISO(value) : new Date(value ?? NaN);
  return isValid(date) ? date : undefined;
}

/** In the device's time. What is no date gives nothing: it must not keep a whole page from being drawn. */
export function formatDate(value: DateValue, pattern = 'dd.MM.yyyy'): string {
  const date = toDate(value);
  return date ? lightFormat(date, pattern) : '';
}
