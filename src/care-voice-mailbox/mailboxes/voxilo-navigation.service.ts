import { inject, Injectable } from '@angular/core';
import { UserStoreService, VoxiloUrlFactoryService } from '@care-core';
import { WindowRef } from '@front-end-library';
import { take } from 'rxjs';

/** Opens the page of the portal on which the customer links a mailbox to his account. */
@Injectable({ providedIn: 'root' })
export class VoxiloNavigationService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly urls = inject(VoxiloUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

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
