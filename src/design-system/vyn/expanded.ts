export const OPEN = 'is-open';

/** For what opens and closes. */
export function markExpanded(content: Element, expanded: boolean): void {
  if (content.matches('div:not([role])')) content.setAttribute('role', 'group'); // a bare block may not say "expanded"
  content.setAttribute('aria-expanded', String(expanded));
}

/** For what is pressed to open and close it; only a control may say so. */
export function markToggleExpanded(toggle: Element, expanded: boolean): void {
  if (toggle.matches('button, a[href], [role]')) toggle.setAttribute('aria-expanded', String(expanded));
}
