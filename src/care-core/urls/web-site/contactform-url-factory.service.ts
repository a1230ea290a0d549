import { Injectable } from '@angular/core';
import { injectUrl } from '../inject-url';
import { pages } from './pages';

@Injectable({ providedIn: 'root' })
export class ContactformUrlFactoryService {
  private readonly url = injectUrl();

  readonly getContactformUrl = (isSme: boolean) => this.url(isSme ? pages.businessContactForm : pages.contactForm);
}
