import { Language } from '@care-core';
import { environment } from '../environment/environment';

export type Link = { readonly de: string } & Partial<Record<Language, string>>;

const { careFrontend, sites } = environment;

const residentialFolders: Record<Language, string> = {
  de: '/de/privatkunden',
  en: '/en/residential',
  fr: '/fr/clients-prives',
  it: '/it/clienti-privati',
};
const helpFolders: Record<Language, string> = {
  de: '/de/privatkunden/hilfe',
  en: '/en/residential/help',
  fr: '/fr/clients-prives/aide',
  it: '/it/clienti-privati/aiuto',
};

const inEachLanguage = (getAddress: (language: Language) => string): Record<Language, string> => ({
  de: getAddress('de'),
  en: getAddress('en'),
  fr: getAddress('fr'),
  it: getAddress('it'),
});

const webSite = (path: string) => inEachLanguage((language) => careFrontend + path + language);

const residential = (de: string, en = de, fr = de, it = de) => {
  const paths = { de, en, fr, it };
  return inEachLanguage((language) => careFrontend + residentialFolders[language] + paths[language]);
};

const help = (de: string, en = de, fr = de, it = de, ending = '.popup.html') => {
  const paths = { de, en, fr, it };
  return inEachLanguage((language) => careFrontend + helpFolders[language] + paths[language] + ending);
};

const tarveloLogin = [
  '/daten-und-rechnungen/das-tarvelo-login',
  '/data-and-bills/the-tarvelo-login',
  '/donnees-et-factures/le-tarvelo-login',
  '/dati-e-fatture/lo-tarvelo-login',
] as const;

/** Several paths are German in every language; the web site has them so. */
export const links = {
  HELP: {
    FAILURES: help(
      '/netz-und-servicestatus',
      '/network-and-service-status',
      '/statut-reseau-services',
      '/stato-rete-servizi',
    ),
    MY_DATA_BILLS: help('/daten-und-rechnungen', '/data-and-bills', '/donnees-et-factures', '/dati-e-fatture'),
    TECHNICAL_SUPPORT: webSite('/techsupport/online/app/Assurance?lang='),
    MOBILE_AND_APPS: help('/mobile'),
    INTERNET_AND_EMAIL: help('/internet'),
    TARVELO_TV: help('/tarvelo-tv'),
    LANDLINE_TELEPHONY: help('/festnetz', '/fixed-network', '/reseau-fixe', '/rete-fissa'),
    DEVICES_AND_MANUALS: help('/geraet', '/device', '/peripheriques', '/dispositivi'),
    ALL_SUBJECTS: help(''),
    TARVELO_COMMUNITY: inEachLanguage(
      (language) => `${sites.community}/?category.id=community_de&profile.language=${language}`,
    ),
    WHATSAPP_CHAT: { de: `${sites.chat}/41800321321` },
    CONTACT: help('/kontakt', '/contact', '/contact', '/contatto'),
    TARVELO_LOGIN: help(...tarveloLogin),
    MY_DEVICE: help('/mobile/my-device'),
    TARVELO_HELMDECK: help('/mobile/helmdeck'),
  },
  PREWORLD: {
    ADDRESS: webSite('/address/online/overview?lang='),
    PROFILE: webSite('/customer/online/app/MyData?mode=overview&lang='),
    ROAMING_DATA: inEachLanguage((language) => `${sites.helmdeck}/${language}`),
    ROUTELIA: help(
      '/geraet/internet-router',
      '/device/internet-router',
      '/peripheriques/internet-router',
      '/dispositivi/internet-router',
    ),
    FEEDBACK: residential('/residential-additional-pages/feedback-mytarvelo-app2020.html'),
    SHOP_FINDER: help('/shops'),
    DEVICE_INSTRUCTIONS: inEachLanguage((language) => `${sites.deviceHelp[language]}/`),
    ROAMING: help('/mobile/roaming'),
    PREPAID: help('/mobile/prepaid-guthaben'),
    OUTAGE: help(
      '/netz-und-servicestatus',
      '/network-and-service-status',
      '/statut-reseau-services',
      '/stato-rete-servizi',
    ),
    CHANGES: help(
      '/daten-und-rechnungen/umzug-adresse-aendern',
      '/data-and-bills/umzug-adresse-aendern',
      '/donnees-et-factures/umzug-adresse-aendern',
      '/dati-e-fatture/umzug-adresse-aendern',
    ),
    SETUP: help('/internet/wlan-verbindung-herstellen'),
    WLAN: help('/internet/wlan-verwalten'),
    EMAIL: help('/internet/e-mail-einrichten-reparieren'),
    SIM: help('/mobile/ersatz-sim'),
    BILLS: help(
      '/daten-und-rechnungen/rechnung',
      '/data-and-bills/rechnung',
      '/donnees-et-factures/rechnung',
      '/dati-e-fatture/rechnung',
    ),
    BILLS_OVERVIEW: help('/daten-und-rechnungen', '/data-and-bills', '/donnees-et-factures', '/dati-e-fatture'),
  },
  IMPRINT: {
    PRIVACY_POLICY: residential(
      '/rechtliches/datenschutz.html',
      '/legal-information/online-privacy.html',
      '/precisions-juridiques/protection-des-donnees.html',
      '/informazioni-legali/protezione-dei-dati.html',
    ),
  },
  PRODUCTS: {
    PRODUCTS_NOT_VISIBLE: help(...tarveloLogin, '.html'),
  },
} satisfies Record<string, Record<string, Link>>;
