/** The decoded value: empty when only the name stands there, null when the address lacks the parameter. */
export function getParameterByName(name: string, url: string): string | null {
  const query = /\?([^#]*)/.exec(url)?.[1];
  return new URLSearchParams(query).get(name);
}

export function convertURLQueryParamsToObject(query: string): Record<string, string> {
  return Object.fromEntries(new URLSearchParams(query));
}
