import { Directive, ElementRef, inject, Injector, input, OnInit, runInInjectionContext } from '@angular/core';
import { onShown } from '../attention/on-shown';
import { injectNearestTracker } from './tracker';

/** What customers do with an element, by its tag. */
const USUAL_ACTIONS: Record<string, string | undefined> = { A: 'link', BUTTON: 'button', 'QOX-CARD-BUTTON': 'button' };

/** Tells the analytics about each click on its element, or once that the element was seen. */
@Directive({ selector: '[qoxTracking]', host: { '(click)': 'trackClick()' } })
export class TrackingDirective implements OnInit {
  /** Unless given "view" in view mode, else "link" on a link and "button" on a button. */
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();
  readonly trackingMode = input<'click' | 'view'>('click');

  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingProductCategory);
  private readonly injector = inject(Injector);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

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
    this.tracker.track(this.trackingAction() ?? this.usualAction(), this.trackingLabel());
  }

  private usualAction(): string | undefined {
    return this.trackingMode() === 'view' ? 'view' : USUAL_ACTIONS[this.element.tagName];
  }
}
