import { computed, inject, Injectable, InjectionToken, Signal } from '@angular/core';
import { availableLanguages, COMING_LANGUAGE, Language, toLanguage } from '@care-core';
import { LangChangeEvent, TranslateService, TranslationObject } from '@ngx-translate/core';
import { firstValueFrom, Observable } from 'rxjs';
import { SettingsService } from '../settings/settings.service';

/** Loads every text of the app in one language. */
export const TEXTS = new InjectionToken<(language: Language) => Promise<TranslationObject>>('texts');

const SETTING = 'language';

/** The one owner of the language that the app speaks. */
@Injectable({ providedIn: 'root' })
export class LanguageService {
  private readonly translate = inject(TranslateService);
  private readonly settings = inject(SettingsService);
  private readonly loadTexts = inject(TEXTS);
  private readonly comingLanguage = inject(COMING_LANGUAGE);
  private started?: Promise<void>;

  readonly languages = availableLanguages;

  /** Unset until the first texts are there. */
  readonly currentLanguage: Signal<Language | undefined> = computed(() => toLanguage(this.translate.currentLang()));

  /** Ends when the first texts are there: no page may open before. Only the first call starts anything. */
  init(): Promise<void> {
    return (this.started ??= this.start());
  }

  /** Loads the texts first and switches then. When they can't be loaded, the present language stays. */
  async changeLanguage(language: Language): Promise<void> {
    if (await this.speak(language)) this.settings.setItem(SETTING, language);
  }

  /** While the app was away, the native side may have changed the language. */
  async followSetting(): Promise<void> {
    if (!this.currentLanguage()) return;
    const language = await this.readSetting().catch(() => undefined);
    if (language) await this.changeLanguage(language);
  }

  /** The key of a group gives all its texts. */
  getTranslation<Translation = string>(key: string): Observable<Translation> {
    return this.translate.get(key);
  }

  /** Has no caller. */
  getTranslations(keys: string[]): Observable<Record<string, string>> {
    return this.translate.get(keys);
  }

  onLanguageChange(): Observable<LangChangeEvent> {
    return this.translate.onLangChange;
  }

  private async start(): Promise<void> {
    await this.changeLanguage(await this.chooseLanguage());
    // Another language is better than none, but it is not the customer's choice.
    for (const language of availableLanguages) {
      if (!this.currentLanguage()) await this.speak(language);
    }
    if (!this.currentLanguage()) throw new Error('No language could be loaded');
  }

  private async chooseLanguage(): Promise<Language> {
    try {
      return (await this.readSetting()) ?? toLanguage(this.translate.getBrowserLang()) ?? availableLanguages[0];
    } catch {
      return availableLanguages[0];
    }
  }

  private async readSetting(): Promise<Language | undefined> {
    return toLanguage(await firstValueFrom(this.settings.getItem(SETTING)));
  }

  /** Tells whether the language has changed. The last one that was asked for wins, however long it takes. */
  private async speak(language: Language): Promise<boolean> {
    this.comingLanguage.set(language);
    if (language === this.currentLanguage()) return false;
    try {
      const texts = await this.loadTexts(language);
      if (this.comingLanguage() !== language) return false;
      this.comingLanguage.set(undefined);
      this.translate.setTranslation(language, texts);
      document.documentElement.lang = language;
      this.translate.use(language);
      return true;
    } catch (error) {
      console.error(error);
      return false;
    }
  }
}
