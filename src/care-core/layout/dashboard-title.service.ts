import { inject, Injectable } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { TranslateService } from '@ngx-translate/core';
import { finalize, map, Observable, shareReplay, tap } from 'rxjs';
import { CarePhoneNumberFormattedPipe } from '../phone-numbers/phone-number-formatted.pipe';
import { DocumentTitle } from './document-title';

/** A page's own title, in the language of the app. The document has it as long as the page listens. */
@Injectable({ providedIn: 'root' })
export class DashboardTitleService {
  private readonly title = inject(Title);
  private readonly documentTitle = inject(DocumentTitle);
  private readonly translate = inject(TranslateService);
  private readonly phoneNumberFormattedPipe = inject(CarePhoneNumberFormattedPipe);

  setTitle(key: string): Observable<string> {
    return this.showTitle(key, (text) => text);
  }

  setTitleWithPhoneNumber(key: string, phoneNumber: string, prefix?: string): Observable<string> {
    const number = this.phoneNumberFormattedPipe.transform(phoneNumber);
    return this.showTitle(key, (text) => `${number} > ${prefix ? `${prefix} (${text})` : text}`);
  }

  setTitleWithLocation(key: string, location: string): Observable<string> {
    return this.showTitle(key, (text) => `${location} > ${text}`);
  }

  /** Has no caller. */
  resetTitle(): void {
    this.title.setTitle('My Tarvelo – Overview');
  }

  private showTitle(key: string, toTitle: (text: string) => string): Observable<string> {
    return this.translate.stream(key).pipe(
      map(toTitle),
      tap((title) => this.documentTitle.ofPage.set(title)),
      finalize(() => this.documentTitle.ofPage.set('')),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }
}
