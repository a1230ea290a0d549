import { Language, TEXTS } from '@app-shell';
import { mergeDeep, provideTranslateService, TranslationObject } from '@ngx-translate/core';

/** Where two tables hold the same key, the later one wins. */
const order = ['appShell', 'frontEndLibrary', 'careCore', 'careUi', 'careMobile', 'careTelephony', 'products'] as const;

type Tables = Record<(typeof order)[number], TranslationObject>;

const languages: Record<Language, () => Promise<Tables>> = {
  de: () => import('./de'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  it: () => import('./it'),
};

export async function loadTexts(language: Language): Promise<TranslationObject> {
  const tables = await languages[language]();
  return order.map((folder) => tables[folder]).reduce(mergeDeep);
}

export const provideTexts = () => [provideTranslateService(), { provide: TEXTS, useValue: loadTexts }];
