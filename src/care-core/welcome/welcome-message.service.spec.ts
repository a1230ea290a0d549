import { CareAgePipe } from './age.pipe';
import { WelcomeMessageService } from './welcome-message.service';

const service = new WelcomeMessageService();
const setClock = (localTime: string) => vi.useFakeTimers({ now: new Date(localTime) });

describe('WelcomeMessageService', () => {
  afterEach(() => vi.useRealTimers());

  it.each([
    ['WELCOME.MORNING', '05:00', '11:59'],
    ['WELCOME.AFTERNOON', '12:00', '16:59'],
    ['WELCOME.EVENING', '17:00', '22:59'],
    ['WELCOME.HELLO', '23:00', '04:59'],
  ])('greets with %s from %s to %s', (key, ...times) => {
    for (const time of times) {
      setClock(`2026-06-01T${time}`);
      expect(service.getWelcomeMessageFirstLine(), time).toBe(key);
    }
  });

  it.each([
    ['isChristmas', '2026-12-20T00:00', '2026-12-25T00:00'],
    ['isNewYear', '2026-12-31T00:00', '2027-01-02T00:00'],
    ['isSwissNationalDay', '2026-07-31T00:00', '2026-08-01T00:00'],
    ['isEaster', '2026-03-29T00:00', '2026-04-05T00:00'],
  ] as const)('%s from %s to %s', (isSeason, from, to) => {
    const [start, end] = [Date.parse(from), Date.parse(to)];
    const answers = [start - 1, start, end, end + 1].map((now) => {
      vi.useFakeTimers({ now });
      return service[isSeason]();
    });
    expect(answers).toEqual([false, true, true, false]);
  });

  it.each(['2025-04-20', '2027-03-28', '2049-04-18'])('finds Easter on %s', (date) => {
    expect(service.calculateTheEaster(parseInt(date, 10))).toEqual(new Date(`${date}T00:00`));
  });

  it.each([
    ['1980-03-01', true],
    ['1980-02-29', false],
    ['1980-04-01', false],
    ['unknown', false],
    [undefined, false],
  ])('on 1 March, is it the birthday of somebody born %s: %s', (birthDate, hasBirthday) => {
    setClock('2026-03-01T00:30');
    expect(service.hasBirthday(birthDate)).toBe(hasBirthday);
  });
});

it('counts an age in whole years', () => {
  setClock('2026-05-16T12:00');
  expect(new CareAgePipe().transform(new Date('1980-05-17T00:00'))).toBe(45);
  vi.useRealTimers();
});
