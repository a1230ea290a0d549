/*
 * Shows a tile that scrolls the page to its product section, after a skeleton for the minimal
 * loading time. The translated title serves both as the heading and as the text of the unseen
 * link, so screen readers hear the same name.
 */
import { Component, DOCUMENT, inject } from '@angular/core';
import { ScrollService } from '@care-core';
import { CARD_KIT, CardTileSkeletonComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { injectIsMinimalLoading } from './minimal-loading';

/** For a dashboard that holds the products further down. No page places it. */
@Component({
  selector: 'care-my-products',
  imports: [CARD_KIT, CardTileSkeletonComponent, TranslatePipe],
  template: `
    @if (isMinimalLoading()) {
      <care-card-tile-skeleton />
    } @else {
      @let title = 'MY_PRODUCTS.TITLE' | translate;
      <qox-card asTile>
        <qox-card-title card-title asTile [title]="title" cardLocation="DASHBOARD" />
        <i card-content class="icon icon--s5 icon-home" aria-hidden="true"></i>
        <a card-link class="unseen" [careHubLink]="navigateToProductsSection">{{ title }}</a>
      </qox-card>
    }
  `,
})
export class MyProductsComponent {
  private readonly document = inject(DOCUMENT);
  private readonly scrollService = inject(ScrollService);

  protected readonly isMinimalLoading = injectIsMinimalLoading();

  /**
   * Passed to the link as a value, hence an arrow function that keeps its object.
   */
  protected readonly navigateToProductsSection = (): void => {
    // Looked up at each click, so the section may be drawn later than this card. The page around
    // it has to use this very id; without it the click does nothing.
    const anchor = this.document.getElementById('products-section');
    if (anchor) this.scrollService.animate({ anchor });
  };
}
