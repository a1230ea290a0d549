import { TestBed } from '@angular/core/testing';
import { Language } from '@care-core';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { firstValueFrom, of, Subject, throwError } from 'rxjs';
import { SettingsService } from '../settings/settings.service';
import { LanguageService, TEXTS } from './language.service';

describe('LanguageService', () => {
  const stored = { language: '' as string | null };
  const settings = {
    getItem: vi.fn(() => of(stored.language)),
    setItem: vi.fn((_key: string, language: string) => of((stored.language = language))),
  };
  const loadTexts = vi.fn((language: Language) => Promise.resolve({ HELLO: `hello in ${language}` }));
  const text = () => TestBed.inject(TranslateService).instant('HELLO');

  beforeEach(() => {
    stored.language = '';
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: SettingsService, useValue: settings },
        { provide: TEXTS, useValue: loadTexts },
      ],
    });
  });

  afterEach(() => {
    vi.restoreAllMocks();
    document.documentElement.lang = '';
  });

  it.each([
    { setting: 'it', device: 'de-CH', language: 'it' },
    { setting: '', device: 'fr-CH', language: 'fr' },
    { setting: null, device: 'es-ES', language: 'de' },
    { setting: '../it', device: 'en_GB', language: 'en' },
  ])(
    'starts in $language with the setting "$setting" on a device in $device',
    async ({ setting, device, language }) => {
      stored.language = setting;
      vi.spyOn(navigator, 'languages', 'get').mockReturnValue([device]);

      await TestBed.inject(LanguageService).init();

      expect(text()).toBe(`hello in ${language}`);
      expect(document.documentElement.lang).toBe(language);
      expect(stored.language).toBe(language);
    },
  );

  it('starts in German when the setting cannot be read', async () => {
    settings.getItem.mockReturnValueOnce(throwError(() => new Error()));
    vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr']);
    await TestBed.inject(LanguageService).init();
    expect(text()).toBe('hello in de');
  });

  it('starts in another language when the texts are missing, and keeps the choice for the next start', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    stored.language = 'fr';
    loadTexts.mockRejectedValueOnce(new Error('offline'));
    await TestBed.inject(LanguageService).init();
    expect(text()).toBe('hello in de');
    expect(stored.language).toBe('fr');
  });

  describe('once started', () => {
    let service: LanguageService;

    beforeEach(async () => {
      stored.language = 'de';
      service = TestBed.inject(LanguageService);
      await service.init();
    });

    it('switches only when the texts are there', async () => {
      const answer = new Subject<{ HELLO: string }>();
      loadTexts.mockReturnValueOnce(firstValueFrom(answer));
      const seen: string[] = [];
      service.onLanguageChange().subscribe(() => seen.push(text()));

      const change = service.changeLanguage('en');
      expect(text()).toBe('hello in de');
      answer.next({ HELLO: 'Hello' });
      await change;

      expect(seen).toEqual(['Hello']);
      expect(service.currentLanguage()).toBe('en');
      expect(stored.language).toBe('en');
    });

    it.each<{ last: Language }>([{ last: 'fr' }, { last: 'de' }])(
      'ends in $last when that was asked last',
      async ({ last }) => {
        const slow = new Subject<{ HELLO: string }>();
        loadTexts.mockReturnValueOnce(firstValueFrom(slow));
        const first = service.changeLanguage('en');
        await service.changeLanguage(last);
        slow.next({ HELLO: 'late' });
        await first;
        expect(service.currentLanguage()).toBe(last);
        expect(stored.language).toBe(last);
      },
    );

    it('keeps the language when the new texts are missing', async () => {
      vi.spyOn(console, 'error').mockReturnValue();
      loadTexts.mockRejectedValueOnce(new Error('offline'));
      await service.changeLanguage('en');
      expect(text()).toBe('hello in de');
      expect(stored.language).toBe('de');
    });

    it('follows the setting when the app comes back', async () => {
      stored.language = 'it';
      await service.followSetting();
      expect(text()).toBe('hello in it');
    });
  });
});
