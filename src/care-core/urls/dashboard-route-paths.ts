export enum MobileRoutePath {
  DEVICES = 'dashboard/mobile/devices',
  SUBSCRIPTION = 'dashboard/mobile/subscription',
  PREPAID_INFOS = 'dashboard/mobile/prepaid-infos',
  OPTIONS = 'dashboard/mobile/options',
  PREPAID_PACKAGES = 'dashboard/mobile/prepaid-packages',
  CURRENT_USAGE = 'dashboard/mobile/current-usage',
  PREPAID_CURRENT_USAGE = 'dashboard/mobile/prepaid-current-usage',
  VOXILO = 'dashboard/mobile/voxilo',
  CALL_BARRING = 'dashboard/mobile/call-barring',
  MOBILE_PAYMENT = 'dashboard/mobile/mobile-payment',
}

export enum VoxiloRoutePath {
  ADD_NEW_VOXILO = 'dashboard/voxilo/add-new-voxilo',
  GREETINGS = 'dashboard/voxilo/greetings',
  FAX = 'dashboard/voxilo/fax',
  SETTINGS = 'dashboard/voxilo/settings',
  MESSAGES = 'dashboard/voxilo/messages',
}

export enum TvRoutePath {
  LINEUPS = 'dashboard/tv/lineups',
  BOX_INVENTORY = 'dashboard/tv/box-inventory',
  YOUTH_PURCHASE_PROTECTION = 'dashboard/tv/youth-purchase-protection',
}

export enum TelephonyRoutePath {
  CALL_HISTORY = 'dashboard/telephony/callhistory',
  BARRING = 'dashboard/telephony/barring',
  CALL_FORWARDING = 'dashboard/telephony/callforwarding',
  TELEPHONY_DEVICES = 'dashboard/telephony/devices',
}

export enum MailRoutePath {
  SETTINGS = 'dashboard/mail/settings',
  HELP = 'dashboard/mail/help',
}

export enum InternetRoutePath {
  INTERNET_WLAN_ROUTER = 'dashboard/internet/wlan-router',
  INTERNET_SECURITY = 'dashboard/internet/internet-security',
  INTERNET_SPEED = 'dashboard/internet/internet-speed',
}

export enum DeepLinkQueryParameter {
  BUNDLE_ASSET_INTEGRATION_ID = 'bundleAssetIntegrationId',
  USE_CASE = 'useCase',
  ASSET_INTEGRATION_ID = 'assetIntegrationId',
  TARGET_ABO_SKU_CODE = 'targetAboSkuCode',
  LANG = 'lang',
  BUNDLE_INTEGRATION_ID = 'bundleIntegrationId',
  OPEN_ACCORDION = 'openAccordion',
  STACKED_HUB = 'stackedHub',
}
