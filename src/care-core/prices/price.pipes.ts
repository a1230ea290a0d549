import { Pipe, PipeTransform } from '@angular/core';

/** Text keys of what follows a monthly price. */
export enum PriceAndBenefitKey {
  /** After a whole price: ".–/month". */
  BENEFIT = 'PRICEANDBENEFIT.BENEFIT.MONTH',
  /** After a price with decimals: "/month". */
  BENEFITMONTH = 'PRICEANDBENEFIT.MONTH.BENEFIT',
}

type Price = number | string | null | undefined;

/** 25 or "25.50". */
@Pipe({ name: 'carePrice' })
export class CarePricePipe implements PipeTransform {
  transform(price: Price): number | string {
    return getFormattedPrice(price);
  }
}

/** "25.—" or "25.50". */
@Pipe({ name: 'priceDotdash' })
export class PriceDotdashPipe implements PipeTransform {
  transform(price: Price): string {
    const formatted = getFormattedPrice(price);
    return typeof formatted === 'number' ? `${formatted}.—` : formatted;
  }
}

/** The key of the text that follows `carePrice` of the same price. */
@Pipe({ name: 'carePricePerUnit' })
export class CarePricePerUnitPipe implements PipeTransform {
  transform(price: Price): PriceAndBenefitKey {
    return typeof getFormattedPrice(price) === 'number' ? PriceAndBenefitKey.BENEFIT : PriceAndBenefitKey.BENEFITMONTH;
  }
}

/** A whole price as a number, any other as a text with two decimals; empty for what is no price. */
export function getFormattedPrice(price: Price): number | string {
  const amount = parseFloat(String(price));
  if (!Number.isFinite(amount)) return '';
  return Number.isInteger(amount) ? amount : amount.toFixed(2);
}
