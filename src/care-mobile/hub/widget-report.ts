/** The cards of a postpaid line's hub. The ids also name them in its tracking events. */
export const MobileHubWidget = {
  SIMPLE_PAY_WIDGET: 'simple-pay',
  OPTIONS_WIDGET: 'active-options',
  QUICKACTIONS_WIDGET: 'quick-access',
  USAGE_WIDGET: 'usage',
  DEVICE_INFORMATION_WIDGET: 'mobile-device',
  CHANGE_SUBSCRIPTION_WIDGET: 'new-Quadra-mobile-subscriptions',
} as const;
export type MobileHubWidget = (typeof MobileHubWidget)[keyof typeof MobileHubWidget];

export enum WidgetDisplayableState {
  /** No report yet for this line. */
  NOT_SET,
  /** The hub doesn't wait for it any more. */
  LATE,
  DISPLAYABLE,
  NOT_DISPLAYABLE,
}

/**
 * What a widget tells the hub through its output `isDisplayable`, at least once for each line: the hub waits for all.
 * A later report replaces an earlier one. A widget whose load failed is displayable, so that its error is seen.
 */
export interface WidgetDisplayableEvent {
  name: MobileHubWidget;
  /** Null while an order holds its load back: nobody knows for how long. */
  isDisplayable: boolean | null;
}
