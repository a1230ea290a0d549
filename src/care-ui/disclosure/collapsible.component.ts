import { Component, input, output, signal } from '@angular/core';
import { VynIcon } from '@design-system';
import { FadeAndHeightComponent } from './fade-and-height.component';
import { injectTrackToggle } from './track-toggle';

/** Further information behind a title that looks like a link. */
@Component({
  selector: 'care-collapsible',
  imports: [FadeAndHeightComponent, VynIcon],
  template: `
    <button type="button" [attr.aria-expanded]="isOpen()" (click)="onToggle()">
      <vyn-icon class="turning-chevron" iconName="icon-chevron-normal-down" size="2" />
      <ng-content select="[collapsible-title]" />
    </button>
    <care-fade-and-height preventOnLoadAnimation [animationActivator]="isOpen()">
      @if (isOpen()) {
        <ng-content select="[collapsible-content]" />
      }
    </care-fade-and-height>
  `,
  styles: `
    :host {
      display: block;
    }

    button {
      display: flex;
      align-items: center;
      gap: var(--space-2);
      min-height: 44px;
      color: var(--text-link);
      font-weight: 600;
    }
  `,
})
export class CollapsibleComponent {
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  readonly toggled = output<void>();

  private readonly trackToggle = injectTrackToggle(
    this.trackingLocation,
    this.trackingProductCategory,
    this.trackingLabel,
  );
  protected readonly isOpen = signal(false);

  protected onToggle(): void {
    this.isOpen.update((isOpen) => !isOpen);
    this.trackToggle(this.isOpen());
    this.toggled.emit();
  }
}
