/** The first of the element and its ancestors that is the given element or matches the selector; stays in its tree. */
export function findAncestorOrSelf(element: Element, target: string | Element): Element | undefined {
  let candidate: Element | null = element;
  while (candidate) {
    if (typeof target === 'string' ? candidate.matches(target) : candidate === target) return candidate;
    candidate = candidate.parentElement;
  }
  return undefined;
}

/** Sorts siblings as they stand in the document. */
export function byDocumentOrder(a: Element, b: Element): 1 | -1 {
  const position = a.compareDocumentPosition(b);
  return a === b || position === Node.DOCUMENT_POSITION_PRECEDING ? 1 : -1;
}
