import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { LoaderComponent, ProductsLoadErrorComponent } from '@care-ui';
import { VoxiloHubComponent, VoxiloNavigationService, VoxiloStoreService } from '@care-voice-mailbox';
import { distinctUntilChanged, switchMap, tap } from 'rxjs';

@Component({
  selector: 'kiv-voxilo-hub',
  imports: [LoaderComponent, ProductsLoadErrorComponent, VoxiloHubComponent],
  template: `
    @if (voxilo(); as voxilo) {
      <care-voxilo-hub [voxiloProduct]="voxilo" />
    } @else if (loadingError()) {
      <care-products-load-error />
    } @else if (voxilo() === undefined) {
      <care-loader [isFullscreen]="true" />
    }
  `,
})
export class VoxiloHubPageComponent {
  private readonly voxiloStoreService = inject(VoxiloStoreService);
  private readonly voxiloNavigationService = inject(VoxiloNavigationService);

  protected readonly loadingError = toSignal(this.voxiloStoreService.getVoxiloLoadingError());
  /** Undefined until the list is there. Without such a mailbox it is null, and the page is left. */
  protected readonly voxilo = toSignal(
    inject(ActivatedRoute).paramMap.pipe(
      switchMap((parameters) => this.voxiloStoreService.getVoxiloByHash(parameters.get('hashedVoxilo') ?? '')),
      distinctUntilChanged(),
      tap((voxilo) => voxilo ?? this.voxiloNavigationService.returnToOverview()),
    ),
  );
}
