export enum DeepLinkScenarioType {
  ROUTE_TO_PROFILE_FOR_USE_CASE = 'route-to-profile-use-case',
  ROUTE_TO_INTERNET_FOR_USE_CASE = 'route-to-internet-use-case',
  ROUTE_TO_INTERNET_SUBSCRIPTION_SELECTOR = 'route-to-internet-subscription-selector',
  ROUTE_TO_MOBILE_FOR_USE_CASE = 'route-to-mobile-use-case',
  ROUTE_TO_MOBILE_SUBSCRIPTION_SELECTOR = 'route-to-mobile-subscription-selector',
  ROUTE_TO_VOIP_FOR_USE_CASE = 'route-to-voip-use-case',
  ROUTE_TO_MAIL_FOR_USE_CASE = 'route-to-mail-use-case',
  ROUTE_TO_VOXILO_FOR_USE_CASE = 'route-to-voxilo-use-case',
  ROUTE_TO_VOXILO_STACKED_HUB = 'route-to-voxilo-stacked-hub',
  ROUTE_TO_TV_FOR_USE_CASE = 'route-to-tv-for-use-case',
  ROUTE_TO_TV_SUBSCRIPTION_SELECTOR = 'route-to-tv-subscription-selector',
  ROUTE_TO_DASHBOARD = 'route-to-dashboard',
  ROUTE_FOR_UNSUPPORTED_USER = 'route-for-unsupported-user',
  ROUTE_TO_ERROR = 'route-to-error',
  ROUTE_TO_DORVA = 'route-to-dorva',
  ROUTE_TO_HOMESCREEN = 'route-to-homescreen',
}

/** What a deep link means for this customer. */
export interface DeepLinkScenario {
  readonly scenarioType: DeepLinkScenarioType;
  readonly useCase?: string;
  /** Of a mobile line its bundle integration id, of a fixed line its id. */
  readonly bundleAssetIntegrationId?: string;
  /** The subscription that the customer wants to change to. */
  readonly skuCode?: string;
  /** The hash of a voice mailbox's number. */
  readonly voxiloId?: string;
}
