/** State of a box that loads data. */
export enum ComponentStatus {
  DEFAULT = 1,
  SUCCESS,
  ERROR,
  LOADING,
  NOT_AUTHORIZED,
  NOT_AUTHORIZED_WITH_ACTION,
  EMPTY,
}
