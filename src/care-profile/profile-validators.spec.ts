import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import {
  DATE_VALIDATOR_FORMAT,
  EMAIL_VALIDATOR_REGEX,
  isBirthdayValid,
  TOKEN_VALIDATOR_REGEX,
  validateIban,
  validateTakeOverBirthday,
} from './profile-validators';

const cases: { name: string; validator: ValidatorFn; error: string; good: string[]; bad: string[] }[] = [
  {
    name: 'code',
    validator: Validators.pattern(TOKEN_VALIDATOR_REGEX),
    error: 'pattern',
    good: ['123456', '_12345', ' 123456 '],
    bad: ['12345', '1234567', '123 456', 'a12345', '+12345', '1_2345'],
  },
  {
    name: 'e-mail address',
    validator: Validators.pattern(EMAIL_VALIDATOR_REGEX),
    error: 'pattern',
    good: ['zoë.m+1@Mail-1.example', '"anna m"@mail.example', 'a@[10.0.0.999]'],
    bad: ['a..b@mail.ch', '.a@mail.ch', 'a b@mail.ch', 'a@mail', 'a@mail.c', 'a@mail.c1', 'a@mail.ch ', 'a@b@mail.ch'],
  },
  {
    name: 'date',
    validator: Validators.pattern(DATE_VALIDATOR_FORMAT),
    error: 'pattern',
    good: ['01.01.1900', '31/12/2099', '31x02x2000'],
    bad: ['1.01.2000', '00.01.2000', '32.01.2000', '01.13.2000', '31.12.1899', '01.01.2100', '01.01.20000'],
  },
  {
    name: 'IBAN',
    validator: validateIban(),
    error: 'invalid',
    good: ['CH9300762011623852957', ' CH93 0076 2011\t6238 5295 7', 'LI21088100002324013AA', 'LI21088100002324013aa'],
    bad: ['', 'CH9400762011623852957', 'ch9300762011623852957', 'CH93-0762011623852957', 'HR1210010051863000160'],
  },
  {
    name: 'birthday',
    validator: validateTakeOverBirthday(),
    error: 'invalid_date',
    good: ['29.02.2000', '31.04.1980', 'no date'],
    bad: ['', '01.01.2099'],
  },
];

describe('profile validators', () => {
  afterEach(() => vi.useRealTimers());

  it.each(cases)('tell a good $name from a bad one', ({ validator, error, good, bad }) => {
    const refused = [...good, ...bad].filter((value) => new FormControl(value, validator).hasError(error));
    expect(refused).toEqual(bad);
  });

  it('let somebody take over a contract once more than 4,017 days have passed', () => {
    const bound = new Date(2010, 2, 14).getTime() + 4017 * 86_400_000;
    const isValidAt = (now: number) => {
      vi.setSystemTime(now);
      return isBirthdayValid('14.03.2010');
    };
    expect([bound, bound + 1].map(isValidAt)).toEqual([false, true]);
  });
});
