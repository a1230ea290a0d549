import { Directive, inject } from '@angular/core';
import { NavigationService } from './navigation.service';

/** In pixels. */
const edge = 50;
const shortestWay = 10;
/** In pixels per millisecond. */
const slowestSpeed = 0.3;

/** A swipe to the right that begins at the left edge leads back to the page before. */
@Directive({
  selector: '[kivSwipeBack]',
  host: { '(pointerdown)': 'start = $event', '(pointerup)': 'end($event)', '(pointercancel)': 'start = undefined' },
})
export class SwipeBackDirective {
  private readonly navigation = inject(NavigationService);
  protected start?: PointerEvent;

  protected end(event: PointerEvent): void {
    const { start } = this;
    this.start = undefined;
    if (!start || start.pageX > edge || event.pointerType === 'mouse' || this.navigation.isRoot()) return;

    const way = event.pageX - start.pageX;
    const isToTheRight = way > shortestWay && way > Math.abs(event.pageY - start.pageY);
    if (isToTheRight && way / (event.timeStamp - start.timeStamp) > slowestSpeed) this.navigation.goBack();
  }
}
