import { environment, TEXTS } from '@app-shell';
import { Language } from '@care-core';
import { provideTranslateService, TranslationObject } from '@ngx-translate/core';

/** Where two tables hold the same key, the later one wins. */
const order = [
  'appShell',
  'frontEndLibrary',
  'agentPanel',
  'careCore',
  'careUi',
  'careMobile',
  'careInternet',
  'myVaulto',
  'careProfile',
  'careActivities',
  'careVoiceMailbox',
  'careTelephony',
  'careMail',
  'careTv',
  'installment',
  'home',
  'products',
] as const;

type LinkedSite = 'webSite' | 'community' | 'findora' | 'helpora';
const sitePlaceholder = /{{(webSite|community|findora|helpora)}}/g;

type Tables = Record<(typeof order)[number], TranslationObject>;

const languages: Record<Language, () => Promise<Tables>> = {
  de: () => import('./de'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  it: () => import('./it'),
};

export async function loadTexts(language: Language): Promise<TranslationObject> {
  const tables = await languages[language]();
  return order.map((folder) => tables[folder]).reduce(mergeInto, {});
}

export const provideTexts = () => [provideTranslateService(), { provide: TEXTS, useValue: loadTexts }];

/** Copies each text once. The library's own merge copies all that it has so far for every further table. */
function mergeInto(texts: TranslationObject, table: TranslationObject): TranslationObject {
  for (const name in table) {
    const entry = table[name];
    const known = texts[name];
    texts[name] = isGroup(entry) ? mergeInto(isGroup(known) ? known : {}, entry) : withSites(entry as string);
  }
  return texts;
}

/** A text that leads to another site names it by a placeholder: its host is a setting of the build. */
const withSites = (text: string) =>
  text.includes('{{') ? text.replace(sitePlaceholder, (_, site: LinkedSite) => environment.sites[site]) : text;

const isGroup = (entry: unknown): entry is TranslationObject => typeof entry === 'object' && !Array.isArray(entry);
