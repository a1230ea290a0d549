/*
 * Draws grey placeholder shapes in a frame, hidden from screen readers because they carry no
 * content. Two inputs, both optional, are joined into the class of the frame: one mirrors the
 * layout, the other passes on a class of the parent's choice.
 */
import { Component, computed, input } from '@angular/core';

/** Holds the place of a card with a picture and three lines until that comes. */
@Component({
  selector: 'kiv-skeleton-state',
  template: `
    <div class="frame" [class]="skeletonStateClass()">
      <div class="skeleton square"></div>
      <div class="lines">
        <div class="skeleton" style="width: 80%"></div>
        <div class="skeleton"></div>
        <div class="skeleton" style="width: 90%"></div>
      </div>
    </div>
  `,
  host: { class: 'column', 'aria-hidden': 'true' },
  styles: `
    :host {
      display: block;
    }

    .frame {
      display: flex;
      gap: var(--space-5);
      margin: var(--space-5) var(--space-4);
      padding: var(--space-5);
      border: 1px solid var(--line);
      border-radius: var(--radius-sheet);
      background: var(--sheet);
    }

    .inverted {
      flex-direction: row-reverse;
    }

    .square {
      width: 80px;
      height: 80px;
    }

    .lines {
      --step: 0s;

      flex: 1;

      > * {
        height: 15px;
        margin-bottom: 5px;
      }
    }
  `,
})
export class SkeletonStateComponent {
  readonly boxInverted = input(false);
  /**
   * Lands on an element inside this component, so the rule for it must come from global styles:
   * the scoped styles of a parent do not reach it.
   */
  readonly animDelayClass = input('');

  /**
   * With the delay class "late" and the box inverted this gives "late inverted"; with the defaults
   * it is a single space, which adds no class.
   */
  protected readonly skeletonStateClass = computed(
    () => `${this.animDelayClass()} ${this.boxInverted() ? 'inverted' : ''}`,
  );
}
