import { inject, Injectable } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { TranslateService } from '@ngx-translate/core';
import { map, Observable, shareReplay, tap } from 'rxjs';
import { CarePhoneNumberFormattedPipe } from '../phone-numbers/phone-number-formatted.pipe';

/** The title of the document. What a page shows as its own title comes back as a stream. */
@Injectable({ providedIn: 'root' })
export class DashboardTitleService {
  private readonly title = inject(Title);
  private readonly translate = inject(TranslateService);
  private readonly phoneNumberFormattedPipe = inject(CarePhoneNumberFormattedPipe);

  setTitle(key: string): Observable<string> {
    return this.showTitle(this.translate.get(key));
  }

  setTitleWithPhoneNumber(key: string, phoneNumber: string, prefix?: string): Observable<string> {
    const number = this.phoneNumberFormattedPipe.transform(phoneNumber);
    return this.showTitle(
      this.translate.get(key).pipe(map((text) => `${number} > ${prefix ? `${prefix} (${text})` : text}`)),
    );
  }

  setTitleWithLocation(key: string, location: string): void {
    this.showTitle(this.translate.get(key).pipe(map((text) => `${location} > ${text}`))).subscribe();
  }

  /** Has no caller. */
  resetTitle(): void {
    this.title.setTitle('My Tarvelo – Overview');
  }

  /** However often the page reads its title, the document gets it once. */
  private showTitle(title: Observable<string>): Observable<string> {
    return title.pipe(
      tap((text) => this.title.setTitle(`My Tarvelo - ${text}`)),
      shareReplay(1),
    );
  }
}
