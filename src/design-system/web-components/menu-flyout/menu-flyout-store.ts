import type { Display } from '../foundation/display';
import { toggleListValue } from '../foundation/lists';
import type { Store } from '../foundation/store';

export type FlyoutDirection = 'bottom-right' | 'bottom-left' | 'top-right' | 'top-left';

export interface MenuFlyoutState {
  display: Display;
  /** Differs from the flyout's `direction` while the panel is turned to fit. */
  directionState: FlyoutDirection;
  toggle: () => Promise<void>;
  contentEl?: HTMLElement;
  toggleEl?: HTMLElement;
  arrowEls: HTMLElement[];
}

export const MenuFlyoutActionTypes = {
  setDisplay: 'SET_DISPLAY',
  setDirectionState: 'SET_DIRECTION_STATE',
  setToggle: 'SET_TOGGLE',
  setContentEl: 'SET_CONTENT_EL',
  setToggleEl: 'SET_TOGGLE_EL',
  toggleArrowEl: 'TOGGLE_ARROW_EL',
} as const;

type Types = typeof MenuFlyoutActionTypes;

export type MenuFlyoutAction =
  | { type: Types['setDisplay']; display: Display }
  | { type: Types['setDirectionState']; directionState: FlyoutDirection }
  | { type: Types['setToggle']; toggle: () => Promise<void> }
  | { type: Types['setContentEl']; contentEl: HTMLElement | undefined }
  | { type: Types['setToggleEl']; toggleEl: HTMLElement | undefined }
  | { type: Types['toggleArrowEl']; arrowEl: HTMLElement };

export type MenuFlyoutStore = Store<MenuFlyoutState, MenuFlyoutAction>;

export const initialState: MenuFlyoutState = {
  display: 'closed',
  directionState: 'bottom-right',
  toggle: () => Promise.resolve(),
  arrowEls: [],
};

export function reducer(state: MenuFlyoutState, action: MenuFlyoutAction): MenuFlyoutState {
  switch (action.type) {
    case MenuFlyoutActionTypes.setDisplay:
      return { ...state, display: action.display };
    case MenuFlyoutActionTypes.setDirectionState:
      return { ...state, directionState: action.directionState };
    case MenuFlyoutActionTypes.setToggle:
      return { ...state, toggle: action.toggle };
    case MenuFlyoutActionTypes.setContentEl:
      return { ...state, contentEl: action.contentEl };
    case MenuFlyoutActionTypes.setToggleEl:
      return { ...state, toggleEl: action.toggleEl };
    case MenuFlyoutActionTypes.toggleArrowEl:
      return { ...state, arrowEls: toggleListValue(state.arrowEls, action.arrowEl) };
  }
}

/** Makes the element the flyout's panel, until the returned function is called. */
export function registerPanel(store: MenuFlyoutStore, contentEl: HTMLElement): () => void {
  store.dispatch({ type: MenuFlyoutActionTypes.setContentEl, contentEl });
  return () => store.dispatch({ type: MenuFlyoutActionTypes.setContentEl, contentEl: undefined });
}

/** Has the element's arrow point at the toggle, until the returned function is called. */
export function registerArrow(store: MenuFlyoutStore, element: HTMLElement): () => void {
  const arrowEl = element.shadowRoot?.querySelector<HTMLElement>('.arrow');
  const toggle = () => arrowEl && store.dispatch({ type: MenuFlyoutActionTypes.toggleArrowEl, arrowEl });
  toggle();
  return toggle;
}
