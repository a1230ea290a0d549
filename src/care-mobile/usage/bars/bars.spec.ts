/*
 * Draws the bar, group and link components with made-up units and checks the resulting DOM. The
 * helpers build units and groups, and open() sets up the test module before it creates the
 * component. Some tests then change the inputs of the open component to see that it follows.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { HelmdeckUrlFactoryService, UrlService } from '@care-core';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { aUnit } from '../../testing';
import texts from '../../texts/en.json';
import { FreeUnit, FreeUnitAreaType, FreeUnitState, UsageUnit } from '../usage';
import { UsageBuyPackageLinkComponent } from './usage-buy-package-link.component';
import { UsageUnitGroupComponent } from './usage-unit-group.component';

const { WARNING, CRITICAL } = FreeUnitState;
const navigateToUrl = vi.fn();

/**
 * The differences are spread last, so they win over the defaults of aUnit. Untouched, a unit is
 * subscription data in state OK with 50 of 100 left, which draws a bar.
 */
const unit = (name: string, differences: Partial<FreeUnit> = {}) => ({ ...aUnit(name), ...differences });
const groups = (...units: object[][]) => units.map((freeunits, index) => ({ remark: `P${index + 1}`, freeunits }));

function open(component: Type<unknown>, inputs: Record<string, unknown>) {
  // The two address services are replaced, so that following a link lands in the mock and the shop
  // address is fixed.
  TestBed.configureTestingModule({
    providers: [
      provideCardSurroundings(texts, { USAGES: { ARIA: { FOOTNOTE: 'Footnote' } } }),
      { provide: UrlService, useValue: { navigateToUrl } },
      { provide: HelmdeckUrlFactoryService, useValue: { returnHelmdeckBaseUrl: () => 'https://shop.example' } },
    ],
  });
  const card = openCard(component, inputs);
  // Runs of whitespace from the templates are squeezed into single spaces, so the texts can be
  // compared whole.
  return { ...card, words: () => card.fixture.nativeElement.textContent.replace(/\s+/g, ' ').trim() };
}

describe('care-usage-unit-group', () => {
  // The share is 100 / initial * remaining: 50 and 20 give 40. Quantities may be strings. 10 and
  // -2 give -20, which is raised to 0. 0 and 0 give NaN, and as the unit has a unit of measure the
  // bar stays full.
  it.each([
    [50, 20, '40%'],
    ['10', '0', '0%'],
    [10, -2, '0%'],
    [0, 0, '100%'],
  ])('fills a bar with what is left of %s: %s', (initialQuantity, remainingQuantity, width) => {
    const freeUnitGroups = groups([unit('Data', { initialQuantity, remainingQuantity })]);
    const bar = open(UsageUnitGroupComponent, { freeUnitGroups }).find('care-usage-unit-bar');

    expect(bar?.style.getPropertyValue('--left-share')).toBe(width);
  });

  // The empty unit of measure marks the package as prepaid, so a share that isn't finite removes
  // the bar instead of filling it. The text is still shown, or a message when there is none.
  it.each([
    [0, '2 GB left', 'Data 2 GB left'],
    [NaN, null, 'Data currently not available'],
  ])('draws no bar where the rest of a prepaid unit is unknown (%s, %s)', (remainingQuantity, text, words) => {
    const prepaid = unit('Data', { unit: '', initialQuantity: 0, remainingQuantity, text });
    const group = open(UsageUnitGroupComponent, { freeUnitGroups: groups([prepaid]) });

    expect([group.find('.usage__bar'), group.text('.usage')]).toEqual([null, words]);
  });

  it('highlights the amount in the colour of the state, and lets no other markup run', () => {
    // The colorize tags have to arrive as span elements, while the onerror attribute must not
    // reach the DOM.
    const text = '<colorize>2 GB</colorize> left<img src="x" onerror="alert(1)">';
    const group = open(UsageUnitGroupComponent, { freeUnitGroups: groups([unit('Data', { state: WARNING, text })]) });

    expect(group.text('.usage--low .usage__text span')).toBe('2 GB');
    expect(group.find('[onerror]')).toBeNull();
  });

  it('draws periods only for bars, lists what is unlimited, and follows another line', () => {
    const calls = unit('Calls', { unlimited: true });
    const group = open(UsageUnitGroupComponent, {
      freeUnitGroups: groups([calls, unit('Odd', { type: FreeUnitAreaType.UNKNOWN })], [unit('Data')]),
    });
    // P1 is absent because its group holds no unit with a bar, and 'Odd' appears nowhere: its type
    // is unknown and it isn't unlimited. The icon needs every unit to be unlimited.
    expect(group.words()).toBe('P2 Data Unlimited included units: Calls');
    expect(group.find('vyn-icon')).toBeNull();

    group.setInputs({ freeUnitGroups: groups([{ ...calls, name: 'SMS' }]) });

    expect(group.words()).toBe('Unlimited included units: SMS');
    expect(group.icons()).toContain('icon-thumb-up');
  });

  it('has footnotes and links only on the usage page', () => {
    const freeUnitGroups = groups([unit('Data', { disclaimerIndex: 2, riloLink: '/rilo/data' })]);
    const group = open(UsageUnitGroupComponent, { freeUnitGroups });
    expect([group.find('sup'), group.find('a')]).toEqual([null, null]);

    // Switching the input on turns the bare name into a link with its footnote number, and a tap
    // goes through UrlService.
    group.setInputs({ isUsageSubpage: true });
    group.press('Data Footnote 2');

    expect(navigateToUrl).toHaveBeenCalledExactlyOnceWith('/rilo/data');
  });
});

// Only unit B varies, and it sits in the second group, so the search has to reach beyond the
// first. Seconds in a warning state don't count as data, unless the type is a data package.
it.each([
  [{}, false],
  [{ state: CRITICAL }, true],
  [{ state: WARNING, unit: UsageUnit.SECOND }, false],
  [{ state: WARNING, unit: UsageUnit.SECOND, type: FreeUnitAreaType.DATA_PACKAGE }, true],
])('offers a data package only while data runs low: %j', (differences, isOffered) => {
  const link = open(UsageBuyPackageLinkComponent, { freeUnitGroups: groups([unit('A')], [unit('B', differences)]) });

  expect(link.words()).toBe(isOffered ? 'Buy datapackages' : '');
});
