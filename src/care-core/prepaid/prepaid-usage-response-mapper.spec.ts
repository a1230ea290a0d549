/*
 * Feeds small, partly incomplete answers to the mapper and checks order, notes for missing values,
 * usage and phone slots. The helpers build on each other: `mapUnit` wraps one unit in a group,
 * `mapGroups` wraps groups in an answer, and `map` calls the service.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { FreeunitGroupResponse, FreeunitResponse, PrepaidUsageResponse } from './prepaid-usage';
import {
  PrepaidUsageResponseMapper,
  VALUE_NOT_AVAILABLE_MESSAGE as notAvailable,
} from './prepaid-usage-response-mapper';

describe('PrepaidUsageResponseMapper', () => {
  // No translations are loaded, so a translated text comes out as its key.
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideTranslateService()] }));

  // The cast lets tests pass answers that lack required fields.
  const map = (response: object) =>
    TestBed.inject(PrepaidUsageResponseMapper).mapPrepaidUsageResponse(response as PrepaidUsageResponse);
  // Each group gets a type of its own, so the order of the result also shows that groups of
  // different types are merged. The empty area list is needed, as the mapper throws without one.
  const mapGroups = (groups: Partial<FreeunitGroupResponse>[], warningMessage?: string) =>
    map({
      warningMessage,
      freeunitTypes: groups.map((group) => ({ freeunitGroups: [{ freeunitAreas: [], ...group }] })),
    });
  const mapUnit = (unit: Partial<FreeunitResponse>) =>
    mapGroups([{ freeunitAreas: [{ freeunits: [{ titleKey: 'DATA', ...unit }] }] }])[0].prepaidFreeunits[0];

  // "open" and "garbled" both end up without a date and keep the order in which they came. The
  // warning must not put a note in place of a date.
  it.each([undefined, 'Incomplete'])('puts packages without a readable end last (warning: %s)', (warning) => {
    const groups = mapGroups(
      [
        { title: 'open' },
        { title: 'June', endDate: '2025-06-10' },
        { title: 'garbled', endDate: 'soon' },
        { title: 'May', endDate: '2025-05-10' },
      ],
      warning,
    );
    expect(groups.map(({ title, endDate }) => [title, endDate])).toEqual([
      ['May', new Date(2025, 4, 10)],
      ['June', new Date(2025, 5, 10)],
      ['open', null],
      ['garbled', null],
    ]);
  });

  it('says that a text of a package is missing only under a warning', () => {
    expect(mapGroups([{}], 'Incomplete')).toMatchObject([{ hasWarning: true, renewalText: notAvailable }]);
    expect(mapGroups([{}])).toMatchObject([{ hasWarning: false, renewalText: undefined }]);
  });

  // Both DATA units compare as equal, so they stay in the order of their areas, CH before EU.
  it('sorts the units of all areas as one list', () => {
    const [{ prepaidFreeunits }] = mapGroups([
      {
        freeunitAreas: [
          { countryTitle: 'CH', freeunits: [{ titleKey: 'VOICE' }, { titleKey: 'DATA' }] },
          { countryTitle: 'EU', freeunits: [{ titleKey: 'DATA' }] },
        ],
      },
    ]);
    expect(prepaidFreeunits.map((unit) => `${unit.titleKey} ${unit.countryTitle}`)).toEqual([
      'DATA CH',
      'DATA EU',
      'VOICE CH',
    ]);
  });

  // Without an initial quantity there is no usage at all, even if a rest is given. A rest of 0
  // must survive and not turn into the note.
  it.each([
    [{ remainingQuantity: '5' }, null],
    [{ initialQuantity: '10' }, { initialQuantity: '10', remainingQuantity: notAvailable }],
    [
      { initialQuantity: 10, remainingQuantity: 0 },
      { initialQuantity: 10, remainingQuantity: 0 },
    ],
  ])('reads the usage of %o', (unit, usage) => {
    expect(mapUnit(unit).usage).toEqual(usage);
  });

  // Two numbers are listed and three included, so 3 - 2 = 1 free slot follows. An unreadable
  // number becomes empty but keeps its name.
  it('lists the numbers of a unit, then its free slots', () => {
    const numbers = [
      { number: '41791234567', name: 'Anna' },
      { number: 'none', name: 'Ben' },
    ];
    expect(mapUnit({ phoneNumberInfo: { numbers, included: 3, used: 2 } }).numbers).toEqual([
      { number: '+41 79 123 45 67', name: 'Anna' },
      { number: '', name: 'Ben' },
      { number: 'PHONENUMBER.UNUSED_SLOT', name: '' },
    ]);
  });

  // The answers lack, in turn, the types, the groups and the units; an error keeps that from
  // looking like a line without packages.
  it.each([{}, { freeunitTypes: [{}] }, { freeunitTypes: [{ freeunitGroups: [{ freeunitAreas: [{}] }] }] }])(
    'does not take a missing list for an empty one: %j',
    (response) => expect(() => map(response)).toThrow(),
  );
});
