import { DateValue, formatDate } from './dates';

it.each<[DateValue, string]>([
  ['1980-05-07', '07.05.1980, 00:00'],
  ['2021-03-01T09:15:00', '01.03.2021, 09:15'],
  [new Date(2021, 2, 1, 18).getTime(), '01.03.2021, 18:00'],
  ['07.05.1980', ''],
  ['2021-02-31', ''],
  ['', ''],
  [null, ''],
])('formatDate shows %o as "%s"', (value, text) => {
  expect(formatDate(value, 'dd.MM.yyyy, HH:mm')).toBe(text);
});
