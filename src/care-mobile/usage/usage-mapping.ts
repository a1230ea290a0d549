/*
 * Splits the answer for a line into what comes with the subscription and the data packages. Both
 * passes read the same areas: the first leaves packages out and drops groups and areas that hold
 * nothing else, the second turns each package into an area with one group and one unit. Footnotes
 * are collected per area before its units are mapped, since a unit's number is its hint's place in
 * that list. Areas, groups and units are built anew and the sorts work on fresh arrays, so the
 * answer stays unchanged.
 */
import {
  CurrentUsage,
  FreeUnit,
  FreeUnitArea,
  FreeUnitAreaResponse,
  FreeUnitAreaType,
  FreeUnitGroup,
  FreeUnitHint,
  FreeUnitListResponse,
  FreeUnitResponse,
} from './usage';

type GroupResponse = FreeUnitGroup<FreeUnitResponse>;

/** Zones that are not listed come first. */
const freeUnitAreaTypeSequence = [
  'ZONE_A',
  'ZONE_Z',
  'ZONE_AF',
  'ZONE_B',
  'ZONE_B1',
  'ZONE_B2',
  'ZONE_C',
  'ZONE_D',
  'ZONE_E',
  'ZONE_OW1',
  'SWITZERLAND',
  'TO_ABROAD',
  'ZONE_HEU',
  'ZONE_CHEU',
  'NO_GROUP',
];

/** Throws when the answer lacks one of its lists. */
export function mapSubscriptionsAndDataPackagesUsage(response: FreeUnitListResponse): CurrentUsage {
  return {
    freeUnitSubscriptions: mapUsageSubscriptions(response),
    freeUnitDataPackages: mapDataPackagesPerArea(response),
  };
}

function mapUsageSubscriptions({ freeunitAreas }: FreeUnitListResponse): FreeUnitArea[] {
  return freeunitAreas
    .filter(hasFreeUnitAreaOtherThanDataPackages)
    .map((area) => {
      const disclaimerList = getSubscriptionAreaDisclaimerList(area.freeunitGroups);
      return createFreeUnitAreaModel(area, mapFreeUnitGroups(area.freeunitGroups, disclaimerList), disclaimerList);
    })
    .sort(sortOnBasisFreeUnitAreaTypeSequence);
}

/** Of the hints that share an id, the first one counts. */
function getSubscriptionAreaDisclaimerList(groups: GroupResponse[]): FreeUnitHint[] {
  // A hint without an id is left out, so its text reaches no subscription footnote. Ids x, y, x
  // give the list x, y.
  return groups
    .flatMap(({ freeunits }) => freeunits.filter(isNotDataPackage))
    .flatMap(({ hint }) => (hint?.id ? [hint] : []))
    .filter((hint, index, hints) => hints.findIndex(({ id }) => id === hint.id) === index);
}

function mapFreeUnitGroups(groups: GroupResponse[], disclaimerList: FreeUnitHint[]): FreeUnitGroup[] {
  return groups
    .filter(hasFreeUnitGroupsMoreThanDataPackages)
    .map((group) => createFreeUnitGroupModel(group, mapFreeUnits(group.freeunits, disclaimerList)));
}

function mapFreeUnits(units: FreeUnitResponse[], disclaimerList: FreeUnitHint[]): FreeUnit[] {
  // `findIndex` counts from 0, footnotes from 1. The list must come from the same groups with the
  // same package filter: an id missing from it would give 0.
  const footnoteOf = ({ hint }: FreeUnitResponse) =>
    hint?.id ? disclaimerList.findIndex(({ id }) => id === hint.id) + 1 : undefined;
  return units.filter(isNotDataPackage).map((unit) => createFreeUnitModel(unit, footnoteOf(unit)));
}

function mapDataPackagesPerArea({ freeunitAreas }: FreeUnitListResponse): FreeUnitArea[] {
  return freeunitAreas
    .flatMap((area) =>
      area.freeunitGroups.flatMap((group) =>
        group.freeunits.filter(isDataPackage).map((unit) => createDataPackageArea(area, group, unit)),
      ),
    )
    .sort(sortOnBasisFreeUnitAreaTypeSequence);
}

function createDataPackageArea(area: FreeUnitAreaResponse, group: GroupResponse, unit: FreeUnitResponse): FreeUnitArea {
  // The area holds this one unit, so its footnote can only be number 1, with or without an id.
  const dataPackage = createFreeUnitModel(unit, unit.hint ? 1 : null);
  return createFreeUnitAreaModel(
    area,
    [createFreeUnitGroupModel(group, [dataPackage])],
    unit.hint ? [unit.hint] : null,
  );
}

const createFreeUnitAreaModel = (
  { title, type }: FreeUnitAreaResponse,
  freeunitGroups: FreeUnitGroup[],
  disclaimerList: FreeUnitHint[] | null,
): FreeUnitArea => ({ title, type, freeunitGroups, disclaimerList });

const createFreeUnitGroupModel = ({ title, remark, validTo }: GroupResponse, freeunits: FreeUnit[]): FreeUnitGroup => ({
  title,
  remark,
  validTo,
  freeunits,
});

/**
 * `||` turns 0 and an empty text into null, not just undefined: a used quantity of 0 reads as
 * null, while the string '0' stays.
 */
const createFreeUnitModel = (unit: FreeUnitResponse, disclaimerIndex?: number | null): FreeUnit => ({
  title: unit.title,
  name: unit.name,
  state: unit.state,
  unit: unit.unit,
  type: unit.type,
  initialQuantity: unit.initialQuantity,
  remainingQuantity: unit.remainingQuantity,
  unlimited: unit.unlimited,
  usedQuantity: unit.usedQuantity || null,
  text: unit.text || null,
  riloLink: unit.riloLink || null,
  disclaimerIndex,
});

/**
 * An area without groups, or with only empty ones, is dropped too, since `some` is false for an
 * empty list.
 */
const hasFreeUnitAreaOtherThanDataPackages = (area: FreeUnitAreaResponse) =>
  area.freeunitGroups.some(hasFreeUnitGroupsMoreThanDataPackages);

const hasFreeUnitGroupsMoreThanDataPackages = (group: GroupResponse) => group.freeunits.some(isNotDataPackage);

const isDataPackage = (unit: FreeUnitResponse) => unit.type === FreeUnitAreaType.DATA_PACKAGE;

const isNotDataPackage = (unit: FreeUnitResponse) => !isDataPackage(unit);

/**
 * ZONE_B (3) minus SWITZERLAND (10) is negative, so ZONE_B comes first. An unlisted type has index
 * -1. Equal types give 0 and keep the order of the answer, as the sort is stable.
 */
const sortOnBasisFreeUnitAreaTypeSequence = (a: FreeUnitArea, b: FreeUnitArea) =>
  freeUnitAreaTypeSequence.indexOf(a.type) - freeUnitAreaTypeSequence.indexOf(b.type);
