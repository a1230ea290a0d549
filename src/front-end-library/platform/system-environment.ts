/**
 * Names the environments as strings, each value spelled like its member.
 */
export enum Environment {
  LOCAL = 'LOCAL',
  DEV1 = 'DEV1',
  DEV2 = 'DEV2',
  LUNOR = 'LUNOR',
  CAELO = 'CAELO',
  PRE_PROD = 'PRE_PROD',
  PROD = 'PROD',
}
