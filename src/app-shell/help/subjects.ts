/** Each key names both a link and a text. The help page shows these, the page of all subjects begins with them. */
export const mainSubjects = [
  { icon: 'icon-flash', key: 'FAILURES' },
  { icon: 'icon-bill', key: 'MY_DATA_BILLS' },
  { icon: 'icon-setting', key: 'TECHNICAL_SUPPORT' },
] as const;

export const furtherSubjects = [
  { icon: 'icon-smartphone', key: 'MOBILE_AND_APPS' },
  { icon: 'icon-globe', key: 'INTERNET_AND_EMAIL' },
  { icon: 'icon-tv', key: 'TARVELO_TV' },
  { icon: 'icon-phone-basic', key: 'LANDLINE_TELEPHONY' },
  { icon: 'icon-document', key: 'DEVICES_AND_MANUALS' },
] as const;

export const relatedSubjectKeys = ['TARVELO_LOGIN', 'MY_DEVICE', 'TARVELO_HELMDECK'] as const;

export const expertContacts = [
  { icon: 'icon-group', key: 'TARVELO_COMMUNITY' },
  { picture: 'assets/img/whatsapp_icon.svg', key: 'WHATSAPP_CHAT', openExternalBrowser: true },
  { icon: 'icon-speech-bubble', key: 'CONTACT' },
] as const;
