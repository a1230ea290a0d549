import { TestBed } from '@angular/core/testing';
import { AuthService, LanguageService } from '@app-shell';
import { loggedOut } from '@care-core';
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

it('does not load again for the first texts', () => {
  setUpHome({ provide: AuthService, useValue: { isLoggedIn: () => true } });
  vi.spyOn(TestBed.inject(LanguageService), 'currentLanguage').mockReturnValue(undefined);
  TestBed.inject(PreworldBootstrapService).init();
  const dispatch = vi.spyOn(TestBed.inject(Store), 'dispatch');

  TestBed.inject(TranslateService).use('fr');
  expect(dispatch).not.toHaveBeenCalled();
  TestBed.inject(TranslateService).use('it');
  expect(dispatch).toHaveBeenCalled();
});
