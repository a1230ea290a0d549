import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComponentStatus } from '@care-core';
import { ComponentStatusVisualizerComponent, ProductsLoadErrorComponent, SubpageComponent } from '@care-ui';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel } from '../mailboxes/voxilo.model';

/** The frame of a page about one mailbox: its content once the mailbox is found, until then the reason why not. */
@Component({
  selector: 'care-voxilo-subpage',
  imports: [ComponentStatusVisualizerComponent, ProductsLoadErrorComponent, SubpageComponent],
  template: `
    @if (voxilo(); as voxilo) {
      <care-subpage [item]="voxilo"><ng-content /></care-subpage>
    } @else if (loadingError()) {
      <care-products-load-error />
    } @else {
      <div class="page container"><care-component-status-visualizer [status]="ComponentStatus.LOADING" /></div>
    }
  `,
})
export class VoxiloSubpageComponent {
  readonly voxilo = input.required<VoxiloModel | undefined>();

  protected readonly ComponentStatus = ComponentStatus;
  protected readonly loadingError = toSignal(inject(VoxiloStoreService).getVoxiloLoadingError());
}
