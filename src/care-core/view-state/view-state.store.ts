import { createAction, createFeature, createReducer, on, props, provideState } from '@ngrx/store';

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

interface ViewState {
  isLoaderShown: boolean;
  notificationHeader: NotificationHeaderMessage | undefined;
}

const initialState: ViewState = { isLoaderShown: false, notificationHeader: undefined };

export const viewStateFeature = createFeature({
  name: 'viewState',
  reducer: createReducer(
    initialState,
    on(loaderToggled, (state, { isShown }): ViewState => ({ ...state, isLoaderShown: isShown })),
    on(notificationShown, (state, { message }): ViewState => ({ ...state, notificationHeader: message })),
    on(notificationRemoved, (state): ViewState => ({ ...state, notificationHeader: undefined })),
  ),
});

export const provideViewStateStore = () => provideState(viewStateFeature);
