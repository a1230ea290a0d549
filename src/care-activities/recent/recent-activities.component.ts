/*
 * Loads activities once, offers the first three and keeps a skeleton up for a minimum time. The
 * walk holds the answer and the state of loading, the timer signal holds the minimum, and the
 * computed signals combine both for the template.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RouterLink } from '@angular/router';
import { ActivitiesService, ActivityStatus, CareDatePipe, MINIMAL_LOADING_TIME } from '@care-core';
import { CARD_KIT, CardTileSkeletonComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { first, map, timer } from 'rxjs';

const allStatuses = [ActivityStatus.EMPTY, ActivityStatus.COMPLETED, ActivityStatus.OPEN, ActivityStatus.INPROGRESS];

/** For a dashboard: the newest three activities or, on narrow screens, a tile that leads to them. No page places it. */
@Component({
  selector: 'care-recent-activities',
  imports: [CARD_KIT, CardTileSkeletonComponent, CareDatePipe, RouterLink, TranslatePipe],
  templateUrl: './recent-activities.component.html',
  styles: `
    :host {
      --row-side: 0;

      display: grid;
    }

    a {
      text-decoration: none;
    }

    .tile {
      display: grid;
    }

    .skeleton-state__link {
      margin-inline: auto;
    }

    [card-footer] {
      text-align: center;
    }
  `,
})
export class RecentActivitiesComponent {
  private readonly activitiesService = inject(ActivitiesService);
  /**
   * Starts at true when the component is created and turns false once, for good.
   */
  private readonly isMinimalLoading = toSignal(timer(MINIMAL_LOADING_TIME).pipe(map(() => false)), {
    initialValue: true,
  });

  protected readonly tracker = injectTracker('dashboard', 'my-activites');
  /**
   * The service's stream goes on with new user records; taking the first answer ends it, so a
   * later record does not load the list again.
   */
  protected readonly walk = cardWalk({
    subject: () => 'recent-activities',
    load: () => this.activitiesService.getUserActivities(allStatuses).pipe(first()),
  });

  /**
   * Nothing is sorted here: the order is that of the answer. Before there is content the list is
   * empty.
   */
  protected readonly activities = computed(() => this.walk.content()?.activities.slice(0, 3) ?? []);
  /**
   * A quick answer or a quick failure waits for the minimum time, a slow one keeps the skeleton
   * beyond it.
   */
  protected readonly isLoading = computed(
    () => this.isMinimalLoading() || this.walk.state() === CardState.INITIAL_LOADING,
  );
  /** The skeleton is content of the card. */
  protected readonly currentCardState = computed(() => (this.isLoading() ? CardState.DEFAULT : this.walk.state()));
}
