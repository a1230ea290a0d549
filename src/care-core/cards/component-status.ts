/** State of a box that loads data. */
export const ComponentStatus = {
  DEFAULT: 'DEFAULT',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  LOADING: 'LOADING',
  NOT_AUTHORIZED: 'NOT_AUTHORIZED',
  NOT_AUTHORIZED_WITH_ACTION: 'NOT_AUTHORIZED_WITH_ACTION',
  EMPTY: 'EMPTY',
} as const;
export type ComponentStatus = (typeof ComponentStatus)[keyof typeof ComponentStatus];
