/** A value as one segment of a path. Dots alone would lead to another path, even when they are escaped once. */
export const pathSegment = (value: string | number | boolean): string =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'));

/** A path on the given origin. Without a slash between, ".evil.example" or "@evil.example" would name another host. */
export const onOrigin = (origin: string, path: string): string => origin + path.replace(/^(?=[^/])/, '/');
