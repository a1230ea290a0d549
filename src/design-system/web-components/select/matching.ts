import { isDesktop } from '../foundation/device';
import type { FilterFunction, OptionEl } from './select-store';

const maxAutocompleteOptionsMobile = 5;
const maxAutocompleteOptionsDesktop = 10;

export function optionElsIn(element: Element): OptionEl[] {
  return [...element.querySelectorAll<OptionEl>('vyn-select-option')];
}

export function containsFilter({ textContent }: OptionEl, filter: string): boolean {
  return !!textContent && textContent.toLowerCase().includes(filter.toLowerCase());
}

/** The first few options that match. Without a filter nothing is suggested. */
export function suggestions(select: Element, filter: string, matches: FilterFunction): OptionEl[] {
  const found: OptionEl[] = [];
  const most = isDesktop() ? maxAutocompleteOptionsDesktop : maxAutocompleteOptionsMobile;
  for (const optionEl of filter ? optionElsIn(select) : []) {
    if (matches(optionEl, filter) && found.push(optionEl) === most) break;
  }
  return found;
}
