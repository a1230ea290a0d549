import { inject, Injectable } from '@angular/core';
import { LanguageService } from '../language/language.service';
import { Link, links } from './links';

type Links = typeof links;

/** Pages of the operator's web sites in the customer's language. */
@Injectable({ providedIn: 'root' })
export class LinkService {
  private readonly languageService = inject(LanguageService);

  /** German where the page has no translation; empty for a link that the table lacks. */
  getLink<Section extends keyof Links>(section: Section, key: keyof Links[Section]): string {
    const link = links[section]?.[key] as Link | undefined;
    return link?.[this.languageService.currentLanguage() ?? 'de'] ?? link?.de ?? '';
  }
}
