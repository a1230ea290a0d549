import { Component, inject } from '@angular/core';
import { LinkService } from '@app-shell';
import { ANALYTICS, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

@Component({
  selector: 'kiv-feedback',
  imports: [TrackingDirective, TranslatePipe],
  template: `
    <a
      qoxTracking
      [href]="links.getLink('PREWORLD', 'FEEDBACK')"
      [trackingAction]="analytics.FEEDBACK_ACTION"
      [trackingLocation]="analytics.DEFAULT_LOCATION"
      [trackingProductCategory]="analytics.FEEDBACK_CATEGORY"
      [trackingLabel]="analytics.FEEDBACK_LABEL"
    >
      <h2 class="sheet__title">{{ 'PREWORLD.FEEDBACK.HEADER' | translate }}</h2>
      <p class="sheet__text">{{ 'PREWORLD.FEEDBACK.TEXT' | translate }}</p>
    </a>
  `,
  styles: `
    :host {
      margin-bottom: var(--space-4);
    }

    a {
      display: block;
      outline-offset: -3px;
      color: inherit;
      text-decoration: none;
    }
  `,
})
export class FeedbackComponent {
  protected readonly links = inject(LinkService);
  protected readonly analytics = ANALYTICS;
}
