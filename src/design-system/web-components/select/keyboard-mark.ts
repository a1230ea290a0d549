import { forceUpdate } from '@stencil/core';
import { scrollIntoView, seekInRing } from '../foundation/list-box';
import { nextInRing } from '../foundation/lists';
import type { OptionEl } from './select-store';

interface Select {
  listEl?: HTMLElement;
  optionElsSorted: OptionEl[];
  selectionSorted: OptionEl[];
  isShown: (optionEl: OptionEl) => boolean;
}

/** The keyboard's mark on one entry of a select's list. */
export class KeyboardMark {
  focussedEl?: OptionEl;

  constructor(private readonly select: Select) {}

  moveMark(step: typeof nextInRing) {
    const { listEl, optionElsSorted, selectionSorted, isShown } = this.select;
    const placeholderEl = listEl?.querySelector<OptionEl>('vyn-select-option');
    const ring = placeholderEl ? [placeholderEl, ...optionElsSorted] : optionElsSorted;
    const from = this.focussedEl ?? selectionSorted.at(-1);
    this.setFocussedEl(seekInRing(ring, from, step, (optionEl) => !optionEl.disabled && isShown(optionEl)));
  }

  setFocussedElByFirstLetter(letter: string) {
    const ring = this.select.optionElsSorted.filter((one) => one.textContent?.toLowerCase().startsWith(letter));
    const found = seekInRing(ring, this.focussedEl, nextInRing, ({ disabled }) => !disabled);
    if (found) this.setFocussedEl(found);
  }

  setFocussedEl(optionEl: OptionEl | undefined) {
    if (optionEl === this.focussedEl) return;
    this.focussedEl?.classList.remove('focus');
    this.focussedEl = optionEl;
    forceUpdate(this.select);
    if (!optionEl) return;
    optionEl.classList.add('focus');
    scrollIntoView(optionEl, this.select.listEl);
  }
}
