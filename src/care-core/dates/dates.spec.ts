import { DateValue, formatDate } from './dates';

// West of Greenwich, where a day that is read as UTC shows as the day before.
beforeEach(() => void vi.stubEnv('TZ', 'America/New_York'));
afterEach(() => void vi.unstubAllEnvs());

it.each<[DateValue, string]>([
  ['1980-05-07', '07.05.1980, 00:00'],
  ['2021-03-01T09:15:00', '01.03.2021, 09:15'],
  ['2021-03-01T02:30:00.000+0100', '28.02.2021, 20:30'],
  [Date.UTC(2021, 2, 1, 18), '01.03.2021, 13:00'],
  ['07.05.1980', ''],
  ['2021-02-31', ''],
  ['', ''],
  [null, ''],
])('formatDate shows %o as "%s"', (value, text) => {
  expect(formatDate(value, 'dd.MM.yyyy, HH:mm')).toBe(text);
});
