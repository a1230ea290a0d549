import { Component, computed, input, output } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { IconName, VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/** Says in the place of some content that it is loading, missing or empty. What has failed can be loaded again. */
@Component({
  selector: 'care-component-status-visualizer',
  imports: [TranslatePipe, VynIcon],
  template: `
    <vyn-icon size="4" [iconName]="message().icon" />
    <p>{{ message().text ?? '' | translate }}</p>
    @if (status() === 'ERROR') {
      <button type="button" class="button" (click)="loadAgain.emit()">
        {{ 'PRODUCTS_LOAD_ERROR.BUTTON' | translate }}
      </button>
    }
  `,
  host: { class: 'status-box', role: 'status' },
})
export class ComponentStatusVisualizerComponent {
  readonly status = input<ComponentStatus | null>();
  /** A text or its key. */
  readonly emptyStateLabel = input<string | null>();
  readonly loadAgain = output();

  protected readonly message = computed((): { icon: IconName; text?: string | null } => {
    switch (this.status()) {
      case ComponentStatus.LOADING:
        return { icon: 'icon-hourglass', text: 'COMPONENT_STATUS_VISUALIZER.LOADING' };
      case ComponentStatus.EMPTY:
        return { icon: 'icon-information-circle', text: this.emptyStateLabel() };
      default:
        return { icon: 'icon-warning', text: 'COMPONENT_STATUS_VISUALIZER.ERROR' };
    }
  });
}
