import { isRefusal } from '@front-end-library';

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

/** Of a box whose content has not come. After a plain no there is nothing to try again. */
export function waitingStatus(error: { status?: number } | undefined): ComponentStatus {
  if (!error) return ComponentStatus.LOADING;
  return isRefusal(error) ? ComponentStatus.NOT_AUTHORIZED : ComponentStatus.ERROR;
}
