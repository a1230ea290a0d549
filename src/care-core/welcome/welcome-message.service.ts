import { Injectable } from '@angular/core';
import { isWithinInterval, parseISO, subDays } from 'date-fns';

/** Behind a year they make a date. A season ends with the first instant of its last date. */
enum SeasonDate {
  CHRISTMAS_START = '-12-20',
  CHRISTMAS_END = '-12-25',
  NEW_YEAR_START = '-12-31',
  NEW_YEAR_END = '-01-02',
  SWISS_NATIONAL_DAY_START = '-07-31',
  SWISS_NATIONAL_DAY_END = '-08-01',
}

/** Which greeting fits the moment, by the device's clock. */
@Injectable({ providedIn: 'root' })
export class WelcomeMessageService {
  /** The text key of the greeting for the time of day. */
  getWelcomeMessageFirstLine(): string {
    const hour = new Date().getHours();
    if (isMorning(hour)) return 'WELCOME.MORNING';
    if (isAfternoon(hour)) return 'WELCOME.AFTERNOON';
    return isEvening(hour) ? 'WELCOME.EVENING' : 'WELCOME.HELLO';
  }

  hasBirthday(birthDate: string | null | undefined): boolean {
    const birth = parseISO(birthDate ?? '');
    const today = new Date();
    return birth.getMonth() === today.getMonth() && birth.getDate() === today.getDate();
  }

  isChristmas(): boolean {
    return isNowBetween(dateOf(SeasonDate.CHRISTMAS_START), dateOf(SeasonDate.CHRISTMAS_END));
  }

  isNewYear(): boolean {
    return [thisYear() - 1, thisYear()].some((year) =>
      isNowBetween(dateOf(SeasonDate.NEW_YEAR_START, year), dateOf(SeasonDate.NEW_YEAR_END, year + 1)),
    );
  }

  isSwissNationalDay(): boolean {
    return isNowBetween(dateOf(SeasonDate.SWISS_NATIONAL_DAY_START), dateOf(SeasonDate.SWISS_NATIONAL_DAY_END));
  }

  /** The week before Easter Sunday. */
  isEaster(): boolean {
    const easter = this.calculateTheEaster(thisYear());
    return isNowBetween(subDays(easter, 7), easter);
  }

  /** Easter Sunday by the anonymous Gregorian algorithm, with the letters that it is published with. */
  calculateTheEaster(year: number): Date {
    const a = year % 19;
    const [b, c] = divide(year, 100);
    const [d, e] = divide(b, 4);
    const [f] = divide(b + 8, 25);
    const [g] = divide(b - f + 1, 3);
    const h = (19 * a + b - d - g + 15) % 30;
    const [i, k] = divide(c, 4);
    const l = (32 + 2 * e + 2 * i - h - k) % 7;
    const [m] = divide(a + 11 * h + 22 * l, 451);
    const [month, daysBefore] = divide(h + l - 7 * m + 114, 31);
    return new Date(year, month - 1, daysBefore + 1);
  }
}

const isMorning = (hour: number) => hour >= 5 && hour < 12;
const isAfternoon = (hour: number) => hour >= 12 && hour < 17;
const isEvening = (hour: number) => hour >= 17 && hour < 23;

const isNowBetween = (start: Date, end: Date) => isWithinInterval(new Date(), { start, end });
const thisYear = () => new Date().getFullYear();
const dateOf = (date: SeasonDate, year = thisYear()) => parseISO(year + date);

/** The whole quotient and the remainder. */
const divide = (dividend: number, divisor: number) => [Math.floor(dividend / divisor), dividend % divisor];
