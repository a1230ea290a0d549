/*
 * Checks that a text function made for a group completes its keys, fills in parameters and follows
 * the language, and that the compiler refuses keys that don't fit the group.
 */
import { computed } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { textsOf } from './texts-of';

const table = (on: string) => ({ HOME: { TITLE: 'Home', LIGHT: { STATES: { ON: on } } } });
const injectTexts = textsOf<ReturnType<typeof table>>();

it('gives texts by the rest of their key, in the current language', () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const translateService = TestBed.inject(TranslateService);
  translateService.setTranslation('en', table('{{name}} is on'));
  translateService.setTranslation('de', table('{{name}} brennt'));
  translateService.use('en');
  // Both calls use `inject`, so they need an injection context; the functions they return work
  // outside it.
  const [t, whole] = TestBed.runInInjectionContext(() => [injectTexts('HOME.LIGHT'), injectTexts()] as const);
  const text = computed(() => t('STATES.ON', { name: 'Lamp' }));

  expect([text(), whole('HOME.TITLE')]).toEqual(['Lamp is on', 'Home']);
  // The `computed` has already cached "Lamp is on", so it gives the German text only if the change
  // of language invalidates it.
  translateService.use('de');
  expect(text()).toBe('Lamp brennt');

  // @ts-expect-error a key of another group
  t('TITLE');
  // @ts-expect-error a group is no text
  t('STATES');
});
