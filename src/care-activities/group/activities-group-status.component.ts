/*
 * Centres an optional icon, a translated line and projected content, such as a further control, in
 * a quiet panel. The role `status` on the host lets screen readers announce a changed text without
 * taking the focus.
 */
import { Component, input } from '@angular/core';
import { IconName, VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/** Stands in the place of a detail or a list that is loading, failed or refused. */
@Component({
  selector: 'care-activities-group-status',
  imports: [TranslatePipe, VynIcon],
  template: `
    @if (iconClass(); as icon) {
      <vyn-icon size="5" [iconName]="icon" />
    }
    <p>{{ descriptionKey() ?? '' | translate }}</p>
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      place-content: center;
      justify-items: center;
      gap: var(--space-2);
      min-height: 11rem;
      padding: var(--space-4) var(--edge);
      border-top: 1px solid var(--line);
      background: var(--sheet-quiet);
      color: var(--text-quiet);
      text-align: center;
    }
  `,
  host: { role: 'status' },
})
export class ActivitiesGroupStatusComponent {
  readonly iconClass = input<IconName>();
  /**
   * A translation key, not a finished text. Without one the paragraph stays in place but empty.
   */
  readonly descriptionKey = input<string>();
}
