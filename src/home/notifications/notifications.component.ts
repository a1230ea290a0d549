import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationService } from '@app-shell';
import { ANALYTICS, TrackingDirective } from '@front-end-library';
import { take } from 'rxjs';
import { NotificationCarouselComponent } from './notification-carousel.component';
import { NotificationsService } from './notifications.service';

/** The notifications as they are when it appears: nothing changes under the customer's finger. */
@Component({
  selector: 'kiv-notifications',
  imports: [NotificationCarouselComponent, TrackingDirective],
  template: `
    @if (notificationItemList(); as notifications) {
      <kiv-notification-carousel
        qoxTracking
        [trackingAction]="analytics.NOTIFICATION_ACTION"
        [trackingLocation]="analytics.DEFAULT_LOCATION"
        [trackingLabel]="analytics.NOTIFICATION_LABEL"
        [notifications]="notifications"
        (onClick)="onCarouselClick($event)"
      />
    }
  `,
})
export class NotificationsComponent {
  private readonly navigationService = inject(NavigationService);

  protected readonly analytics = ANALYTICS;
  protected readonly notificationItemList = toSignal(
    inject(NotificationsService).getTranslatedNotifications().pipe(take(1)),
  );

  protected onCarouselClick(index: number): void {
    const link = this.notificationItemList()?.[index].detailsLink;
    if (link) this.navigationService.openUrl(link);
  }
}
