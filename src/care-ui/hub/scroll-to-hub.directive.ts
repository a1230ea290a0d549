import {
  booleanAttribute,
  Directive,
  DOCUMENT,
  ElementRef,
  inject,
  input,
  OnChanges,
  SimpleChanges,
} from '@angular/core';
import { Breakpoint, ItemModel, ScrollEasing, ScrollService, ScrollSpeed } from '@care-core';

type Item = Pick<ItemModel, 'id'>;

/** Brings a tile or row to the top when its product becomes the selected one. The hub follows below it. */
@Directive({ selector: '[careScrollToHub]', exportAs: 'careScrollToHub' })
export class ScrollToHubDirective implements OnChanges {
  readonly forProduct = input<Item | null>();
  readonly currentProduct = input<Item | null>();
  readonly currentBreakpoint = input<Breakpoint | null>();
  readonly preventScrolling = input(false, { transform: booleanAttribute });

  private readonly scrollToHubService = inject(ScrollService);
  private readonly document = inject(DOCUMENT);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  ngOnChanges({ currentProduct }: SimpleChanges<ScrollToHubDirective>): void {
    const product = this.forProduct();
    if (this.preventScrolling() || !product || product !== this.currentProduct()) return;

    this.scrollToHubService.animate({
      anchor: this.host,
      options: {
        speed: ScrollSpeed.Speed_400,
        easing: ScrollEasing.EaseOutCubic,
        offset: this.spaceAbove() + this.heightOfHubAbove(currentProduct?.previousValue),
      },
    });
  }

  private spaceAbove(): number {
    const breakpoint = this.currentBreakpoint();
    return breakpoint === 'xs' || breakpoint === 'sm' ? 0 : 32;
  }

  /** The hub that was open until now closes while the page scrolls. What lies below it moves up by its height. */
  private heightOfHubAbove(previousProduct: Item | null | undefined): number {
    if (!previousProduct) return 0;

    const hubs = [...this.document.querySelectorAll<HTMLElement>('[data-product-hub]')];
    const hub = hubs.find(({ dataset }) => dataset['productHub'] === previousProduct.id);
    return hub && hub.getBoundingClientRect().top < this.host.getBoundingClientRect().top ? hub.clientHeight : 0;
  }
}
