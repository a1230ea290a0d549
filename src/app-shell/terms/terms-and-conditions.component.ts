/*
 * Loads the terms for the current language as an HTML text and binds it into the article, with up
 * to two buttons below. A change of language asks for another text, while the query parameters
 * decide about the buttons. One button only accepts; the other goes through the service, which
 * accepts and then navigates on.
 */
import { HttpClient } from '@angular/common/http';
import { Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Language } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, Observable, of, switchMap } from 'rxjs';
import { LanguageService } from '../language/language.service';
import { NativeTrackingService } from '../native/native-tracking.service';
import { SettingsService } from '../settings/settings.service';
import { TermsAndConditionsService } from './terms-and-conditions.service';

/** The terms of use; the address says which buttons stand below them. */
@Component({
  selector: 'kiv-terms-and-conditions',
  imports: [TranslatePipe],
  template: `
    <article class="terms column" [innerHTML]="template()"></article>
    @if (!hideButton() || showOnboardingButton()) {
      <div class="terms-bar">
        @if (!hideButton()) {
          <button class="button" type="button" (click)="settingsService.acceptTermsOfServices()">
            {{ 'BUTTONS.ACCEPT' | translate }}
          </button>
        }
        @if (showOnboardingButton()) {
          <button class="button" type="button" (click)="termsService.acceptTermsAndConditionsAndContinue()">
            {{ 'BUTTONS.ACCEPT_AND_PROCEED' | translate }}
          </button>
        }
      </div>
    }
  `,
  styleUrl: './terms-and-conditions.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class TermsAndConditionsComponent {
  private readonly http = inject(HttpClient);
  /**
   * The router's queryParamMap emits on subscription, as requireSync demands, so the signal is
   * never undefined.
   */
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap, { requireSync: true });
  protected readonly settingsService = inject(SettingsService);
  protected readonly termsService = inject(TermsAndConditionsService);

  /**
   * switchMap drops the request for the previous language, so a late answer can't replace the
   * newer text. Until a language is known, German is loaded.
   */
  protected readonly template = toSignal(
    toObservable(inject(LanguageService).currentLanguage).pipe(switchMap((lang) => this.loadContent(lang ?? 'de'))),
    { initialValue: '' },
  );
  /**
   * The two parameters work independently: this button stands unless the value is exactly "hide",
   * the next one only at "show".
   */
  protected readonly hideButton = computed(() => this.query().get('button') === 'hide');
  protected readonly showOnboardingButton = computed(() => this.query().get('onboardingButton') === 'show');

  constructor() {
    inject(NativeTrackingService).page({ page: { path: 'terms-conditions', cfu: 'res', module: 'start' } });
  }

  private loadContent(lang: Language): Observable<string> {
    // A failed request becomes an empty text in here, inside the switchMap. Further out, the first
    // failure would end the stream, and later languages would load nothing.
    return this.http.get(`./assets/tos/tos_${lang}`, { responseType: 'text' }).pipe(catchError(() => of('')));
  }
}
