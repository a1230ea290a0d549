import { byDocumentOrder } from '../foundation/document-order';
import type { ListDirection } from '../foundation/list-position';
import { toggleListValue } from '../foundation/lists';

export type OptionEl = HTMLElement & { value?: unknown; disabled: boolean; placeholder: boolean };
export type Strategy = 'add' | 'remove';
export type FilterFunction = (optionEl: OptionEl, filter: string) => boolean;

/** Changes gather in a batch and are committed after a rendering, so that many options are sorted and drawn once. */
export interface SelectState {
  selectionBatch: OptionEl[];
  /** The batch that was committed last; the same for options and groups. */
  selection: OptionEl[];
  selectionSorted: OptionEl[];
  optionElsBatch: OptionEl[];
  optionEls: OptionEl[];
  optionElsSorted: OptionEl[];
  optgroupElsBatch: HTMLElement[];
  optgroupEls: HTMLElement[];
  multiple: boolean;
  direction: ListDirection;
  select: (optionEl: OptionEl, strategy: Strategy, fromClick?: boolean) => void;
  animationDuration: number;
  filter: string;
  filterFunction: FilterFunction;
}

export type SelectAction =
  | { type: 'setMultiple'; multiple: boolean }
  | { type: 'setSelect'; select: SelectState['select'] }
  | { type: 'setAnimationDuration'; animationDuration: number }
  | { type: 'setDirection'; direction: ListDirection }
  | { type: 'setFilter'; filter: string }
  | { type: 'setFilterFunction'; filterFunction: FilterFunction }
  | { type: 'toggleOptionEl'; optionEl: OptionEl }
  | { type: 'toggleOptGroupEl'; optgroupEl: HTMLElement }
  | { type: 'select'; optionEl: OptionEl | undefined; strategy: Strategy }
  | { type: 'setSelectionBatch'; optionEls: OptionEl[] }
  | { type: 'commitOptionElsBatch' | 'commitOptGroupElsBatch' | 'commitSelectionBatch' };

const none: never[] = [];

export const initialState: SelectState = {
  selectionBatch: none,
  selection: none,
  selectionSorted: none,
  optionElsBatch: none,
  optionEls: none,
  optionElsSorted: none,
  optgroupElsBatch: none,
  optgroupEls: none,
  multiple: false,
  direction: 'bottom',
  select: () => undefined,
  animationDuration: 200,
  filter: '',
  filterFunction: () => true,
};

export function reducer(state: SelectState, action: SelectAction): SelectState {
  switch (action.type) {
    case 'setMultiple':
      return { ...state, multiple: action.multiple };
    case 'setSelect':
      return { ...state, select: action.select };
    case 'setAnimationDuration':
      return { ...state, animationDuration: action.animationDuration };
    case 'setDirection':
      return { ...state, direction: action.direction };
    case 'setFilter':
      return { ...state, filter: action.filter };
    case 'setFilterFunction':
      return { ...state, filterFunction: action.filterFunction };
    case 'toggleOptionEl':
      return { ...state, optionElsBatch: toggleListValue(state.optionElsBatch, action.optionEl) };
    case 'toggleOptGroupEl':
      return { ...state, optgroupElsBatch: toggleListValue(state.optgroupElsBatch, action.optgroupEl) };
    case 'select':
      return { ...state, selectionBatch: changeSelection(state, action.optionEl, action.strategy) };
    case 'setSelectionBatch':
      return { ...state, selectionBatch: [...action.optionEls] };
    case 'commitOptionElsBatch':
      if (state.optionEls === state.optionElsBatch) return state;
      return { ...state, optionEls: state.optionElsBatch, optionElsSorted: sorted(state.optionElsBatch) };
    case 'commitOptGroupElsBatch':
      return { ...state, optgroupEls: state.optgroupElsBatch };
    case 'commitSelectionBatch':
      if (state.selection === state.selectionBatch) return state;
      return { ...state, selection: state.selectionBatch, selectionSorted: sorted(state.selectionBatch) };
  }
}

function changeSelection(
  { selectionBatch, multiple }: SelectState,
  optionEl: OptionEl | undefined,
  strategy: Strategy,
) {
  if (strategy === 'remove') return selectionBatch.filter((chosen) => chosen !== optionEl);
  if (!optionEl) return [];
  return multiple ? toggleListValue(selectionBatch, optionEl) : [optionEl];
}

function sorted(elements: OptionEl[]): OptionEl[] {
  return [...elements].sort(byDocumentOrder);
}
