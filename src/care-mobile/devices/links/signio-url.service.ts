/*
 * Joins the configured site and the current language, which is read at each call and so follows a
 * change.
 */
import { inject, Injectable } from '@angular/core';
import { EXTERNAL_SITES, injectLanguage } from '@care-core';

@Injectable({ providedIn: 'root' })
export class SignioUrlService {
  private readonly signioUrl = `${inject(EXTERNAL_SITES).signio}/`;
  private readonly language = injectLanguage();

  getSignioUrl(): string {
    return this.signioUrl + this.language();
  }
}
