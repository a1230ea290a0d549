import { TestBed } from '@angular/core/testing';
import { openCard } from '@front-end-library/testing';
import { LanguageService } from '../language/language.service';
import { NativeAction } from '../native/native-action';
import { phone, provideShell } from '../testing';
import { HelpComponent } from './help.component';

it('help opens its pages in the language of the moment, the chat outside the app, and counts each tap', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  TestBed.configureTestingModule({ providers: [provideShell()] });
  const { press, events, find } = openCard(HelpComponent);
  expect(find('button > .row__text:first-child'), 'a row without an icon').toBeNull();
  press('Current faults');
  await TestBed.inject(LanguageService).changeLanguage('fr');
  press('[title=Contact]');
  press('[title^=WhatsApp]');

  expect(phone().asked(NativeAction.OPEN_URL_INTERNAL_BROWSER)).toEqual([
    ['https://www.test.example/en/residential/help/network-and-service-status.popup.html'],
    ['https://www.test.example/fr/clients-prives/aide/contact.popup.html'],
  ]);
  expect(phone().asked(NativeAction.OPEN_URL_EXTERNAL_BROWSER)).toEqual([['https://wa.me/41800321321']]);
  expect(events().slice(0, 2)).toEqual(['link help help help_icon-flash', 'link help-contact help-contact help']);
  vi.restoreAllMocks();
});
