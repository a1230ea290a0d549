import { isSame } from '@front-end-library';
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

/** A message, or the name of an order that has failed. */
type News = NotificationHeaderMessage | string;

interface ViewState {
  isLoaderShown: boolean;
  /** The newest comes first, and covers the others until it is read. */
  news: readonly News[];
}

const initialState: ViewState = { isLoaderShown: false, news: [] };

const FAILURE_TIME_MS = 10_000;

export const viewStateFeature = createFeature({
  name: 'viewState',
  reducer: createReducer(
    initialState,
    on(loaderToggled, (state, { isShown }): ViewState => ({ ...state, isLoaderShown: isShown })),
    on(notificationShown, (state, { message }): ViewState => tell(state, message)),
    on(notificationRemoved, (state): ViewState => ({ ...state, news: state.news.filter(isOrder) })),
    on(notificationRead, (state): ViewState => {
      const [shown, ...others] = state.news;
      return { ...state, news: isOrder(shown) ? others.filter((other) => !isOrder(other)) : others };
    }),
    on(orderFailed, (state, { name }): ViewState => tell(state, name)),
    on(orderBegun, (state, { name }): ViewState => ({ ...state, news: state.news.filter((other) => other !== name) })),
  ),
  extraSelectors: ({ selectNews }) => ({
    selectNotificationHeader: createSelector(selectNews, (news) => {
      const shown = news.at(0);
      return isOrder(shown) ? messageAbout(news.filter(isOrder)) : shown;
    }),
  }),
});

const isOrder = (news: News | undefined): news is string => typeof news === 'string';

function tell(state: ViewState, newest: News): ViewState {
  return { ...state, news: [newest, ...state.news.filter((other) => !isSame(other, newest))] };
}

/** Several may fail at once, as in a tunnel: one message names them all. */
function messageAbout(failedOrders: readonly string[]): NotificationHeaderMessage {
  return {
    notificationType: 'ERROR',
    messageKey: 'SHARED_FRONTEND.CARD.FAILED_ORDERS',
    messageParameters: { orders: failedOrders },
    millisToShow: FAILURE_TIME_MS,
  };
}

export const provideViewStateStore = () => provideState(viewStateFeature);
