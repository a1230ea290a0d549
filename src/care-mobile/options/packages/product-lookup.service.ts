import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { injectTexts } from '../../texts/texts';

/** An option as the customer reads about it. */
export interface ProductLookupModel {
  title: string;
  productInformation?: string;
  features: (string | undefined)[] | null;
  /** To its details; empty when none of its features leads there. */
  link: string | null;
}

interface CatalogueProduct {
  title: string;
  productInformation?: string;
  features?: CatalogueFeature[] | null;
}

interface CatalogueFeature {
  title?: string;
  description?: string;
  link?: string;
}

@Injectable({ providedIn: 'root' })
export class ProductLookupService {
  private readonly http = inject(HttpClient);
  private readonly t = injectTexts('COMMON');

  /** A code that the catalogue doesn't know has no entry. */
  getProductLookup(codes: string[]): Observable<ProductLookupModel[]> {
    return this.http
      .post<CatalogueProduct[]>('/qox/rir/products/v1', { codes })
      .pipe(map((products) => this.getProductLookupModel(products)));
  }

  private getProductLookupModel(products: CatalogueProduct[]): ProductLookupModel[] {
    return products.map(({ title, productInformation, features }) => ({
      title,
      productInformation,
      features: features ? this.getProductLookupFeaturesTitle(features) : null,
      link: features ? this.getProductLookupFeaturesLink(features) : null,
    }));
  }

  private getProductLookupFeaturesTitle(features: CatalogueFeature[]): (string | undefined)[] {
    return features.filter((feature) => !this.isDetails(feature)).map(({ description }) => description);
  }

  private getProductLookupFeaturesLink(features: CatalogueFeature[]): string {
    return features.find((feature) => this.isDetails(feature))?.link ?? '';
  }

  /** The catalogue marks the link by nothing but its heading, in the language of the request. */
  private isDetails({ title }: CatalogueFeature): boolean {
    return title === this.t('DETAILS');
  }
}
