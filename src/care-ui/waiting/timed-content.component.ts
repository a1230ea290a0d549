import { Component, DestroyRef, effect, inject, input, output, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { timer } from 'rxjs';

const DEFAULT_LOADER_TIMEOUT = 400;
const DEFAULT_LOADER_DURATION = 2000;

/** Shows its content only when something takes long, and then long enough to be read. */
@Component({
  selector: 'care-timed-content',
  template: `
    @if (showContent()) {
      <ng-content />
    }
  `,
})
export class TimedContentComponent {
  /** True while the thing that the content stands for is under way. */
  readonly observedShowCondition = input<boolean | null>();
  readonly timeBeforeShow = input(DEFAULT_LOADER_TIMEOUT);
  readonly minimalDuration = input(DEFAULT_LOADER_DURATION);
  readonly onContentShow = output();
  readonly onContentHide = output();

  protected readonly showContent = signal(false);
  private minimalDurationElapsed = false;
  private readonly destroyRef = inject(DestroyRef);

  constructor() {
    effect(() => {
      const isUnderWay = this.observedShowCondition();
      untracked(() => {
        if (isUnderWay) this.after(this.timeBeforeShow(), () => this.show());
        else if (this.minimalDurationElapsed) this.hide();
      });
    });
  }

  private show(): void {
    if (!this.observedShowCondition()) return;

    this.minimalDurationElapsed = false;
    this.showContent.set(true);
    this.after(0, () => this.onContentShow.emit());
    this.after(this.minimalDuration(), () => {
      this.minimalDurationElapsed = true;
      if (!this.observedShowCondition()) this.hide();
    });
  }

  private hide(): void {
    this.showContent.set(false);
    this.after(0, () => this.onContentHide.emit());
  }

  private after(milliseconds: number, act: () => void): void {
    timer(milliseconds).pipe(takeUntilDestroyed(this.destroyRef)).subscribe(act);
  }
}
