/*
 * Checks the first and last day on offer for a transfer, and that the calendar is rebuilt when the
 * language changes.
 */
import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { format, parseISO } from 'date-fns';
import { ContractTransferTakeOverDateComponent, getMaxDate, getMinDate } from './take-over-date.component';

// The second and third rows differ by the leap year. One month and 14 days from 31 January is "45
// February", which is 17 March after 28 days and 16 March after 29.
it.each([
  ['2025-01-03', '2025-01-10', '2025-02-17'],
  ['2025-01-31', '2025-02-07', '2025-03-17'],
  ['2024-01-31', '2024-02-07', '2024-03-16'],
  ['2025-12-20', '2025-12-27', '2026-02-03'],
])('on %s a contract can be transferred from %s to %s', (today, earliest, latest) => {
  const bounds = [getMinDate, getMaxDate].map((bound) => format(bound(parseISO(today)), 'yyyy-MM-dd'));
  expect(bounds).toEqual([earliest, latest]);
});

it('has a calendar in the language of the customer, also once that has changed', async () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const translate = TestBed.inject(TranslateService);
  const firstWeekdays = () =>
    [...document.querySelectorAll('.flatpickr-weekday:first-child')].map((day) => day.textContent.trim());

  translate.use('de');
  TestBed.createComponent(ContractTransferTakeOverDateComponent, {
    bindings: [inputBinding('contractTakeOverContactModel', () => ({}))],
  });
  // The calendar is attached asynchronously, hence the waiting.
  await vi.waitFor(() => expect(firstWeekdays()).toEqual(['Mo']));
  translate.use('fr');
  // Expecting exactly one entry also shows that the German calendar has been removed.
  await vi.waitFor(() => expect(firstWeekdays()).toEqual(['lun']));
});
