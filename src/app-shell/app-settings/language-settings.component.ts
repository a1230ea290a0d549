/*
 * Shows one row for each language of `LanguageService` and ticks the current one. The component
 * keeps no state of its own: a tap goes to the service, and its `currentLanguage` signal moves the
 * tick.
 */
import { Component, inject } from '@angular/core';
import { Language } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { LanguageService } from '../language/language.service';
import { ChoiceRowComponent } from '../menu/choice-row.component';

@Component({
  selector: 'kiv-language-settings',
  imports: [ChoiceRowComponent, TranslatePipe],
  template: `
    <div class="sheets column">
      <div class="sheet" role="group" [attr.aria-label]="'TITLES.LANGUAGE' | translate">
        @for (code of languageService.languages; track code) {
          <button kivChoiceRow [checked]="code === languageService.currentLanguage()" (click)="setLanguage(code)">
            {{ 'LANGUAGE_SETTINGS.' + code.toUpperCase() | translate }}
          </button>
        }
      </div>
    </div>
  `,
})
export class LanguageSettingsComponent {
  protected readonly languageService = inject(LanguageService);

  protected setLanguage(code: Language): void {
    // The page doesn't wait for the result, so the tick stays put until the service changes its
    // signal.
    void this.languageService.changeLanguage(code);
  }
}
