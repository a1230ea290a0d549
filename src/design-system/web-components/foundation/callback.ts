export type Callback<Payload extends unknown[]> = (...payload: Payload) => unknown;

/** The function behind a callback prop; anything else does nothing, a text is never run as code. */
export function toCallback<Payload extends unknown[]>(value: unknown): Callback<Payload> {
  return typeof value === 'function' ? (value as Callback<Payload>) : () => undefined;
}
