import { Component, DOCUMENT, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { getPageElement, ScrollService } from '@care-core';
import { VynIcon } from '@design-system';
import { WindowRef } from '@front-end-library';
import { fromEvent } from 'rxjs';

/** Appears when somebody far down a page begins to scroll back. No page places it. */
@Component({
  selector: 'care-scroll-to-top',
  imports: [VynIcon],
  template: `
    <button type="button" tabindex="-1" aria-hidden="true" (click)="onClick()">
      <vyn-icon iconName="icon-arrow-up" size="3" />
    </button>
  `,
  styleUrl: './scroll-to-top.component.scss',
  host: { '[class]': 'state()' },
})
export class ScrollToTopComponent {
  private readonly windowRef = inject(WindowRef);
  private readonly scrollService = inject(ScrollService);

  protected readonly state = signal<'show' | 'hide'>('hide');
  private previousPosition = 0;

  constructor() {
    fromEvent(inject(DOCUMENT), 'scroll', { capture: true, passive: true })
      .pipe(takeUntilDestroyed())
      .subscribe(({ target }) => {
        const page = getPageElement();
        if (page && page === target) this.checkScroll(page.scrollTop);
      });
  }

  protected onClick(): void {
    this.scrollService.animate({ anchor: 0 });
  }

  private checkScroll(position: number): void {
    const height = this.windowRef.nativeWindow.innerHeight;
    if (position > 2.5 * height && position < this.previousPosition) this.state.set('show');
    if (position < height / 2) this.state.set('hide');
    this.previousPosition = position;
  }
}
