import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '../../language/language';
import { EXTERNAL_SITES } from '../external-sites';
import { pages } from './pages';

@Injectable({ providedIn: 'root' })
export class ShopFinderFactoryService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly language = injectLanguage();

  readonly createShopFinderUrl = () => this.sites.shopFinder + pages.shopFinder[this.language()];
}
