import { byDocumentOrder } from '../foundation/document-order';
import { toggleListValue } from '../foundation/lists';

export type InputType = 'radio' | 'checkbox';
export type InputTheme = 'none' | 'container';
export type InputItemEl = HTMLElement & { value?: unknown; disabled: boolean };

export interface InputGroupState {
  typeState?: InputType;
  themeState: InputTheme;
  nameState: string;
  groupLabel: string;
  inline: boolean;
  selectedInputItemEls: InputItemEl[];
  inputItemElsSorted: InputItemEl[];
  selectNextInputItemElFrom?: InputItemEl;
  selectPreviousInputItemElFrom?: InputItemEl;
}

export type InputGroupAction =
  | { type: 'setTypeState'; typeState: InputType }
  | { type: 'setVariationState'; themeState: InputTheme }
  | { type: 'setNameState'; nameState: string }
  | { type: 'setGroupLabel'; groupLabel: string }
  | { type: 'setInline'; inline: boolean }
  | { type: 'registerInputItemEl' | 'unregisterInputItemEl' | 'selectInputItemEl'; inputItemEl: InputItemEl }
  | { type: 'announceInputItemEls' }
  | { type: 'selectNextInputItemEl' | 'selectPreviousInputItemEl'; currentSelectedInputItemEl: InputItemEl };

export const initialState: InputGroupState = {
  typeState: 'radio',
  themeState: 'none',
  nameState: '',
  groupLabel: '',
  inline: false,
  selectedInputItemEls: [],
  inputItemElsSorted: [],
};

export function reducer(state: InputGroupState, action: InputGroupAction): InputGroupState {
  switch (action.type) {
    case 'setTypeState':
      return { ...state, typeState: action.typeState };
    case 'setVariationState':
      return { ...state, themeState: action.themeState };
    case 'setNameState':
      return { ...state, nameState: action.nameState };
    case 'setGroupLabel':
      return { ...state, groupLabel: action.groupLabel };
    case 'setInline':
      return { ...state, inline: action.inline };
    case 'registerInputItemEl':
      return { ...state, inputItemElsSorted: [...state.inputItemElsSorted, action.inputItemEl].sort(byDocumentOrder) };
    case 'unregisterInputItemEl':
      return {
        ...state,
        inputItemElsSorted: without(state.inputItemElsSorted, action.inputItemEl),
        selectedInputItemEls: without(state.selectedInputItemEls, action.inputItemEl),
      };
    case 'announceInputItemEls':
      return { ...state, inputItemElsSorted: [...state.inputItemElsSorted] };
    case 'selectInputItemEl':
      return select(state, action.inputItemEl);
    case 'selectNextInputItemEl':
      return { ...state, selectNextInputItemElFrom: action.currentSelectedInputItemEl };
    case 'selectPreviousInputItemEl':
      return { ...state, selectPreviousInputItemElFrom: action.currentSelectedInputItemEl };
  }
}

/** Where the Tab key stops in a radio group: at the chosen item, else at the first that can be chosen. */
export function tabStopOf({
  inputItemElsSorted,
  selectedInputItemEls,
}: Pick<InputGroupState, 'inputItemElsSorted' | 'selectedInputItemEls'>): InputItemEl | undefined {
  const enabled = inputItemElsSorted.filter(({ disabled }) => !disabled);
  return enabled.find((item) => selectedInputItemEls.includes(item)) ?? enabled[0];
}

/** The same list when the item is not in it, so that nobody hears of a change. */
function without(items: InputItemEl[], item: InputItemEl): InputItemEl[] {
  return items.includes(item) ? toggleListValue(items, item) : items;
}

/** A selection also ends the request of an arrow key, so the next one from the same item is news again. */
function select(state: InputGroupState, item: InputItemEl): InputGroupState {
  return {
    ...state,
    selectedInputItemEls: state.typeState === 'radio' ? [item] : toggleListValue(state.selectedInputItemEls, item),
    selectNextInputItemElFrom: undefined,
    selectPreviousInputItemElFrom: undefined,
  };
}
