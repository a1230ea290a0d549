import { Component, effect, ElementRef, inject, input, signal } from '@angular/core';
import { prefersReducedMotion } from '@care-core';
import type { AnimationItem, LottiePlayer } from 'lottie-web';

/** A picture that draws itself once, when it is first shown, and then rests. */
@Component({ selector: 'kiv-animation', template: '', host: { 'aria-hidden': 'true' } })
export class AnimationComponent {
  readonly path = input.required<string>();
  readonly isShown = input.required<boolean>();

  private readonly container = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly player = signal<LottiePlayer | undefined>(undefined);
  private readonly loaded = signal<AnimationItem | undefined>(undefined);

  constructor() {
    // The player is heavy, and the words don't wait for it.
    import('lottie-web/build/player/lottie_light').then(
      ({ default: player }) => this.player.set(player),
      console.error,
    );

    effect((onCleanup) => {
      const animation = this.load(this.path());
      animation?.addEventListener('DOMLoaded', () => this.loaded.set(animation));
      onCleanup(() => animation?.destroy());
    });

    effect(() => {
      const animation = this.loaded();
      if (prefersReducedMotion()) animation?.goToAndStop(animation.totalFrames - 1, true);
      else if (this.isShown()) animation?.play();
    });
  }

  private load(path: string): AnimationItem | undefined {
    return this.player()?.loadAnimation({
      container: this.container,
      path,
      autoplay: false,
      loop: false,
      // The canvas is a square, the picture a band across its middle.
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
  }
}
