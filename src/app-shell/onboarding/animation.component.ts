import { HttpBackend, HttpClient } from '@angular/common/http';
import { Component, effect, ElementRef, inject, input, signal } from '@angular/core';
import { prefersReducedMotion } from '@care-core';
import type { AnimationItem, LottiePlayer } from 'lottie-web';
import { catchError, EMPTY, forkJoin, Observable, switchMap } from 'rxjs';

/** A picture that draws itself once, when it is first shown, and then rests. */
@Component({ selector: 'kiv-animation', template: '', host: { 'aria-hidden': 'true' } })
export class AnimationComponent {
  readonly path = input.required<string>();
  readonly isShown = input.required<boolean>();

  private readonly container = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly loaded = signal<AnimationItem | undefined>(undefined);

  constructor() {
    // Without the interceptors, which let a request wait for a customer.
    const http = new HttpClient(inject(HttpBackend));

    effect((onCleanup) => {
      // The player is heavy, and the words don't wait for it. They also do without the picture.
      const animation = forkJoin([import('lottie-web/build/player/lottie_light'), http.get(this.path())])
        .pipe(
          switchMap(([{ default: player }, drawing]) => this.draw(player, drawing)),
          catchError(() => EMPTY),
        )
        .subscribe((animation) => this.loaded.set(animation));
      onCleanup(() => animation.unsubscribe());
    });

    effect(() => {
      const animation = this.loaded();
      if (prefersReducedMotion()) animation?.goToAndStop(animation.totalFrames - 1, true);
      else if (this.isShown()) animation?.play();
    });
  }

  private draw(player: LottiePlayer, animationData: object): Observable<AnimationItem> {
    return new Observable((subscriber) => {
      const animation = player.loadAnimation({
        container: this.container,
        animationData,
        autoplay: false,
        loop: false,
        // The canvas is a square, the picture a band across its middle.
        rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
      });
      animation.addEventListener('DOMLoaded', () => subscriber.next(animation));
      return () => animation.destroy();
    });
  }
}
