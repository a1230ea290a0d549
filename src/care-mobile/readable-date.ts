import { isValid, parseISO } from 'date-fns';

/** Nothing for what is no date: the date pipe would stop the whole page from being drawn. */
export function toReadableDate(value: string | number | null | undefined): Date | undefined {
  const date = typeof value === 'string' ? parseISO(value) : new Date(value ?? NaN);
  return isValid(date) ? date : undefined;
}
