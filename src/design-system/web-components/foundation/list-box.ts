/** How the mark moves through the entries of an open list, in the select element and in the select widget. */

type Step<Entry> = (list: readonly Entry[], current?: Entry) => Entry | undefined;

/** The first entry that passes the test, stepping from the given one at most once round the ring. */
export function seekInRing<Entry>(
  list: readonly Entry[],
  from: Entry | undefined,
  step: Step<Entry>,
  test: (entry: Entry) => boolean,
): Entry | undefined {
  let candidate = from;
  for (let left = list.length; left > 0; left--) {
    candidate = step(list, candidate);
    if (candidate !== undefined && test(candidate)) return candidate;
  }
  return undefined;
}

/** Brings the element's top to the top of the container, unless it is wholly in sight. The page stays where it is. */
export function scrollIntoView(element: Element, container: Element | null = element.parentElement): void {
  if (!container) return;
  const { top, bottom } = element.getBoundingClientRect();
  const containerTop = container.getBoundingClientRect().top;
  if (top >= containerTop && bottom <= containerTop + container.clientHeight) return;
  container.scrollTop += top - containerTop;
}
