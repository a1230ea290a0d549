import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { ANALYTICS, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** Invites customers with several lines to choose the one for the home page. */
@Component({
  selector: 'kiv-select-phonenumber',
  imports: [RouterLink, TrackingDirective, TranslatePipe],
  template: `
    <h2 class="sheet__title">{{ 'PREWORLD.MAIN_NUMBER.HEADER' | translate }}</h2>
    <div class="sheet__text">
      <p>{{ 'PREWORLD.MAIN_NUMBER.TEXT' | translate }}</p>
      <div class="buttons">
        <a
          class="button"
          routerLink="/app-settings/main-number"
          qoxTracking
          [trackingAction]="analytics.SET_MAIN_NUMBER_ACTION"
          [trackingLocation]="analytics.DEFAULT_LOCATION"
          [trackingProductCategory]="analytics.SET_MAIN_NUMBER_CATEGORY"
          [trackingLabel]="analytics.SET_MAIN_NUMBER_LABEL"
        >
          {{ 'PREWORLD.MAIN_NUMBER.LINK' | translate }}
        </a>
      </div>
    </div>
  `,
  styles: '.buttons { margin-top: var(--space-4); }',
})
export class SelectPhonenumberComponent {
  protected readonly analytics = ANALYTICS;
}
