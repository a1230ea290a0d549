import { booleanAttribute, Component, input, output } from '@angular/core';
import { VynIcon } from '@design-system';
import { injectNearestTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** The cross in the top right corner of the nearest positioned box. */
@Component({
  selector: 'care-close-icon',
  imports: [TranslatePipe, VynIcon],
  template: `
    <button
      type="button"
      class="icon-button"
      [class]="zeroSpacePosition() ? 'close__no-space' : 'close'"
      [attr.aria-label]="screenReaderText() || ('SCREEN_READER.CANCEL' | translate)"
      (click)="close()"
    >
      <vyn-icon iconName="icon-close" size="2" />
    </button>
  `,
  styles: `
    button {
      position: absolute;
      inset: 0 0 auto auto;
      z-index: 1;
      color: inherit;
    }

    .close {
      inset: var(--close-place, 8px 8px auto auto);
    }
  `,
  host: { 'data-card-cancel': '' },
})
export class CloseIconComponent {
  readonly screenReaderText = input<string | null>();
  readonly zeroSpacePosition = input(false, { transform: booleanAttribute });
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  readonly onCloseButtonPressed = output<void>();

  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingProductCategory);

  protected close(): void {
    if (this.trackingAction() || this.trackingLabel()) this.tracker.track(this.trackingAction(), this.trackingLabel());
    this.onCloseButtonPressed.emit();
  }
}
