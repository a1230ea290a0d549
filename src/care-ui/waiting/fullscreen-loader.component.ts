import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ViewStateStoreService } from '@care-core';
import { LoaderComponent } from './loader.component';

/** Covers the whole app while it starts. The root component places it, once. */
@Component({
  selector: 'care-fullscreen-loader',
  imports: [LoaderComponent],
  template: `
    @if (isShown()) {
      <care-loader [isFullscreenFixed]="true" />
    }
  `,
})
export class FullscreenLoaderComponent {
  protected readonly isShown = toSignal(inject(ViewStateStoreService).selectIsFullscreenLoaderShown());
}
