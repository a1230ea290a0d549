import { Directive, inject, Injector, input, OnInit, runInInjectionContext } from '@angular/core';
import { onShown } from '../attention/on-shown';
import { injectNearestTracker } from './tracker';

/** Tells the analytics about each click on its element, or once that the element was seen. */
@Directive({ selector: '[qoxTracking]', host: { '(click)': 'trackClick()' } })
export class TrackingDirective implements OnInit {
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  readonly trackingMode = input<'click' | 'view'>('click');

  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingProductCategory);
  private readonly injector = inject(Injector);

  ngOnInit(): void {
    if (this.trackingMode() !== 'view') return;

    const watch = runInInjectionContext(this.injector, () =>
      onShown(() => {
        watch.destroy();
        this.track();
      }),
    );
  }

  protected trackClick(): void {
    if (this.trackingMode() === 'click') this.track();
  }

  private track(): void {
    this.tracker.track(this.trackingAction(), this.trackingLabel());
  }
}
