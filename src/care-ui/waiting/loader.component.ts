import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The spinner, in its place or over whatever is busy. */
@Component({
  selector: 'care-loader',
  imports: [TranslatePipe],
  template: `
    <div role="status" [class]="classes()">
      <div class="loader__middle">
        <span class="loader-spinner loader-spinner--large">
          <span class="sr-only">{{ 'SCREEN_READER.LOADING_PLEASE_WAIT' | translate }}</span>
        </span>
        @if (infoMessage()) {
          <p>{{ infoMessage() }}</p>
        }
      </div>
    </div>
  `,
  host: { 'data-card-loader': '' },
})
export class LoaderComponent {
  /** Covers the nearest positioned ancestor. */
  readonly isFullscreen = input<boolean | null>();
  /** Covers the window. */
  readonly isFullscreenFixed = input<boolean | null>();
  readonly isDark = input<boolean | null>();
  /** A colour of the design system; "tl-white" unless given. */
  readonly backgroundColor = input<string | null>();
  readonly infoMessage = input<string | null>();

  protected readonly classes = computed(() => ({
    loader: true,
    'full-screen': this.isFullscreen(),
    'full-screen-fixed': this.isFullscreenFixed(),
    'bg--dark': this.isDark(),
    ...this.background(),
  }));

  /** Without any input the spinner stands on what is there already. */
  private readonly background = computed(() => {
    const inputs = [
      this.isFullscreen(),
      this.isFullscreenFixed(),
      this.isDark(),
      this.backgroundColor(),
      this.infoMessage(),
    ];
    if (inputs.every((value) => value === undefined)) return {};
    return { bg: true, [`bg-${this.backgroundColor() ?? 'tl-white'}`]: true };
  });
}
