import {
  afterRenderEffect,
  booleanAttribute,
  Component,
  ElementRef,
  inject,
  input,
  OnChanges,
  untracked,
} from '@angular/core';
import { prefersReducedMotion } from '@care-core';

const STEP = { duration: 300, easing: 'cubic-bezier(.22,.61,.35,1)' };

/** With each new value of its activator it moves to the height of its content, which then fades in. */
@Component({
  selector: 'care-fade-and-height',
  template: `<div><ng-content /></div>`,
  styles: `
    :host,
    div {
      display: flex;
      flex: 1 1 auto;
      flex-direction: column;
      min-width: 0;
    }
  `,
})
export class FadeAndHeightComponent implements OnChanges {
  readonly animationActivator = input<unknown>();
  /** What the page opens with is there at once. */
  readonly preventOnLoadAnimation = input(false, { transform: booleanAttribute });

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private heightBefore = 0;
  private wasInPage = false;
  private animations?: Animation[];

  constructor() {
    afterRenderEffect(() => {
      this.animationActivator();
      const isAtOnce = !this.wasInPage && untracked(this.preventOnLoadAnimation);
      this.animations = isAtOnce ? [] : this.fadeAndHeightAnimation();
    });
  }

  /** The old content still stands in the page, unless its card is only loading. */
  ngOnChanges(): void {
    if (!this.animations) return;
    this.heightBefore = this.element.offsetHeight;
    this.wasInPage ||= this.element.isConnected;
  }

  private fadeAndHeightAnimation(): Animation[] {
    this.animations?.forEach((animation) => animation.cancel());
    const height = this.element.offsetHeight;
    if (prefersReducedMotion() || (!height && !this.heightBefore)) return [];

    const growth = this.element.animate(
      { height: [`${this.heightBefore}px`, `${height}px`], overflow: ['clip', 'clip'] },
      STEP,
    );
    // A field at the end of the page took the focus while it was still clipped.
    growth.onfinish = () => this.element.querySelector(':focus-visible')?.scrollIntoView({ block: 'nearest' });

    return [growth, this.element.animate({ opacity: [0, 1] }, { ...STEP, delay: STEP.duration, fill: 'backwards' })];
  }
}
