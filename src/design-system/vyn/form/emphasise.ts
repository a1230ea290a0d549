import { create } from '../dom-functions';

/** The text in pieces, with every occurrence of the term, in any case, inside a `strong`. */
export function emphasise(content: string, term: string): (string | Node)[] {
  if (!term) return [content];
  const occurrences = new RegExp(`(${term.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')})`, 'i');
  return content.split(occurrences).map((piece, index) => (index % 2 ? create('strong', '', piece) : piece));
}
