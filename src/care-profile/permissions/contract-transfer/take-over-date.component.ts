/*
 * Lets the customer pick the day of the transfer in a calendar and adds it to the person received
 * from the parent. The calendar is attached to the input after rendering, in the current language,
 * and is replaced when that language changes. It offers only days within the bounds worked out at
 * the bottom, without weekends. Continuing emits the completed model first and the finished step
 * second.
 */
import { afterRenderEffect, Component, ElementRef, input, output, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { hasErrors, injectLanguage, Language } from '@care-core';
import { FieldHintComponent } from '@care-ui';
import { createDatePicker, DatePicker, VynIcon } from '@design-system';
import { addDays } from 'date-fns/addDays';
import { isWeekend } from 'date-fns/isWeekend';
import { map } from 'rxjs';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';
import { ContractTakeOverContactModel } from './take-over.model';

/** The day of the transfer: a weekday between a week and about six weeks from today. */
@Component({
  selector: 'care-contract-transfer-take-over-date',
  imports: [FieldHintComponent, ProfileStepComponent, ReactiveFormsModule, VynIcon],
  templateUrl: './take-over-date.component.html',
})
export class ContractTransferTakeOverDateComponent {
  readonly contractTakeOverContactModel = input.required<ContractTakeOverContactModel>();
  readonly onCancel = output<void>();
  readonly onContinueButton = output<ContractTakeOverContactModel>();
  readonly onContinueStep = output<ContractTransferStep>();

  private readonly language = injectLanguage();
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_DATE');
  protected readonly takeOverDate = new FormControl('', { nonNullable: true, validators: Validators.required });
  /**
   * Worked out anew at each event of the control, and undefined until the first one.
   */
  protected readonly isMarked = toSignal(this.takeOverDate.events.pipe(map(() => hasErrors(this.takeOverDate))));

  constructor() {
    afterRenderEffect((onCleanup) => {
      // Reading the language here makes the effect run again when it changes. It must run after
      // rendering, since the picker needs the input element.
      const attaching = this.attachDatePicker(this.language());
      // The picker may still be on its way when the cleanup runs, so the cleanup waits for the
      // promise and destroys the picker once it is there.
      onCleanup(() => void attaching.then((picker) => picker.destroy()));
    });
  }

  protected continueButton(): void {
    this.takeOverDate.markAsTouched();
    if (this.takeOverDate.invalid) return;

    // Spreads into a new object, so the parent's model stays unchanged.
    this.onContinueButton.emit({ ...this.contractTakeOverContactModel(), takeOverDate: this.takeOverDate.value });
    this.onContinueStep.emit('CONTRACT_TRANSFER_TAKE_OVER_DATE');
  }

  /** Which opens; only with a day chosen does the key lead on. */
  protected leaveKeyToCalendar(event: Event): void {
    if (!this.takeOverDate.value) event.preventDefault();
  }

  private async attachDatePicker(locale: Language): Promise<DatePicker> {
    const field = this.field().nativeElement;
    // One reading of the clock serves both bounds.
    const today = new Date();
    const picker = await createDatePicker(field, {
      locale,
      minDate: getMinDate(today),
      maxDate: getMaxDate(today),
      disable: [(day) => isWeekend(day)],
    });
    // A quick tap may have come before the calendar.
    if (document.activeElement === field) picker.open();
    return picker;
  }
}

/**
 * 3 January gives 10 January. The date passed in is not changed.
 */
export const getMinDate = (today: Date) => addDays(today, 7);

/** Month and day move together: what lies beyond the end of the next month carries over. */
export function getMaxDate(today: Date): Date {
  // A copy, because setMonth changes the date it is called on.
  const date = new Date(today);
  // Both parts go into one call. For 31 January 2025 that is day 45 of February, or 17 March.
  // Setting the month alone would first roll over to 3 March, and the days would then count from
  // the wrong month.
  date.setMonth(today.getMonth() + 1, today.getDate() + 14);
  return date;
}
