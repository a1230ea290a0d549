/*
 * Opens the terms page in a test shell and checks its buttons, its language and the message to the
 * phone. Opening the card sends the request for the text, so a test can answer it only afterwards.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { openCard } from '@front-end-library/testing';
import { LanguageService } from '../language/language.service';
import { NativeAction } from '../native/native-action';
import { phone, provideShell } from '../testing';
import { TermsAndConditionsComponent } from './terms-and-conditions.component';

describe('terms', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideShell()] }));

  // expectOne fails on no match and on several, so this also proves a single request for the
  // language.
  const request = (language: string) => TestBed.inject(HttpTestingController).expectOne(`./assets/tos/tos_${language}`);

  // "onboardingButton=show" adds the second button without removing the first; only "button=hide"
  // does that.
  it.each([
    ['', 'Accept'],
    ['onboardingButton=show', 'Accept Accept and continue'],
    ['onboardingButton=show&button=hide', 'Accept and continue'],
    ['onboardingButton=hide&button=hide', ''],
  ])('at "?%s" offer "%s", also when the text can’t be loaded', async (query, buttons) => {
    await TestBed.inject(Router).navigateByUrl(`/?${query}`);
    const { text } = openCard(TermsAndConditionsComponent);
    request('en').flush('Not found', { status: 404, statusText: 'Not found' });
    expect([text('article'), text('.terms-bar')]).toEqual(['', buttons]);
  });

  it('follow the language, without unsafe markup', async () => {
    // Angular warns on the console when it strips markup in development mode. The spy swallows
    // that one warning.
    vi.spyOn(console, 'warn').mockReturnValueOnce();
    const { text, find } = openCard(TermsAndConditionsComponent);
    request('en').flush('<p onclick="steal()">Scope</p>');
    expect([text('article'), find('[onclick]')]).toEqual(['Scope', null]);

    await TestBed.inject(LanguageService).changeLanguage('it');
    // toObservable emits from an effect, so the request for Italian goes out only with this tick.
    TestBed.tick();
    request('it').flush('<p>Campo</p>');
    expect(text('article')).toBe('Campo');
  });

  it('tell the phone that they were accepted, and stay', () => {
    openCard(TermsAndConditionsComponent).press('Accept');
    expect(phone().asked(NativeAction.ACCEPT_TERMS_OF_SERVICES)).toHaveLength(1);
    // No navigation is under way: the plain button leaves the customer on the page.
    expect(TestBed.inject(Router).currentNavigation()).toBeNull();
  });
});
