import { createAction, createFeature, createReducer, createSelector, on, props, provideState } from '@ngrx/store';

/** A message at the top of the page. */
export interface NotificationHeaderMessage {
  /** "SUCCESS" confirms, anything else alerts. */
  notificationType: string;
  messageKey: string;
  messageParameters: Record<string, unknown> | null;
  /** Without it the message stays until somebody removes it. */
  millisToShow?: number;
}

export const loaderToggled = createAction('Shows / hide the full screen loader', props<{ isShown: boolean }>());
export const notificationShown = createAction(
  'Shows a notification header',
  props<{ message: NotificationHeaderMessage }>(),
);
export const notificationRemoved = createAction('Hides a notification header');
export const notificationRead = createAction('Hides whatever the notification header shows');
export const orderFailed = createAction('Names an order that has failed', props<{ name: string }>());
export const orderBegun = createAction('No longer tells that an order has failed', props<{ name: string }>());

interface ViewState {
  isLoaderShown: boolean;
  message: NotificationHeaderMessage | undefined;
  /** They wait while another message shows. */
  failedOrders: readonly string[];
}

const initialState: ViewState = { isLoaderShown: false, message: undefined, failedOrders: [] };

const FAILURE_TIME_MS = 10_000;

export const viewStateFeature = createFeature({
  name: 'viewState',
  reducer: createReducer(
    initialState,
    on(loaderToggled, (state, { isShown }): ViewState => ({ ...state, isLoaderShown: isShown })),
    on(notificationShown, (state, { message }): ViewState => ({ ...state, message })),
    on(notificationRemoved, (state): ViewState => ({ ...state, message: undefined })),
    on(notificationRead, (state): ViewState => {
      return state.message ? { ...state, message: undefined } : { ...state, failedOrders: [] };
    }),
    on(orderFailed, (state, { name }): ViewState => {
      return { ...state, failedOrders: [...new Set([...state.failedOrders, name])] };
    }),
    on(orderBegun, (state, { name }): ViewState => {
      if (!state.failedOrders.includes(name)) return state;
      return { ...state, failedOrders: state.failedOrders.filter((failed) => failed !== name) };
    }),
  ),
  extraSelectors: ({ selectMessage, selectFailedOrders }) => ({
    selectNotificationHeader: createSelector(
      selectMessage,
      selectFailedOrders,
      (message, failedOrders) => message ?? messageAbout(failedOrders),
    ),
  }),
});

function messageAbout(failedOrders: readonly string[]): NotificationHeaderMessage | undefined {
  if (!failedOrders.length) return undefined;
  return {
    notificationType: 'ERROR',
    messageKey: 'SHARED_FRONTEND.CARD.FAILED_ORDERS',
    messageParameters: { orders: failedOrders },
    millisToShow: FAILURE_TIME_MS,
  };
}

export const provideViewStateStore = () => provideState(viewStateFeature);
