import { afterNextRender, Component, input, output } from '@angular/core';
import { IconName, VynIcon } from '@design-system';
import { injectTracker, TrackerDirective, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { CloseIconComponent } from '../page/close-icon.component';

/** Draws the banner of `care-info-box` and tracks what happens on it. */
@Component({
  selector: 'care-info-box-layout',
  imports: [CloseIconComponent, TrackerDirective, TrackingDirective, TranslatePipe, VynIcon],
  templateUrl: './info-box-layout.component.html',
  styleUrl: './info-box-layout.component.scss',
  host: { class: 'info-box', '[class]': 'infoBoxColor()', '[class.closeable]': 'closeable()' },
})
export class InfoBoxLayoutComponent {
  readonly isFixedWidth = input(false);
  readonly infoBoxColor = input<string>();
  readonly infoBoxIcon = input<IconName>();
  readonly iconHint = input<string>();
  readonly infoBoxMessage = input.required<string>();
  readonly infoBoxMessageScreenReader = input<string | null>();
  readonly moreInformationLink = input<string | null>();
  readonly showButtons = input(false);
  readonly showActionButton = input(false);
  readonly actionButtonUrl = input<string>();
  readonly actionButtonText = input<string>();
  readonly actionTrackingLabel = input('main-action');
  readonly closeable = input(false);
  readonly trackingLocation = input.required<string>();
  readonly trackingCategory = input.required<string>();
  readonly onClose = output<boolean>();

  protected readonly tracker = injectTracker(this.trackingLocation, this.trackingCategory);

  constructor() {
    afterNextRender(() => this.tracker.track('view', 'display-banner'));
  }

  protected hidePermanently(): void {
    this.onClose.emit(true);
  }

  protected hideTemporarily(): void {
    this.onClose.emit(false);
  }
}
