/*
 * Renders three components and compares their whole text with tables of expected strings. The
 * translations are set before each test and before a component exists, with short words that make
 * it visible in the result which key was used.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { HubTitleBundleInformationComponent } from '../hub/hub-title-bundle-information.component';
import { BadgeContainerComponent } from './badge-container.component';
import { WirelineBadgeContainerComponent } from './wireline-badge-container.component';

/**
 * Whitespace runs collapse to one blank, so the expected strings don't depend on line breaks in
 * the templates.
 */
const textOf = (component: Type<unknown>, inputs: Record<string, unknown>) =>
  openCard(component, inputs).fixture.nativeElement.textContent.replace(/\s+/g, ' ').trim();

describe('header of a hub', () => {
  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const translate = TestBed.inject(TranslateService);
    // The two month suffixes differ on purpose of the tables below: a whole price such as 10 ends
    // in '.–/month', a broken one such as 5.5 in '/month'.
    translate.setTranslation('en', {
      SCREEN_READER: { BENEFITS: 'Yours' },
      PROMOTIONS: { VALID_UNTIL: 'until' },
      PRICEANDBENEFIT: { BENEFIT: { MONTH: '.–/month' }, MONTH: { BENEFIT: '/month' }, ARIA: { PER_MONTH: 'monthly' } },
    });
    translate.use('en');
  });

  // The second row passes the promotions first, yet A still precedes B, and the price '0' leaves B
  // with its title alone.
  it.each([
    [{ benefits: [] }, ''],
    [{ promotions: [{ title: 'B', price: '0' }], benefits: [{ title: 'A', price: '--10' }] }, 'Yours: A: 10.–/month B'],
    [{ benefits: [{ title: 'A', price: '-5.5' }] }, 'Yours: A: 5.50/month'],
  ])('names the benefits %j', (inputs, text) => {
    expect(textOf(BadgeContainerComponent, inputs)).toBe(text);
  });

  // Text that is no date drops the whole bracket, as null does.
  it.each([
    ['2024-12-31', 'Half price (until 31.12.2024)'],
    [null, 'Half price'],
    ['soon', 'Half price'],
  ])('names a promotion that runs until %s', (validUntil, text) => {
    const promotions = [{ title: 'Half price', validUntil }];
    expect(textOf(WirelineBadgeContainerComponent, { promotions })).toBe(text);
  });

  // Numbers and numeric texts are both accepted. Without a price the product names vanish too, not
  // just the amount.
  it.each([
    [49, 'HomeCHF 49.–/month monthly (TV)'],
    ['49.9', 'HomeCHF 49.90/month monthly (TV)'],
    [0, 'Home'],
    ['', 'Home'],
  ])('names a bundle that costs "%s"', (bundlePrice, text) => {
    const inputs = { bundleName: 'Home', bundlePrice, bundleProductNames: 'TV' };
    expect(textOf(HubTitleBundleInformationComponent, inputs)).toBe(text);
  });
});
