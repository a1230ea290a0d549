/*
 * Shared rules by which the usage components flatten groups and sort their units.
 */
import { FreeUnit, FreeUnitAreaType, FreeUnitGroup, FreeUnitState, UsageUnit } from '../usage';

export const unitsOf = (groups: readonly FreeUnitGroup[] | null | undefined): FreeUnit[] =>
  (groups ?? []).flatMap(({ freeunits }) => freeunits);

export const hasFreeUnitUsageBar = ({ type, unlimited }: FreeUnit): boolean =>
  !unlimited && (type === FreeUnitAreaType.SUBSCRIPTION || type === FreeUnitAreaType.DATA_PACKAGE);

/**
 * Any state other than OK counts as low, including one added later.
 */
export const isLow = ({ state }: FreeUnit): boolean => state !== FreeUnitState.OK;

/**
 * A data package counts as data whatever its unit of measure.
 */
export const isData = ({ unit, type }: FreeUnit): boolean =>
  unit === UsageUnit.BYTE || unit === UsageUnit.KILOBYTE || type === FreeUnitAreaType.DATA_PACKAGE;
