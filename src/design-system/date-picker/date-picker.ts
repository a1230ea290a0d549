import type { Instance } from 'flatpickr/dist/types/instance';
import type { Options } from 'flatpickr/dist/types/options';

export type DatePicker = Instance;
export type DatePickerOptions = Options;

/** The design system's date field: a wrapper around an input marked "data-input" and a button marked "data-toggle". */
export const DATE_FIELD_DEFAULTS: DatePickerOptions = {
  wrap: true,
  allowInput: true,
  locale: 'de',
  dateFormat: 'd.m.Y',
  time_24hr: true,
};

/**
 * Gives a field its calendar, whose code loads on first use. A picked day arrives in the field as an "input" event.
 * The caller destroys the picker with the field.
 */
export async function createDatePicker(element: HTMLElement, options: DatePickerOptions): Promise<DatePicker> {
  const { attachCalendar } = await import('./calendar');
  return attachCalendar(element, options);
}
