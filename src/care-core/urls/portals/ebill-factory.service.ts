import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '../../language/language';
import { EXTERNAL_SITES } from '../external-sites';

@Injectable({ providedIn: 'root' })
export class EbillFactoryService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly language = injectLanguage();

  readonly createEbillUrl = () => `${this.sites.ebill}/${this.language()}/home.html`;
}
