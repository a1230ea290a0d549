/*
 * Runs hand-made answers through the usage mapping and reduces the result to short strings and
 * footnote lists that are easy to compare. Each list handed to `anArea` becomes a group of its
 * own, remarked `Period 1`, `Period 2` and so on, so an expected string shows both zone and
 * period. The last test checks the list of plans with bars instead.
 */
import { anArea, aUnit } from '../testing';
import { isSwitzerlandInclusiveUnitsProduct, switzerlandInclusiveUnitsProducts } from './inclusive-units-products';
import { FreeUnitArea, FreeUnitAreaResponse, FreeUnitHint } from './usage';
import { mapSubscriptionsAndDataPackagesUsage } from './usage-mapping';

const usageOf = (...freeunitAreas: FreeUnitAreaResponse[]) => mapSubscriptionsAndDataPackagesUsage({ freeunitAreas });
const aPackage = (name: string, hint?: FreeUnitHint) => aUnit(name, { type: 'DATA_PACKAGE', hint });

const names = ({ type, freeunitGroups }: FreeUnitArea) =>
  `${type}: ${freeunitGroups.map(({ remark, freeunits }) => `${remark} ${freeunits.map(({ name }) => name).join('+')}`).join(', ')}`;

const footnotes = ({ freeunitGroups, disclaimerList }: FreeUnitArea) => ({
  numbers: freeunitGroups.flatMap(({ freeunits }) => freeunits.map((unit) => unit.disclaimerIndex)),
  texts: disclaimerList?.map(({ text }) => text),
});

describe('the usage of a line', () => {
  it('gives each data package an area of its own, and sorts by zone with unknown zones first', () => {
    const usage = usageOf(
      anArea('SWITZERLAND', [aPackage('a')], [aUnit('b'), aPackage('c'), aUnit('d', { type: 'UNKNOWN' })]),
      anArea('ZONE_B', [aPackage('e'), aPackage('f')]),
      anArea('MOON', [aUnit('g')]),
      anArea('ZONE_A', [aUnit('h')]),
    );

    // ZONE_B is absent because it holds only packages, and Period 1 of SWITZERLAND because `a` was
    // alone in it. Type UNKNOWN doesn't make a package, so `d` stays.
    expect(usage.freeUnitSubscriptions.map(names)).toEqual([
      'MOON: Period 1 g',
      'ZONE_A: Period 1 h',
      'SWITZERLAND: Period 2 b+d',
    ]);
    expect(usage.freeUnitDataPackages.map(names)).toEqual([
      'ZONE_B: Period 1 e',
      'ZONE_B: Period 1 f',
      'SWITZERLAND: Period 1 a',
      'SWITZERLAND: Period 2 c',
    ]);
  });

  it('numbers footnotes within each area, by their id', () => {
    const hinted = (id: string | undefined, text: string) => aUnit(text, { hint: { id, text } });
    const usage = usageOf(
      anArea(
        'ZONE_A',
        [aPackage('p', { text: 'of the package' }), hinted('x', 'first x'), hinted(undefined, 'no id')],
        [hinted('y', 'y'), hinted('x', 'second x')],
      ),
      anArea('ZONE_B', [aPackage('q', { id: 'z', text: 'z' }), hinted('y', 'y again'), aPackage('r')]),
    );

    // The package `p` uses up no number, the hint without an id gets none, and `second x` shares
    // number 1 with `first x`. ZONE_B starts again at 1.
    expect(usage.freeUnitSubscriptions.map(footnotes)).toEqual([
      { numbers: [1, undefined, 2, 1], texts: ['first x', 'y'] },
      { numbers: [1], texts: ['y again'] },
    ]);
    // A package needs no id for its footnote: `p` has none and still gets 1. Without a hint both
    // index and list are null, and `footnotes` reads the null list as undefined.
    expect(usage.freeUnitDataPackages.map(footnotes)).toEqual([
      { numbers: [1], texts: ['of the package'] },
      { numbers: [1], texts: ['z'] },
      { numbers: [null], texts: undefined },
    ]);
  });

  it('has bars for 90 plans, by their exact name', () => {
    const plans = ['Quadra mobile M', 'Quadra mobile SME M', 'Quadra mobile Plurio S', 'Marvo data S'];
    const others = ['Mobile Classic', 'quadra mobile M', 'Quadra mobile M ', 'Quadra mobile', undefined];

    expect([...plans, ...others].filter(isSwitzerlandInclusiveUnitsProduct)).toEqual(plans);
    // The set counts distinct names: 10 + 44 + 6 for Quadra, 24 for Marvo and 6 for Mobile flat.
    expect(new Set(switzerlandInclusiveUnitsProducts).size).toBe(90);
  });
});
