import { attachCalendar } from '../../date-picker/calendar';
import { DATE_FIELD_DEFAULTS, type DatePicker, type DatePickerOptions } from '../../date-picker/date-picker';
import { DomElement } from '../dom-element';
import { Listeners } from '../listeners';
import { remove, searchAndInitialize } from '../utils';

const DATE_FIELD = 'flatpickr';

export function initInputField(): void {
  searchAndInitialize<HTMLInputElement>(
    '.input-field input',
    (input) => new InputField(input),
    (input) => input.parentElement,
  );
}

/** Marks an input as filled, shows its error, and gives it a calendar when its parent has the class "flatpickr". */
export class InputField extends DomElement<HTMLInputElement> {
  private readonly _listeners = new Listeners();
  private readonly _datePicker?: DatePicker;

  constructor(input: HTMLInputElement, datePickerOptions?: DatePickerOptions) {
    super(input);
    this._listeners.add(input, 'input', () => this.onValueChanged());
    if (this.getAttribute('type') === 'password') {
      // The browser fills a password in without an event; the style sheet starts an animation then.
      this._listeners.add(input, 'animationstart', ({ animationName }) => {
        if (animationName === 'onAutoFillStart') this.onValueChanged(true);
      });
    }
    const container = input.parentElement;
    if (container?.classList.contains(DATE_FIELD)) {
      const options = datePickerOptions ?? readOptions(container);
      this._datePicker = attachCalendar(container, { ...DATE_FIELD_DEFAULTS, ...options });
    }
    this.onValueChanged();
  }

  onValueChanged(filled = false): void {
    const { value, validity } = this.element;
    const isHalfTyped = validity.badInput; // such as the minus of a number: the browser gives no value for it yet
    this.classes.toggle('is-fixed', filled || value !== '' || isHalfTyped);
  }

  /** The message is the page's own markup. Without one, the error goes. */
  showError(message?: string | null): void {
    const container = this.element.parentElement;
    const shown = container?.querySelector<HTMLElement>('.message');
    this.classes.toggle('invalid', !!message);
    this.setAttribute('aria-invalid', String(!!message));
    if (!message) return remove(shown);

    const block = shown ? new DomElement(shown) : new DomElement('div').addClass('message');
    const icon = new DomElement('i').addClass('icon').addClass('icon-026-exclamation-mark-circle');
    block.empty();
    block
      .setAttribute('role', 'alert')
      .appendChild(icon.setAttribute('aria-hidden', 'true'))
      .appendChild(new DomElement('span').setHtml(message));
    if (!shown) container?.append(block.element);
  }

  destroy(): void {
    this._listeners.clear();
    this._datePicker?.destroy();
  }
}

function readOptions(container: HTMLElement): DatePickerOptions {
  const json = container.getAttribute('data-options') ?? '{}';
  try {
    return JSON.parse(json);
  } catch (error) {
    console.warn('_initializeDatePicker JSON.parse failed', json, error);
    return {};
  }
}
