import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { UrlBuilderService } from '../url-builder.service';

@Injectable({ providedIn: 'root' })
export class ContactformUrlFactoryService {
  private readonly urlBuilderService = inject(UrlBuilderService);
  private readonly translate = inject(TranslateService);

  getContactformUrl(isSme: boolean): string {
    const forms = isSme ? businessForms : residentialForms;
    const form = forms[this.translate.getCurrentLang() ?? 'de'];
    return this.urlBuilderService.urlBuilder().withBaseUrl(form).buildUrl();
  }
}

const residentialForms: Record<string, string> = {
  de: '/de/privatkunden/hilfe/kontakt01/formular/contactform14.html',
  fr: '/fr/clients-prives/aide/kontakt01/formular/contactform14.html',
  it: '/it/clienti-privati/aiuto/kontakt01/formular/contactform14.html',
  en: '/en/residential/help/kontakt01/formular/contactform14.html',
};

const businessForms: Record<string, string> = {
  de: '/de/business/kmu/hilfe/contact-forms/kontakformular.html',
  fr: '/fr/business/pme/aide/contact-forms/formulaire-de-contact.html',
  it: '/it/business/pmi/aiuto/contact-forms/modulo-di-contatto.html',
  en: '/en/business/sme/help/contact-forms/contact-form.html',
};
