/** The numbers or addresses in a row of fields: in their order, each once. */
export const entriesOf = (values: (string | null | undefined)[]): string[] => [
  ...new Set(values.filter((value): value is string => !!value)),
];

/** Their order means nothing. */
export const areSameEntries = (entries: string[], saved: string[]): boolean =>
  entries.length === saved.length && entries.every((entry) => saved.includes(entry));

/** What the analytics call a save. */
export function nameChange(entries: string[], saved: string[]): string {
  if (entries.length === saved.length) return 'update';
  return entries.length > saved.length ? 'create-new' : 'remove';
}
