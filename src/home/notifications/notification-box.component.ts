import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { formatDate, LabelValuePair, NotificationItem, NotificationStatus } from '@care-core';
import { CUSTOMER_BACK } from '@front-end-library';
import { map, startWith } from 'rxjs';

@Component({
  selector: 'kiv-notification-box',
  template: `
    @if (notificationItem(); as item) {
      <div class="card card--notification notification" [class]="warningClassName()">
        <div class="head">
          <h2 [hidden]="!subTitle()">{{ subTitle() }}</h2>
          <time class="figures text-small text-quiet">{{ formattedDate() }}</time>
        </div>
        <p>
          <span>{{ getDescription(item.descriptionOne) }}</span>
          &ngsp;
          <span>{{ getDescription(item.descriptionTwo) }}</span>
        </p>
      </div>
    }
  `,
  styles: `
    .notification {
      display: flex;
      flex-direction: column;
      height: 130px;
      padding: 12px var(--space-4) 0;
      overflow: hidden;
      border-top: 4px solid var(--action);
      border-radius: var(--radius-control);
      background: var(--sheet);

      > * {
        opacity: var(--words-opacity, 1);
        transition: opacity var(--change);
      }
    }

    .card--message-important {
      border-color: var(--warning);
    }

    /* A title that is too long to stand beside the date gets the line below it. */
    .head {
      display: flex;
      flex-wrap: wrap-reverse;
      align-items: baseline;
      column-gap: var(--space-2);
      margin-bottom: var(--space-1);
    }

    /* The box has one height: large letters grow no further than it can hold. */
    h2 {
      overflow: hidden;
      font: 700 min(1.1667rem, 20px) / 24px var(--font);
      text-overflow: ellipsis;
      white-space: nowrap;
    }

    time {
      flex: none;
      margin-left: auto;
      font-size: min(0.875rem, 16px);
      line-height: 1;
    }

    /* A line that has no room left goes on to the next column, which doesn't show: none is cut in half. */
    p {
      flex: 1;
      min-height: 0;
      overflow: hidden;
      columns: 1;
      column-fill: auto;
      orphans: 1;
      widows: 1;
      font-size: min(1rem, 18px);
      line-height: 1.5;
    }

    span {
      display: block;
    }

    @media (width < 360px) {
      p {
        font-size: min(0.875rem, 15px);
        line-height: 1.4;
      }
    }
  `,
})
export class NotificationBoxComponent {
  readonly notificationItem = input<NotificationItem>();

  /** The app may have been in the background over night. */
  protected readonly formattedDate = toSignal(
    inject(CUSTOMER_BACK).pipe(
      startWith(null),
      map(() => formatDate(new Date())),
    ),
  );
  protected readonly subTitle = computed(() => {
    const pair = this.notificationItem()?.subTitle;
    return labelled(pair?.label, pair?.value);
  });
  protected readonly warningClassName = computed(() =>
    isWarningStatus(this.notificationItem()?.status) ? 'card--message-important' : '',
  );

  protected getDescription(pair: LabelValuePair | undefined): string {
    return labelled(capitalize(pair?.label ?? ''), pair?.value);
  }
}

const labelled = (label?: string, value?: string) => (label ? `${label}: ` : '') + (value ?? '');

const isWarningStatus = (status?: NotificationStatus) =>
  status === NotificationStatus.NEEDS_ATTENTION || status === NotificationStatus.OPEN_REVISABLE;

const capitalize = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1).toLocaleLowerCase();
