export type Callback<Payload extends unknown[]> = (...payload: Payload) => unknown;

/** What the page has given to the items comes back as it was: the page knows what that is. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Values = any[];

/** The function behind a callback prop; anything else does nothing, a text is never run as code. */
export function toCallback<Payload extends unknown[]>(value: unknown): Callback<Payload> {
  return typeof value === 'function' ? (value as Callback<Payload>) : () => undefined;
}
