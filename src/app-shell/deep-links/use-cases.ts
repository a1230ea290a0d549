export const ProfileUseCase = {
  CHANGE_CONTACT_DETAILS: 'changeContactDetails',
  CHANGE_LOGIN_USERNAME: 'changeLoginUsername',
  MANAGE_BILLING_PROFILE: 'manageBillingProfile',
  CHANGE_CUSTOMER_INFORMATION: 'changeCustomerInformation',
  TAKE_OVER: 'takeover',
} as const;
export type ProfileUseCase = (typeof ProfileUseCase)[keyof typeof ProfileUseCase];

export enum InternetUseCase {
  VIEW_INTERNET_HUB = 'viewInternetHub',
  VIEW_INTERNET_SPEED = 'viewInternetSpeed',
  MANAGE_WLAN_ROUTER = 'manageWlanRouter',
  ROUTER_PASSWORD = 'routerPassword',
  MANAGE_INTERNET_SECURITY = 'manageInternetSecurityWireline',
}

export enum MailUseCase {
  VIEW_MAIL_HUB = 'viewMailHub',
  MANAGE_MAIL_SETTINGS = 'manageMailSettings',
  ADD_MAIL_ADDRESS = 'addMailAddress',
  MAIL_CLIENT_SETUP = 'mailClientSetup',
}

export enum VoipUseCase {
  VOIP_REVIREVIDI = 'configureVoipRevirevidi',
  VOIP_CALLFORWARDING = 'voipCallforwarding',
  VOIP_COMMERCIAL_BLOCK = 'voipCommercialBlock',
  VOIP_OUTGOING_NUMBER = 'voipOutgoingNumber',
}

export enum VoxiloUseCase {
  VIEW_VOXILO_HUB = 'viewVoxiloHub',
  VIEW_VOXILO_GREETINGS = 'viewVoxiloGreetings',
  VIEW_VOXILO_VOICE_MESSAGES = 'viewVoxiloVoiceMessages',
  VIEW_VOXILO_FAX = 'viewVoxiloFax',
  SET_VOXILO_PIN = 'setVoxiloPin',
  CONFIGURE_VOXILO_MENU_SETTINGS = 'configureVoxiloMenuSettings',
  CONFIGURE_VOXILO_SMS_NOTIFICATION = 'configureVoxiloSmsNotification',
  CONFIGURE_VOXILO_DIRECT_ACCESS = 'configureVoxiloDirectAccess',
  CONFIGURE_VOXILO_EMAIL_FORWARD = 'configureVoxiloEmailForward',
}
