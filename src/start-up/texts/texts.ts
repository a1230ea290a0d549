import { Injectable } from '@angular/core';
import { environment, TEXTS } from '@app-shell';
import { Language } from '@care-core';
import {
  provideTranslateParser,
  provideTranslateService,
  TranslateDefaultParser,
  TranslationObject,
} from '@ngx-translate/core';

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

/** Not as part of an address. */
const emailWord = /(?<!\/)\b[Ee]-(?=[Mm]ail)/g;
/** A label stays on its line anyway. */
const SHORTEST_SENTENCE = 30;

type Tables = Record<(typeof order)[number], TranslationObject>;

const languages: Record<Language, () => Promise<Tables>> = {
  de: () => import('./de'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  it: () => import('./it'),
};

export async function loadTexts(language: Language): Promise<TranslationObject> {
  const tables = await languages[language]();
  return merge(order.map((folder) => tables[folder]));
}

export const provideTexts = () => [
  provideTranslateService({ parser: provideTranslateParser(SiteParser) }),
  { provide: TEXTS, useValue: loadTexts },
];

/** Goes only into the few groups that several tables have. The library's own merge copies every text, for each table. */
function merge(tables: TranslationObject[]): TranslationObject {
  const texts: TranslationObject = {};
  for (const table of tables) {
    for (const name in table) {
      const [known, entry] = [texts[name], table[name]];
      texts[name] = isGroup(known) && isGroup(entry) ? merge([known, entry]) : entry;
    }
  }
  return texts;
}

const isGroup = (entry: unknown): entry is TranslationObject => typeof entry === 'object' && !Array.isArray(entry);

/**
 * A text that leads to another site names it by a placeholder: its host is a setting of the build. And no line of a
 * sentence ends in the midst of "E-Mail".
 */
@Injectable()
class SiteParser extends TranslateDefaultParser {
  override interpolateString(...[text, ...rest]: Parameters<TranslateDefaultParser['interpolateString']>): string {
    const withSites = text.replace(sitePlaceholder, (_, site: LinkedSite) => environment.sites[site]);
    const whole = text.length < SHORTEST_SENTENCE ? withSites : withSites.replace(emailWord, '$&\u2060');
    return super.interpolateString(whole, ...rest);
  }
}
