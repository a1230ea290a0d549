import { inject, Injectable } from '@angular/core';
import { EXTERNAL_SITES } from '../external-sites';
import { injectLanguage } from '../inject-url';

@Injectable({ providedIn: 'root' })
export class EbillFactoryService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly language = injectLanguage();

  readonly createEbillUrl = () => `${this.sites.ebill}/${this.language()}/home.html`;
}
