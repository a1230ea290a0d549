import { PrepaidFreeunit, PrepaidFreeunitGroup } from '@care-core';
import { FreeUnit, FreeUnitAreaType, FreeUnitGroup, FreeUnitState } from '../usage/usage';

/** A prepaid package in the shape that the usage bars draw. */
export function createFreeUnitGroupFromPrepaidPackage(prepaidPackage: PrepaidFreeunitGroup): FreeUnitGroup {
  return {
    title: prepaidPackage.title,
    remark: prepaidPackage.renewalText,
    validTo: prepaidPackage.endDate?.toDateString() ?? '',
    freeunits: prepaidPackage.prepaidFreeunits.map(createFreeUnitModelFromPrepaid),
  };
}

/** The back end gives no verdict on prepaid units: less than half is a warning. */
export function createFreeUnitModelFromPrepaid(unit: PrepaidFreeunit): FreeUnit {
  const initialQuantity = toInteger(unit.usage?.initialQuantity);
  const remainingQuantity = toInteger(unit.usage?.remainingQuantity);
  return {
    title: unit.optionTitle,
    name: unit.usageTitle,
    state: initialQuantity > 0 && remainingQuantity < initialQuantity / 2 ? FreeUnitState.WARNING : FreeUnitState.OK,
    unit: '',
    type: unit.titleKey === 'DATA' ? FreeUnitAreaType.DATA_PACKAGE : unit.titleKey,
    initialQuantity,
    remainingQuantity,
    unlimited: unit.unlimited,
    usedQuantity: null,
    text: unit.remainingText,
    riloLink: unit.riloLink ?? null,
    disclaimerIndex: 0,
  };
}

const toInteger = (quantity: number | string = 0) => parseInt(String(quantity), 10);
