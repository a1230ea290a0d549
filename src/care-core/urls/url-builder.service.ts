/*
 * Makes a new builder on each call, because a builder keeps the parameters it has been given.
 */
import { inject, Injectable } from '@angular/core';
import { LocationRef } from '@front-end-library';
import { UrlBuilder } from './url-builder';

@Injectable({ providedIn: 'root' })
export class UrlBuilderService {
  private readonly locationRef = inject(LocationRef);

  urlBuilder(): UrlBuilder {
    return new UrlBuilder(this.locationRef);
  }
}
