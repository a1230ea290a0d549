import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComponentStatusVisualizerComponent, ProductsLoadErrorComponent, SubpageComponent } from '@care-ui';
import { VoxiloNavigationService } from '../mailboxes/voxilo-navigation.service';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';

/** The frame of a page about one mailbox: its content once the mailbox is found, until then the reason why not. */
@Component({
  selector: 'care-voxilo-subpage',
  imports: [ComponentStatusVisualizerComponent, ProductsLoadErrorComponent, SubpageComponent],
  template: `
    @if (voxilo(); as voxilo) {
      <care-subpage [item]="voxilo"><ng-content /></care-subpage>
    } @else if (voxilo() === null) {
      <section class="statement">
        <span class="statement__icon"><i class="icon icon-video-tape-2" aria-hidden="true"></i></span>
        <h2>{{ t('UNKNOWN.TITLE') }}</h2>
        <button type="button" class="button" (click)="voxiloNavigationService.returnToOverview()">
          {{ t('SETTINGS.ADMINISTRATION.SUCCESS.TO_VOXILO_OVERVIEW') }}
        </button>
      </section>
    } @else if (loadingError()) {
      <care-products-load-error />
    } @else {
      <div class="page container"><care-component-status-visualizer status="LOADING" /></div>
    }
  `,
})
export class VoxiloSubpageComponent {
  /** Null when the customer has no such mailbox. */
  readonly voxilo = input.required<VoxiloModel | null | undefined>();

  protected readonly t = injectTexts('VOXILO');
  protected readonly voxiloNavigationService = inject(VoxiloNavigationService);
  protected readonly loadingError = toSignal(inject(VoxiloStoreService).getVoxiloLoadingError());
}
