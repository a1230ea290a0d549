/**
 * Names two product ids, so that callers need not repeat them.
 */
export enum KuboProductId {
  KUBO_HOME = '5-2B7TI',
  KUBO_PRO = '5-2B7WE',
}
