import { Component, computed, input, signal } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { FadeAndHeightComponent } from './fade-and-height.component';

const MAX_LENGTH_HINT_TEXT_UNTIL_EXPANDABLE = 33;

/**
 * A footnote on one line; a long one opens with a tap, and is whole from the start where nobody can tap. Screen readers
 * always get all of it.
 */
@Component({
  selector: 'care-collapsible-hint',
  imports: [FadeAndHeightComponent, TranslatePipe, VynIcon],
  template: `
    <p class="sr-only">
      {{ 'USAGES.ARIA.FOOTNOTE' | translate }} {{ nrOfHint() }} {{ 'USAGES.ARIA.FOOTNOTE_MEANS' | translate }}
      {{ disclaimer() }}
    </p>
    <div
      class="hint text-small text-quiet"
      aria-hidden="true"
      [class.expandable]="isExpandable()"
      [class.open]="isOpen()"
      (click)="toggleHint()"
    >
      <care-fade-and-height preventOnLoadAnimation [animationActivator]="isOpen()">
        <p>{{ nrOfHint() }}) {{ disclaimer() }}</p>
      </care-fade-and-height>
      @if (isExpandable()) {
        <vyn-icon class="turning-chevron" iconName="icon-chevron-normal-down" size="1" />
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
    }

    .hint {
      display: flex;
      align-items: start;
      gap: var(--space-2);
      padding-block: var(--space-1);
    }

    .expandable {
      padding-block: var(--space-3);
      cursor: pointer;

      &:not(.open) p {
        overflow: hidden;
        text-overflow: ellipsis;
        white-space: nowrap;
      }
    }

    vyn-icon {
      margin-top: 2px;
    }
  `,
})
export class CollapsibleHintComponent {
  readonly nrOfHint = input<number | string | null>();
  readonly disclaimer = input<string | null>();

  protected readonly isOpen = signal(false);
  protected readonly isExpandable = computed(
    () =>
      this.hasTouch &&
      `${this.nrOfHint() ?? ''}${this.disclaimer() ?? ''}`.length > MAX_LENGTH_HINT_TEXT_UNTIL_EXPANDABLE,
  );
  private readonly hasTouch = window.matchMedia('(any-pointer: coarse)').matches;

  protected toggleHint(): void {
    if (this.isExpandable()) this.isOpen.update((isOpen) => !isOpen);
  }
}
