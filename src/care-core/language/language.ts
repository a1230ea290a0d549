import { inject, InjectionToken, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { defer, Observable, of, take } from 'rxjs';

export const availableLanguages = ['de', 'en', 'fr', 'it'] as const;
export type Language = (typeof availableLanguages)[number];

/** Undefined for a language that the app doesn't speak. */
export const toLanguage = (code: string | null | undefined) => availableLanguages.find((language) => language === code);

/** The language whose texts are on their way. The first requests go out before any are there. */
export const COMING_LANGUAGE = new InjectionToken('coming language', {
  factory: () => signal<Language | undefined>(undefined),
});

/** The language that the app speaks, or will once its first texts are there. Undefined until it has chosen one. */
export function injectChosenLanguage(): () => Language | undefined {
  const translate = inject(TranslateService);
  const coming = inject(COMING_LANGUAGE);
  return () => toLanguage(translate.getCurrentLang()) ?? coming();
}

/** The chosen language; German until there is one. */
export function injectLanguage(): () => Language {
  const chosen = injectChosenLanguage();
  return () => chosen() ?? 'de';
}

/** Emits once, when there are texts. The first answers may be there before: put into words at once, they show keys. */
export function injectFirstTexts(): Observable<unknown> {
  const translate = inject(TranslateService);
  return defer(() => (translate.getCurrentLang() ? of(null) : translate.onLangChange)).pipe(take(1));
}
