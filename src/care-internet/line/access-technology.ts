/** From worst to best. */
export enum AccessTechnology {
  UNKNOWN,
  ADSL,
  VDSL,
  STANDALONE_FIBER,
  SHARED_FIBER,
}

type Code = string | null | undefined;

/** What inventory and network call a technology, and what the order portal does. */
const codes = new Map<Code, { technology: AccessTechnology; inPortal: string }>([
  ['ADSL', { technology: AccessTechnology.ADSL, inPortal: 'ADSL' }],
  ['ADSLEMU', { technology: AccessTechnology.ADSL, inPortal: 'ADSLEMU' }],
  ['VDSL', { technology: AccessTechnology.VDSL, inPortal: 'VDSL' }],
  ['BX', { technology: AccessTechnology.STANDALONE_FIBER, inPortal: 'BX' }],
  ['STANDALONE_FIBER', { technology: AccessTechnology.STANDALONE_FIBER, inPortal: 'BX' }],
  ['XGSPON', { technology: AccessTechnology.SHARED_FIBER, inPortal: 'XGSPON' }],
  ['SHARED_FIBER', { technology: AccessTechnology.SHARED_FIBER, inPortal: 'XGSPON' }],
]);

export const mapToAccessTechnology = (code: Code) => codes.get(code)?.technology ?? AccessTechnology.UNKNOWN;

/** The order portal's word for a code, or for the name of an `AccessTechnology`. */
export const remapTechnologies = (code: Code) => codes.get(code)?.inPortal ?? 'none';

export const isFirstTechnologyGreater = (first: AccessTechnology, second: AccessTechnology) => first > second;

/** No page calls it. */
export const areTechnologiesEqual = (first: Code, second: Code) =>
  mapToAccessTechnology(first) === mapToAccessTechnology(second);
