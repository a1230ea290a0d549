import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

export const availableLanguages = ['de', 'en', 'fr', 'it'] as const;
export type Language = (typeof availableLanguages)[number];

/** Undefined for a language that the app doesn't speak. */
export const toLanguage = (code: string | null | undefined) => availableLanguages.find((language) => language === code);

/** The language that the app speaks now; German until it has chosen one. */
export function injectLanguage(): () => Language {
  const translate = inject(TranslateService);
  return () => toLanguage(translate.getCurrentLang()) ?? 'de';
}
