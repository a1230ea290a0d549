import { TestBed } from '@angular/core/testing';
import { CustomerModel, CustomerType } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CustomerSegment } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { WelcomeMessageComponent } from './welcome-message.component';

const WELCOME = {
  MORNING: 'Good morning',
  HAPPY_BIRTHDAY: 'birthday',
  MERRY_CHRISTMAS: 'Christmas',
  MERRY_NEWYEAR: 'New Year',
  HAPPY_SWISSINDEPENDENCE: 'August',
  EASTER: 'Easter',
  TARVELO: 'welcome',
  ORGANIZATION: { TARVELO: '{{fullName}}, {{addressPostCode}} {{addressCity}}', HEADQUARTER: 'Head office' },
};

const anna = { fullName: 'Anna', birthDate: '1980-12-22' };

function open(day: string, customer?: Partial<CustomerModel>, kind = {}) {
  vi.setSystemTime(`${day}T09:00`);
  TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd(), provideCardSurroundings({ WELCOME })] });
  if (customer) logIn(customer, {}, kind);
  return openCard(WelcomeMessageComponent);
}

describe('care-welcome-message', () => {
  afterEach(() => vi.useRealTimers());

  it.each([
    ['2048-12-22', CustomerSegment.RES, 'birthday'],
    ['2048-12-22', CustomerSegment.SME, 'Christmas'],
    ['2049-01-01', CustomerSegment.RES, 'New Year'],
    ['2049-04-11', CustomerSegment.RES, 'Easter'],
    ['2049-07-31', CustomerSegment.RES, 'August'],
    ['2049-08-01', CustomerSegment.RES, 'welcome'],
  ])('greets a person on %s in the segment %s with "%s"', (day, segment, wish) => {
    const { text, find } = open(day, anna, { segment });

    expect(text('h1')).toBe(`Good morning Anna ${wish}`);
    expect(!!find('img')).toBe(segment === CustomerSegment.SME);
  });

  it.each([
    [29, `${'A'.repeat(29)}, 3000 Bern (Head office)`],
    [30, 'welcome'],
  ])('greets a company with a name of %i letters, and wishes it nothing', (length, line) => {
    const address = { street: '', houseNumber: '', houseName: '', postCode: '3000', city: 'Bern', locationCity: '' };
    const company = { givenName: 'A'.repeat(length), isHeadquarter: true, address };

    expect(open('2048-12-22', company, { type: CustomerType.Company }).text('h1')).toBe(`Good morning ${line}`);
  });

  it('adds the name of a customer who comes late, and keeps its wish', () => {
    const { text } = open('2048-12-22');
    expect(text('h1')).toBe('Good morning Christmas');

    logIn(anna);

    expect(text('h1')).toBe('Good morning Anna Christmas');
  });
});
