import { inject, Injectable } from '@angular/core';
import { PageHistoryService } from '@app-shell';
import { UserStoreService, VoxiloUrlFactoryService } from '@care-core';
import { WindowRef } from '@front-end-library';
import { take } from 'rxjs';
import { VOXILO_LISTING_PAGE } from './voxilo-pages';
import { VoxiloStoreService } from './voxilo-store.service';

/** The ways on from a mailbox that the customer doesn't have. */
@Injectable({ providedIn: 'root' })
export class VoxiloNavigationService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly urls = inject(VoxiloUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly voxiloStoreService = inject(VoxiloStoreService);
  private readonly history = inject(PageHistoryService);

  /** Nothing shall lead back to the pages of such a mailbox. Without any mailbox there is no list to go to. */
  returnToOverview(): void {
    this.voxiloStoreService
      .checkAndLoadVoxiloes()
      .pipe(take(1))
      .subscribe(({ length }) => this.history.returnTo(length ? VOXILO_LISTING_PAGE.join('/') : '/products'));
  }

  /** Opens the page of the portal on which he links a mailbox to his account. */
  navigateToAddVoxiloUrl(): void {
    this.goToAddVoxiloUrl(true);
  }

  /** For a page whose mailbox doesn't exist: a way back to it would lead here again. */
  navigateToAddVoxiloUrlWithoutBackLink(): void {
    this.goToAddVoxiloUrl(false);
  }

  private goToAddVoxiloUrl(withBackLink: boolean): void {
    this.userStoreService
      .selectLegacySessionContext()
      .pipe(take(1))
      .subscribe((context) => this.windowRef.secureOpen(this.urls.getVoxiloAddUrl(context, withBackLink), '_self'));
  }
}
