import {
  AfterContentChecked,
  afterNextRender,
  booleanAttribute,
  ChangeDetectorRef,
  Component,
  effect,
  ElementRef,
  inject,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { AbstractControl, ControlValueAccessor, NgControl } from '@angular/forms';
import {
  CountryCode,
  createPhoneNumberFromCountryCodeAndNationalNumber,
  createPhoneNumberModelValidEmpty,
  PhoneNumberModel,
} from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, skip } from 'rxjs';
import { FieldHintComponent } from '../forms/field-hint.component';

interface Entry {
  countryCode: string;
  number: string;
}

/** A form control of two fields whose value is a `PhoneNumberModel`. Its validators say which numbers will do. */
@Component({
  selector: 'care-common-phone-number-input',
  imports: [FieldHintComponent, TranslatePipe],
  templateUrl: './common-phone-number-input.component.html',
  styleUrl: './common-phone-number-input.component.scss',
  host: { '[attr.id]': 'null' },
})
export class CommonPhoneNumberInputComponent implements ControlValueAccessor, AfterContentChecked {
  readonly id = input('');
  readonly labelText = input<string | null>();
  readonly defaultCountryCode = input<string | null | undefined>(CountryCode.CH);
  /** The text key for each error that gets a message. */
  readonly errorMessageKeys = input<ReadonlyMap<string, string>>();
  readonly focus = input(false, { transform: booleanAttribute });
  readonly phoneNumberPlaceHolder = input('');
  readonly allowEmptyPhoneNumber = input(false, { transform: booleanAttribute });
  readonly countryCodeNotEditable = input(false, { transform: booleanAttribute });
  readonly phoneNumberNotEditable = input(false, { transform: booleanAttribute });
  /** Classes of both fields; `invalid` marks them. */
  readonly ngClassForInput = input<Record<string, boolean>>({});

  private readonly ngControl = inject(NgControl, { self: true });
  private readonly countryCodeField = viewChild.required<ElementRef<HTMLInputElement>>('countryCode');
  private readonly control = signal<AbstractControl | null>(null);
  private model?: PhoneNumberModel | null;
  private onChange?: (model: PhoneNumberModel) => void;
  private onTouched?: () => void;

  protected readonly entry = signal<Entry>({ countryCode: CountryCode.CH, number: '' });
  protected readonly disabled = signal(false);

  constructor() {
    this.ngControl.valueAccessor = this;

    const view = inject(ChangeDetectorRef);
    effect((onCleanup) => {
      const events = this.control()?.events.subscribe(() => view.markForCheck());
      onCleanup(() => events?.unsubscribe());
    });
    toObservable(this.defaultCountryCode)
      .pipe(skip(1), filter(Boolean))
      .subscribe((countryCode) => this.replaceCountryCode(countryCode));
    afterNextRender(() => {
      if (this.focus()) this.countryCodeField().nativeElement.focus();
    });
  }

  /** The binding finds its control late, and gets another one with a new form. */
  ngAfterContentChecked(): void {
    this.control.set(this.ngControl.control);
  }

  writeValue(model: PhoneNumberModel | null | undefined): void {
    this.model = model;
    this.showModel();
  }

  registerOnChange(onChange: (model: PhoneNumberModel) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  setDisabledState(disabled: boolean): void {
    this.disabled.set(disabled);
  }

  protected updatePhoneNumberModel(change: Partial<Entry>): void {
    this.entry.update((entry) => ({ ...entry, ...change }));
    const { countryCode, number } = this.entry();
    this.report(
      this.allowEmptyPhoneNumber() && !number.trim()
        ? createPhoneNumberModelValidEmpty()
        : createPhoneNumberFromCountryCodeAndNationalNumber(countryCode, number),
    );
  }

  protected leave(): void {
    if (!this.model && this.allowEmptyPhoneNumber()) this.report(createPhoneNumberModelValidEmpty());
    if (this.model?.isValid && !this.isFromElsewhere()) this.showModel();
    this.onTouched?.();
  }

  protected getErrorMessageKeys(): string[] {
    return Object.keys(this.ngControl.errors ?? {}).flatMap((error) => this.errorMessageKeys()?.get(error) ?? []);
  }

  /** The form must never hold another number than the fields show. */
  private replaceCountryCode(countryCode: string): void {
    const shown = this.entry();
    if (countryCode === shown.countryCode) return;
    if (shown.number.trim()) this.updatePhoneNumberModel({ countryCode });
    else this.entry.set({ ...shown, countryCode });
  }

  private showModel(): void {
    const { countryCode, internationalFormat, nationalFormatWithoutLeadingZero } = this.model ?? {};
    this.entry.set(
      this.isFromElsewhere()
        ? { countryCode: this.getDefaultCountryCode(), number: internationalFormat ?? '' }
        : { countryCode: countryCode ?? this.getDefaultCountryCode(), number: nationalFormatWithoutLeadingZero ?? '' },
    );
  }

  /** In a field that can't be changed, the number's country code would stand for good. */
  private isFromElsewhere(): boolean {
    const keepsCountry = this.countryCodeNotEditable() && !this.phoneNumberNotEditable();
    return keepsCountry && !!this.model?.isValid && this.model.countryCode !== this.getDefaultCountryCode();
  }

  private getDefaultCountryCode(): string {
    return this.defaultCountryCode() || CountryCode.CH;
  }

  private report(model: PhoneNumberModel): void {
    this.model = model;
    this.onChange?.(model);
  }
}
