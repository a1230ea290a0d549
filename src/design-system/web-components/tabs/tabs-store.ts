/*
 * Keeps the state that a row of tabs shares with its panels. Each action passes through the
 * reducer, which answers with a new state object. The elements stand in two lists, one as toggling
 * leaves it and one in document order, rebuilt from the first.
 */
import { byDocumentOrder } from '../foundation/document-order';
import { toggleListValue } from '../foundation/lists';

export interface TabsItemElement extends HTMLElement {
  label: string;
  iconName: string;
  disabled: boolean;
}

export interface TabsState {
  tabsItemEls: TabsItemElement[];
  tabsItemElsSorted: TabsItemElement[];
  selectedTabsItemEl?: TabsItemElement;
}

export const TabsActionTypes = {
  toggleTabsItemEl: 'TOGGLE_TABS_ITEM_EL',
  selectTabsItemEl: 'SELECT_TABS_ITEM_EL',
  sortTabsItemEls: 'SORT_TABS_ITEM_ELS',
} as const;

type Types = typeof TabsActionTypes;

export type TabsAction =
  | { type: Types['toggleTabsItemEl']; tabsItemEl: TabsItemElement }
  | { type: Types['selectTabsItemEl']; tabsItemEl: TabsItemElement }
  | { type: Types['sortTabsItemEls'] };

export const initialState: TabsState = { tabsItemEls: [], tabsItemElsSorted: [] };

export function reducer(state: TabsState, action: TabsAction): TabsState {
  switch (action.type) {
    case TabsActionTypes.toggleTabsItemEl:
      return sorted({ ...state, tabsItemEls: toggleListValue(state.tabsItemEls, action.tabsItemEl) });
    // Toggling does not touch the selection, so the selected element may be in neither list.
    // Whoever reads it has to check.
    case TabsActionTypes.selectTabsItemEl:
      return { ...state, selectedTabsItemEl: action.tabsItemEl };
    case TabsActionTypes.sortTabsItemEls:
      return sorted(state);
  }
}

function sorted(state: TabsState): TabsState {
  // Array sort works in place, so it gets a copy; otherwise it would reorder the list of the state
  // passed in.
  return { ...state, tabsItemElsSorted: [...state.tabsItemEls].sort(byDocumentOrder) };
}
