const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Makes a typed or stored value safe to stand inside a text that is shown as markup. */
export const escapeMarkup = (value: string): string => value.replace(/[&<>"']/g, (character) => ENTITIES[character]);
