/** A function of the native app. */
export interface NativeAction {
  /**
   * Reaches `exec` as its third argument, right before the function name.
   */
  readonly pluginName: string;
  /**
   * Plain text for the compiler, so a misspelled name shows only when the call is made.
   */
  readonly functionName: string;
}

/**
 * These helpers fix the plugin name, so `navigation('openApp')` gives `{ pluginName:
 * 'QOXNavigationPlugin', functionName: 'openApp' }`. As constants they must stand above the table,
 * which calls them while the module loads.
 */
const navigation = (functionName: string): NativeAction => ({ pluginName: 'QOXNavigationPlugin', functionName });
const settings = (functionName: string): NativeAction => ({ pluginName: 'QOXSettingsPlugin', functionName });
/**
 * `NativeTrackingService` hands both functions the same pair of arguments: a short text, then the
 * details as JSON text.
 */
const analytics = (functionName: string): NativeAction => ({ pluginName: 'QOXAnalyticsPlugin', functionName });
/**
 * Log-in and log-out don't go through this plugin: `LOGIN` and `LOGOUT` belong to the navigation
 * plugin.
 */
const authentication = (functionName: string): NativeAction => ({ pluginName: 'QOXAuthPlugin', functionName });
const systemInfo = (functionName: string): NativeAction => ({ pluginName: 'QOXSysInfoPlugin', functionName });

/** Everything that this app ever asks of the native app. */
export const NativeAction = {
  OPEN_APP: navigation('openApp'),
  GET_PAGE_ID: navigation('getPageId'),
  ACCEPT_TERMS_OF_SERVICES: navigation('acceptTOS'),
  CLOSE_ONBOARDING: navigation('closeOnboarding'),
  GET_SETTING: settings('getItem'),
  SET_SETTING: settings('setItem'),
  DELETE_SETTING: settings('removeItem'),
  OPEN_URL_INTERNAL_BROWSER: navigation('openUrl'),
  OPEN_URL_EXTERNAL_BROWSER: navigation('openExternalUrl'),
  OPEN_PDF: navigation('openPDF'),
  CLOSE_APP: navigation('closeApp'),
  TRACK_EVENT: analytics('trackAction'),
  TRACK_PAGE: analytics('trackState'),
  LOGIN: navigation('startLogin'),
  LOGOUT: navigation('startLogout'),
  RESET_BROWSER: navigation('reset'),
  GET_AUTH_TOKENS: authentication('getAuthTokens'),
  START_STEP_UP: authentication('startStepUp'),
  GET_APP_INFO: systemInfo('getBuildInfo'),
  GET_SHOP_BANNER_DATA: systemInfo('getShopBannerData'),
  OPEN_NOT_SUPPORTED_CUSTOMER_PAGE: navigation('openNotSupportedCustomerPage'),
  ACTIVATE_PUSH_NOTIFICATIONS: navigation('activatePushNotifications'),
} as const satisfies Record<string, NativeAction>;
