import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

@Component({
  selector: 'care-activities-empty-state',
  imports: [TranslatePipe],
  template: `
    <vyn-icon icon-name="icon-backup" size="4" color-class="gray-tint-4" />
    <p>{{ 'MY_ACTIVITIES.NO_ACTIVITIES' | translate }}</p>
  `,
  styles: `
    :host {
      display: grid;
      place-content: center;
      justify-items: center;
      gap: var(--space-3);
      min-height: 40dvh;
      padding-inline: var(--edge);
      text-align: center;
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class ActivitiesEmptyStateComponent {}
