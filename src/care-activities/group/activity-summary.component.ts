/*
 * Draws one activity's header twice from the same input: as icons and short texts hidden from
 * screen readers, and as a visually hidden sentence made for them. The icon, the deleted flag and
 * the sentence are computed signals, so they follow a new activity by themselves. A change to what
 * the visible part tells usually needs its counterpart in getActivityAriaLabel.
 */
import { Component, computed, input } from '@angular/core';
import { Activity, ActivityType, CareDatePipe, formatDate } from '@care-core';
import { VynIcon } from '@design-system';
import { injectTexts } from '../texts/texts';
import { getNotificationIcon } from './activity-icons';

/** What the header of a row shows, and the sentence that a screen reader says for it. */
@Component({
  selector: 'care-activity-summary',
  imports: [CareDatePipe, VynIcon],
  template: `
    @let entry = activity();
    <span class="sr-only">{{ ariaLabel() }}</span>
    <span class="summary" aria-hidden="true">
      <vyn-icon size="3" [colorClass]="isDeleted() ? '' : 'navy'" [iconName]="icon()" />
      <span class="row__text">
        <span class="row__title">{{ entry.title }}</span>
        <span class="row__second hidden-lg-up">{{ entry.creationDate | careDate }}</span>
        <span class="row__second hidden-md-down">{{ entry.details }}</span>
      </span>
      @if (entry.numberOfDocuments > 0) {
        <vyn-icon class="hidden-lg-up" iconName="icon-attachment" size="1" />
        <span class="count hidden-md-down">
          <vyn-icon iconName="icon-document-pdf" size="3" />{{ entry.numberOfDocuments }}
        </span>
      }
      @if (entry.numberOfMessages > 0) {
        <vyn-icon class="hidden-lg-up" iconName="icon-speech-bubble" size="1" />
        <span class="count hidden-md-down">
          <vyn-icon iconName="icon-speech-bubble" size="3" />{{ entry.numberOfMessages }}
        </span>
      }
      <span class="figures hidden-md-down">{{ entry.creationDate | careDate }}</span>
    </span>
  `,
  styles: `
    :host {
      flex: 1;
      min-width: 0;
    }

    .summary,
    .count {
      display: flex;
      align-items: center;
      gap: var(--space-4);
    }

    .count {
      gap: var(--space-1);
    }
  `,
})
export class ActivitySummaryComponent {
  readonly activity = input.required<Activity>();

  private readonly t = injectTexts('ACTIVITIES.ARIA_LABEL');

  /**
   * A type without an icon yields undefined, which becomes an empty name here so that the template
   * binds a string.
   */
  protected readonly icon = computed(() => getNotificationIcon(this.activity().type) ?? '');
  protected readonly isDeleted = computed(() => isDeletedActivity(this.activity()));
  protected readonly ariaLabel = computed(() => this.getActivityAriaLabel(this.activity()));

  /**
   * With the text keys standing for their texts, title "Bill", no update date, two documents, one
   * message and details "Mobile" give "Bill  WITH DOCUMENTS AND MESSAGES. AFFECTS: Mobile".
   */
  private getActivityAriaLabel(activity: Activity): string {
    const { title, lastUpdatedDate, numberOfDocuments, numberOfMessages, details } = activity;
    // A count of zero leaves false, which the filter drops, so AND stands only between two parts.
    // With neither part the result is an empty string, and the WITH clause below falls away too.
    const enclosures = [numberOfDocuments > 0 && this.t('DOCUMENTS'), numberOfMessages > 0 && this.t('MESSAGES')]
      .filter(Boolean)
      .join(` ${this.t('AND')} `);

    const updated = lastUpdatedDate ? `${this.t('LAST_CHANGED_ON')} ${formatDate(lastUpdatedDate)}` : '';
    const enclosed = enclosures ? ` ${this.t('WITH')} ${enclosures}` : '';
    const affected = details ? ` ${this.t('AFFECTS')}: ${details}` : '';
    return `${title ?? ''} ${updated}${enclosed}.${affected}`;
  }
}

export const isDeletedActivity = ({ type }: Activity) => type === ActivityType.DELETED_ACTIVITY;
