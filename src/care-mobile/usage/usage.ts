export enum FreeUnitState {
  OK = 'OK',
  WARNING = 'WARNING',
  CRITICAL = 'CRITICAL',
}

/** Where a unit comes from. */
export enum FreeUnitAreaType {
  SUBSCRIPTION = 'SUBSCRIPTION',
  DATA_PACKAGE = 'DATA_PACKAGE',
  UNKNOWN = 'UNKNOWN',
}

export enum UsageUnit {
  BYTE = 'BYTE',
  KILOBYTE = 'KILOBYTE',
  SECOND = 'SECOND',
  DAY = 'DAY',
}

/** What a line has left. Both lists are in the order of the zones. */
export interface CurrentUsage {
  freeUnitSubscriptions: FreeUnitArea[];
  /** An area for each data package. */
  freeUnitDataPackages: FreeUnitArea[];
}

/** The units of one zone. */
export interface FreeUnitArea {
  title: string;
  /** The code of the zone. */
  type: string;
  freeunitGroups: FreeUnitGroup[];
  /** The footnotes, in the order of their numbers. */
  disclaimerList: FreeUnitHint[] | null;
}

/** The units of one period. */
export interface FreeUnitGroup<Unit = FreeUnit> {
  title?: string;
  /** The period in words. */
  remark?: string;
  validTo?: string;
  freeunits: Unit[];
}

/** Minutes, data or days that are included. */
export interface FreeUnit {
  title: string;
  name: string;
  state: FreeUnitState;
  /** Empty in a prepaid package. */
  unit: UsageUnit | '';
  /** A `FreeUnitAreaType`; in a prepaid package all but data keep their own kind, such as "VOICE". */
  type: string;
  initialQuantity: Quantity;
  remainingQuantity: Quantity;
  unlimited?: boolean;
  usedQuantity: Quantity | null;
  /** What is left, as markup: the amount stands in a `colorize` element. */
  text: string | null;
  /** Its page in the bill portal. */
  riloLink: string | null;
  /** The number of its footnote, counted from 1. */
  disclaimerIndex?: number | null;
}

export interface FreeUnitHint {
  id?: string;
  text: string;
}

type Quantity = number | string;

export interface FreeUnitListResponse {
  freeunitAreas: FreeUnitAreaResponse[];
}

export interface FreeUnitAreaResponse extends Pick<FreeUnitArea, 'title' | 'type'> {
  freeunitGroups: FreeUnitGroup<FreeUnitResponse>[];
}

type OptionalField = 'usedQuantity' | 'text' | 'riloLink';

export type FreeUnitResponse = Omit<FreeUnit, OptionalField | 'disclaimerIndex'> &
  Partial<Pick<FreeUnit, OptionalField>> & { hint?: FreeUnitHint | null };
