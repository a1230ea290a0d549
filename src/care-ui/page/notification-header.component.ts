import { Component, DOCUMENT, inject, linkedSignal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NotificationHeaderMessage, ViewStateStoreService } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, EMPTY, fromEvent, map, startWith, switchMap, timer } from 'rxjs';

/** Shows the message that any part of the app has put into the view state. The root component places it, once. */
@Component({
  selector: 'care-notification-header',
  imports: [TranslatePipe],
  template: `
    <div class="notification-header notification--open" [class]="colorClass()">
      <div class="notification__content">
        @if (notificationHeader(); as message) {
          <p class="notification__body">{{ message.messageKey | translate: message.messageParameters ?? undefined }}</p>
          <button
            type="button"
            class="icon-button notification__close notification-cancel"
            [attr.aria-label]="'NOTIFICATION_HEADER.CLOSE' | translate"
            (click)="viewState.closeNotificationHeader()"
          >
            <i class="icon icon--s2 icon-022-close" aria-hidden="true"></i>
          </button>
        }
      </div>
    </div>
  `,
  styleUrl: './notification-header.component.scss',
  host: { 'aria-live': 'assertive', '[class.open]': 'notificationHeader()' },
})
export class NotificationHeaderComponent {
  protected readonly viewState = inject(ViewStateStoreService);
  protected readonly notificationHeader = toSignal(this.viewState.selectNotificationHeader());

  /** The bar keeps its colour while it closes. */
  protected readonly colorClass = linkedSignal<NotificationHeaderMessage | undefined, string | undefined>({
    source: this.notificationHeader,
    computation: (message, previous) => (message ? colorClassOf(message) : previous?.value),
  });

  constructor() {
    const document = inject(DOCUMENT);
    // Nobody reads it while the customer is in another app.
    const isVisible = fromEvent(document, 'visibilitychange').pipe(
      startWith(null),
      map(() => document.visibilityState === 'visible'),
    );
    combineLatest([this.viewState.selectNotificationHeader(), isVisible])
      .pipe(
        switchMap(([message, isVisible]) => (message?.millisToShow && isVisible ? timer(message.millisToShow) : EMPTY)),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.viewState.closeNotificationHeader());
  }
}

const colorClassOf = ({ notificationType }: NotificationHeaderMessage) =>
  notificationType === 'SUCCESS' ? 'notification--confirmation' : 'notification--alert';
