import { TestBed } from '@angular/core/testing';
import { AuthService } from '@app-shell';
import { COMING_LANGUAGE, injectLanguage, loggedOut } from '@care-core';
import { Actions } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { PreworldBootstrapService } from './preworld-bootstrap.service';
import { setUpHome } from './testing';

it('loads at the start, in each new language of a customer, and for whoever comes next', () => {
  let isLoggedIn = true;
  setUpHome({ provide: AuthService, useValue: { isLoggedIn: () => isLoggedIn } });
  const loads: string[] = [];
  TestBed.inject(Actions).subscribe(({ type }) => loads.push(...(/^\[(.+)\] Load/.exec(type)?.slice(1) ?? [])));

  TestBed.inject(PreworldBootstrapService).init();
  expect(loads.splice(0)).toEqual(['Notifications', 'Bills', 'Proactive Hint']);

  TestBed.inject(TranslateService).use('fr');
  expect(loads.splice(0)).toEqual(['Proactive Hint', 'Bills', 'Notifications']);

  isLoggedIn = false;
  TestBed.inject(Store).dispatch(loggedOut());
  TestBed.inject(TranslateService).use('it');
  expect(loads).toEqual(['Notifications', 'Bills', 'Proactive Hint']);
});

it.each([
  { chosen: 'fr', askedIn: 'fr', loadsAgain: false },
  { chosen: undefined, askedIn: 'de', loadsAgain: true },
] as const)('before the first texts, with $chosen chosen, asks in $askedIn', ({ chosen, askedIn, loadsAgain }) => {
  setUpHome({ provide: AuthService, useValue: { isLoggedIn: () => true } });
  const translate = TestBed.inject(TranslateService);
  vi.spyOn(translate, 'getCurrentLang').mockReturnValue(null);
  TestBed.inject(COMING_LANGUAGE).set(chosen);
  TestBed.inject(PreworldBootstrapService).init();
  expect(TestBed.runInInjectionContext(injectLanguage)()).toBe(askedIn);

  const dispatch = vi.spyOn(TestBed.inject(Store), 'dispatch');
  translate.use('fr');
  expect(dispatch.mock.calls.length > 0).toBe(loadsAgain);
});
