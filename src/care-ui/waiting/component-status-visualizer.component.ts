import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** Says in the place of some content that it is loading, missing or empty. */
@Component({
  selector: 'care-component-status-visualizer',
  imports: [TranslatePipe],
  template: `
    <vyn-icon size="4" [iconName]="message().icon" />
    <p>{{ message().text ?? '' | translate }}</p>
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      align-items: center;
      justify-content: center;
      gap: var(--space-3);
      min-height: 100%;
      padding: var(--space-16) var(--space-4);
      border: 1px solid var(--line);
      border-radius: var(--radius-sheet);
      background: var(--sheet-quiet);
      color: var(--text-quiet);
      text-align: center;
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { role: 'status' },
})
export class ComponentStatusVisualizerComponent {
  readonly status = input<ComponentStatus | null>();
  /** A text or its key. */
  readonly emptyStateLabel = input<string | null>();

  protected readonly message = computed(() => {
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
