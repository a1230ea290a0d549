/** What a card shows. A change walks from the start to its outcome in this order. */
export const CardState = {
  DEFAULT: 'DEFAULT',
  INITIAL_LOADING: 'INITIAL_LOADING',
  INITIAL_ERROR: 'INITIAL_ERROR',
  PROCESS_START: 'PROCESS_START',
  PROCESS_CHOOSE: 'PROCESS_CHOOSE',
  PROCESS_CHECK: 'PROCESS_CHECK',
  SPINNER: 'SPINNER',
  PROCESS_SUCCESS: 'PROCESS_SUCCESS',
  PROCESS_ERROR: 'PROCESS_ERROR',
  PROCESS_WARNING: 'PROCESS_WARNING',
  DISABLED: 'DISABLED',
} as const;
export type CardState = (typeof CardState)[keyof typeof CardState];

/** The state of a card whose change failed; every failure is shown alike. */
export const getProcessErrorState = (_error?: unknown): CardState => CardState.PROCESS_ERROR;
