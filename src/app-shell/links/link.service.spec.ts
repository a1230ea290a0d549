import { TestBed } from '@angular/core/testing';
import { environment } from '../environment/environment';
import { LanguageService } from '../language/language.service';
import { LinkService } from './link.service';

const { careFrontend, sites } = environment;

it.each([
  ['HELP', 'CONTACT', `${careFrontend}/fr/clients-prives/aide/contact.popup.html`],
  ['PREWORLD', 'DEVICE_INSTRUCTIONS', `${sites.deviceHelp.fr}/`],
  ['HELP', 'WHATSAPP_CHAT', `${sites.chat}/41800321321`],
  ['HELP', 'UNKNOWN', ''],
  ['UNKNOWN', 'CONTACT', ''],
])('finds the link %s.%s in French', (section, key, address) => {
  TestBed.overrideProvider(LanguageService, { useValue: { currentLanguage: () => 'fr' } });
  expect(TestBed.inject(LinkService).getLink(section as never, key as never)).toBe(address);
});
