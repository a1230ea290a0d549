import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationService } from '@app-shell';
import { ANALYTICS, TrackingDirective } from '@front-end-library';
import { NotificationCarouselComponent } from './notification-carousel.component';
import { NotificationsService } from './notifications.service';

/** Another list makes the carousel anew, so that it begins with what is most urgent now. */
@Component({
  selector: 'kiv-notifications',
  imports: [NotificationCarouselComponent, TrackingDirective],
  template: `
    @for (notifications of lists(); track notifications) {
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
  private readonly notificationItemList = toSignal(inject(NotificationsService).getTranslatedNotifications());
  /** One at most. */
  protected readonly lists = computed(() => [this.notificationItemList() ?? []].filter(({ length }) => length));

  protected onCarouselClick(index: number): void {
    const link = this.notificationItemList()?.[index].detailsLink;
    if (link) this.navigationService.openUrl(link);
  }
}
