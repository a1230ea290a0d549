import {
  DATE_FIELD_DEFAULTS,
  createDatePicker,
  type DatePicker,
  type DatePickerOptions,
} from '../../date-picker/date-picker';

export interface DateField {
  /** Opens the calendar, and leaves the keys to it until it closes. */
  open(): void;
  /** Marks the day that the text names. */
  show(text: string): void;
  destroy(): void;
}

/** The calendar of a date field. It can be used at once, and answers as soon as its code has come. */
export function createDateField(wrapper: HTMLElement, options?: DatePickerOptions | string): DateField {
  const loading = createDatePicker(wrapper, { ...DATE_FIELD_DEFAULTS, ...parseOptions(options) });
  const withPicker = (use: (picker: DatePicker) => void) => void loading.then(use);

  withPicker((picker) => {
    const { allowInput } = picker.config;
    picker.config.onClose.push(() => allowTyping(picker, allowInput));
  });

  return {
    open: () =>
      withPicker((picker) => {
        if (picker.input.value) picker.setDate(picker.input.value, true);
        picker.open();
        setTimeout(() => picker.isOpen && allowTyping(picker, false));
      }),
    show: (text) => withPicker((picker) => picker.setDate(text)),
    destroy: () => withPicker((picker) => picker.destroy()),
  };
}

function parseOptions(options?: DatePickerOptions | string): DatePickerOptions | undefined {
  try {
    return typeof options === 'string' ? JSON.parse(options) : options;
  } catch {
    return undefined;
  }
}

function allowTyping(picker: DatePicker, allowed: boolean): void {
  picker.config.allowInput = allowed;
  picker.input.readOnly = !allowed;
}
