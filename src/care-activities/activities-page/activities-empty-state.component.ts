/*
 * Fills the place of the lists with an icon and a translated sentence when there is nothing to
 * show.
 */
import { Component } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/**
 * The dvh unit follows the visible height, so the block adapts when a mobile browser shows or
 * hides its bars.
 */
@Component({
  selector: 'care-activities-empty-state',
  imports: [TranslatePipe, VynIcon],
  template: `
    <vyn-icon iconName="icon-backup" size="4" colorClass="gray-tint-4" />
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
})
export class ActivitiesEmptyStateComponent {}
